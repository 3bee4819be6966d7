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

/** A code's text in its colour. */
export const CodeText = ({ of: { text, color }, none }: { of: CodeDesc; none?: string }) => (
  <Text style={{ fontSize: 12, color: color ?? theme.gray }}>{text ?? none}</Text>
);
