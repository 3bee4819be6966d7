/** The fields that take a number, with the keyboard that a phone shows for each. */
export const numberKeyboards = {
  /** A mobile's number or a code, whose zeros count. */
  number: 'numeric',
  /** May be a landline's number, which holds a dash. */
  phone: 'numbers-and-punctuation',
  /** A number with letters, such as that of an identity card. */
  code: 'default',
  /** A mobile's number, or the name that somebody has in a chat. */
  contact: 'default',
  count: 'numeric',
  money: 'decimal-pad',
} as const;

export type NumberType = keyof typeof numberKeyboards;

const signs: Record<NumberType, RegExp> = {
  number: /^\d*$/,
  phone: /^[\d-]*$/,
  code: /^/,
  contact: /^/,
  count: /^\d*$/,
  money: /^\d*\.?\d*$/,
};

export interface NumberField {
  type: NumberType;
  maxLength?: number;
  /** Of money, 2 at most unless it is said. */
  decimals?: number;
  /** What the user reads who types a sign that no number has. */
  notNumber?: string;
}

export const isAmount = (type?: string) => type === 'count' || type === 'money';

/** Whether an older record has words in place of an amount. */
export const isWords = (text: string) => !signs.money.test(text);

/** The signs that the change has put in. */
function insertedIn(old: string, text: string) {
  const room = Math.min(old.length, text.length);
  let start = 0;
  while (start < room && old[start] === text[start]) start += 1;
  let end = 0;
  while (end < room - start && old.at(-1 - end) === text.at(-1 - end)) end += 1;
  return text.slice(start, text.length - end);
}

/** Without what surely is no part of the number. A text of several signs comes out of another one: "￥1,999.00元". */
function cleaned(text: string, type: NumberType, isKey: boolean) {
  // From a Chinese keyboard: "１２。５".
  const narrow = text
    .replace(/[！-～]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0))
    .replaceAll('。', '.');
  if (isAmount(type)) {
    if (isKey) return narrow.replace('..', '.');
    return narrow
      .replace(/^[\s\u200b-\u202e¥￥]+|[\s\u200b-\u202e元]+$/g, '')
      .replace(/^\d{1,3}([,\s]\d{3})+(?=\.|$)/, (grouped) => grouped.replace(/\D/g, ''));
  }
  const joined = narrow.replace(/[\s\u200b-\u202e]/g, '');
  if (type === 'code' || type === 'contact') return joined;
  const digits = type === 'number' ? joined.replace(/(\d)-/g, '$1') : joined;
  return isKey ? digits : digits.replace(/^\+?86(?=1(-?\d){10}$)/, '');
}

interface Taken {
  text?: string;
  problem?: string;
  isAstray?: boolean;
}

/** The text that a change leaves in a number field, or why the field stays as it was. */
export function typeNumber(
  old: string,
  typed: string,
  { type, maxLength = Infinity, decimals = 2, notNumber = '只能输入数字' }: NumberField,
  /** The last key was no part of a number: what simply goes on would make another one. */
  isAstray = false,
): Taken {
  const inserted = insertedIn(old, typed);
  if (!inserted) return { text: typed };
  const isKey = inserted.length === 1;
  if (isAstray && isKey) return { problem: '上个字符无效，请点一下输入框，核对后再输入', isAstray };

  const text = cleaned(typed, type, isKey);
  if (!signs[type].test(text)) return { problem: notNumber, isAstray: isKey };
  if (text.length > maxLength) return { problem: `最多输入${maxLength}位` };
  if (type === 'money' && (text.split('.')[1] ?? '').length > decimals)
    return { problem: `最多输入${decimals}位小数` };
  return { text };
}

/** As it may come out of a message or a list of contacts. */
const MOBILE = /^(?:\+?86-?)?(1(?:-?\d){10})$/;

/** The number as it is kept and sent, however it was typed: "12." and "012.0" are 12. */
export function shortest(text: string, type: NumberType) {
  if (type === 'phone' || type === 'contact')
    return text.replace(MOBILE, (_all, mobile: string) => mobile.replaceAll('-', ''));
  if (!isAmount(type) || isWords(text)) return text;
  return text
    .replace(/^0+(?=\d)/, '')
    .replace(/\.0*$|(\.\d*?)0+$/, '$1')
    .replace(/^\./, '0.');
}
