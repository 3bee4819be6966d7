import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';

/** The text for a code and its colour; neither for a code that the tables don't know. */
export interface CodeDesc {
  text?: string;
  color?: string;
}

export type Code = string | number | null | undefined;

/** Reads a table of codes, whether they come as numbers or as texts. */
export const codeTable =
  (table: Record<string, CodeDesc>) =>
  (code: Code): CodeDesc =>
    (Object.hasOwn(table, String(code)) && table[String(code)]) || {};

/** A status of records whose list has a tab for each. */
export interface StatusEntry {
  name: string;
  /** The code that records carry and lists are filtered by; empty for all. */
  value: string;
  color?: string;
  /** Has no tab of its own in the list. */
  hidden?: boolean;
}

/** A list's tabs: one for each status that has its own. */
export const statusTabs = (table: readonly StatusEntry[]) =>
  table
    .filter(({ hidden }) => !hidden)
    .map(({ name, value }) => ({ text: name, query: value ? { status: value } : undefined }));

/** For records that carry the status as text. */
export const statusColor = (table: readonly StatusEntry[], name?: string) =>
  table.find((entry) => entry.name === name)?.color;

/** A code's text in its colour. */
export const CodeText = ({ of: { text, color }, none }: { of: CodeDesc; none?: string }) => (
  <Text style={{ fontSize: 12, color: color ?? theme.gray }}>{text ?? none}</Text>
);
