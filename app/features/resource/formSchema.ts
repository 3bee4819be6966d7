import { required, upTo } from 'app/features/config/personRules';
import type { Rule } from 'framework/ui-kit/Form';
import type { Option } from 'framework/ui-kit/option';
import type { Choices } from './resourceDraft';
import type { ResourceKind, ResourceKinds } from './resourceTypes';

interface Named<Name> {
  name: Name;
  label: string;
}

interface TextRow<Name = string> extends Named<Name> {
  row: 'text';
  maxLength: number;
  rules?: Rule[];
  /** Only while a record is changed. */
  editRules?: Rule[];
  /** A number, of which 0 stands for none. */
  isCount?: boolean;
  type?: 'money' | 'contact';
  /** Explains what is asked for. */
  hint?: string;
}

/**
 * A row of the form. `when` names the yes/no row that must say yes for it to show, and `missing` is what the user reads
 * who has chosen nothing.
 */
export type Row<Name = string> = { when?: Name; missing?: string } & (
  | TextRow<Name>
  | (Named<Name> & { row: 'yesNo' })
  | (Named<Name> & { row: 'level'; hint: string })
  | (Named<Name> & { row: 'gender' })
  | (Named<Name> & { row: 'pick'; hint: string; options: readonly Option<number>[] })
  /** A day; a `past` one lies no later than today. */
  | (Named<Name> & { row: 'day'; past?: boolean })
  | { row: 'region'; label: string }
  | { row: 'photos'; label: string; max: number }
);

export interface Section<Name = string> {
  label: string;
  rows: readonly Row<Name>[];
}

/** A section of photos; `missing` is what the user reads while there is none, where one is needed. */
interface PhotoSection {
  label: string;
  photos: number;
  missing?: string;
}

export interface ResourceForm {
  kind: ResourceKind;
  label: string;
  sections: readonly (Section | PhotoSection)[];
  /** What no two resources should share, and what the user reads when they do. */
  key: string;
  taken: string;
  /** Differs where a resource is changed. */
  takenOnEdit?: string;
  /** What a new one begins with. */
  start: Choices['values'];
  /** Lists people to talk to. */
  hasContacts?: boolean;
}

type FieldOf<Kind extends ResourceKind> = (keyof ResourceKinds[Kind] & string) | ExtraField<Kind>;
/** They stand deeper in the record. */
type ExtraField<Kind> = Kind extends 1 ? 'amount' : never;

export const formOf = <Kind extends ResourceKind>(
  kind: Kind,
  form: Omit<ResourceForm, 'kind' | 'sections' | 'key'> & {
    key: FieldOf<Kind>;
    sections: readonly (Section<FieldOf<Kind>> | PhotoSection)[];
  },
): ResourceForm => ({ ...form, kind });

export const text = <const Name extends string>(
  name: Name,
  label: string,
  maxLength: number,
  rules: Rule[] = [],
  more: Pick<TextRow, 'type' | 'isCount' | 'hint' | 'editRules'> = {},
): TextRow<Name> => ({ row: 'text', name, label, maxLength, rules, ...more });

const NUMBER = /^(\d+\.?\d*|\.\d+)$/;

/** Older records have words where a number is asked for now. */
export const aNumber = (label: string): Rule => ({ pattern: NUMBER, message: `${label}: 请输入数字` });

/** A text that can't be left out; one that came longer than it may be is refused too. */
export const needed = (label: string, what = label, max?: number): Rule[] => [
  required(`${label}: 请输入${what}`),
  ...(max ? [upTo(max, `${label}: 请输入${max}字以内的${what}`)] : []),
];
