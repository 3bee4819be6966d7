import type { Code } from 'app/components/record/codes';
import type { RecordRow } from 'app/components/record/RecordSection';
import type { TimelineEntry } from 'app/components/record/Timeline';
import type { DictionaryResult } from 'app/features/config/configCenterService';
import { getList } from 'app/features/config/dictService';
import { unpacked } from 'framework/core/unpacked';

export interface Photo {
  url?: string;
}

/** A card of a file. Labels bring their colon. */
export interface FileCard {
  label: string;
  rows?: readonly RecordRow[];
  /** Records of one kind, one below the other. */
  blocks?: readonly (readonly (RecordRow & { wide?: boolean })[])[];
  /** Those without a label are what the card is about. */
  photos?: readonly { label?: string; list: readonly Photo[] }[];
  log?: readonly TimelineEntry[];
}

/** The text for a code of a dictionary. */
export type NameOf = (dictionary: string, code: Code) => string;

/** How a file that can only be read is shown: a table of cards and rows. */
export interface FileTable<File> {
  title: string;
  /** The dictionaries of the file's codes. */
  dictionaries: readonly string[];
  lookup?: Lookup;
  /** Stands above the tabs. */
  head?: (file: File, nameOf: NameOf) => readonly RecordRow[];
  /** A single one needs no title. */
  tabs: readonly { title?: string; cards: (file: File, nameOf: NameOf) => readonly FileCard[] }[];
}

interface Lookup {
  /** What a code reads that its dictionary lacks. */
  unknown?: string;
  /** Of entries with the same code the first one counts, not the last. */
  takesFirst?: boolean;
}

/** Codes come as numbers or as texts. One that was never set reads "-". */
export const namesFrom =
  (dictionaries: DictionaryResult, { unknown = '-', takesFirst }: Lookup = {}): NameOf =>
  (dictionary, code) => {
    if (!code) return '-';
    const found = getList(dictionaries, dictionary).filter(({ value }) => String(value) === String(code));
    return found.at(takesFirst ? 0 : -1)?.name ?? unknown;
  };

/** A person with a phone number, for example. */
export const pair = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(' / ');

/** Photos by name, from the text that a file keeps them in. Files hold whatever was once typed into them. */
export function photosByName(text: string | null | undefined): (name: string) => readonly Photo[] {
  const lists = unpacked<Record<string, unknown>>(text, {});
  return (name) => {
    const list = lists[name];
    return Array.isArray(list) ? list.filter((photo) => photo?.url) : [];
  };
}
