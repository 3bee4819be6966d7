import { expect, test } from 'vitest';
import { type NumberField, shortest, typeNumber } from './typedNumber';

/** Types one key after the other; "<" deletes the last sign and "|" taps into the field. */
function typedInto(field: NumberField, keys: string) {
  let text = '';
  let isAstray = false;
  for (const key of keys) {
    if (key === '|') isAstray = false;
    else {
      const taken = typeNumber(text, key === '<' ? text.slice(0, -1) : text + key, field, isAstray);
      text = taken.text ?? text;
      isAstray = !!taken.isAstray;
    }
  }
  return shortest(text, field.type);
}

test.each<[keys: string, number: string, field?: Partial<NumberField>]>([
  ['1999.000', '1999'],
  ['1.005', '1'],
  ['.05', '0.05'],
  ['12..5', '12.5'],
  ['007.50', '7.5'],
  ['0', '0'],
  ['.', ''],
  ['１２。５', '12.5'],
  ['1.2.3', '1.2'],
  ['199,9', '199'],
  ['199,|.9', '199.9'],
  ['1e5<0', '0'],
  ['-5', ''],
  ['12.3456', '12.345', { decimals: 3 }],
  ['12.5', '12', { type: 'count' }],
  ['1234567', '123456', { maxLength: 6 }],
  ['138-0000 00011', '13800000001', { type: 'number', maxLength: 11 }],
  ['012', '012', { type: 'number' }],
  ['010-22223333', '010-22223333', { type: 'phone' }],
  ['138-0000-0001', '13800000001', { type: 'phone' }],
  ['+86 138-0000-0001', '13800000001', { type: 'contact' }],
  ['wx-1380', 'wx-1380', { type: 'contact' }],
])('the keys %s give %s', (keys, number, field) => {
  expect(typedInto({ type: 'money', ...field }, keys)).toBe(number);
});

test.each<[old: string, typed: string, text: string | undefined, field?: Partial<NumberField>]>([
  ['', ' ￥1,999.90元 ', '1999.90'],
  ['', '12,345,678', '12345678'],
  ['', '199,9', undefined],
  ['', '12 5', undefined],
  ['', '12²', undefined],
  ['', '-5', undefined],
  ['', '1e5', undefined],
  ['', '12.345', undefined],
  ['1099.9', '2099.9', '2099.9'],
  ['12.34', '12.534', undefined],
  ['6~8', '6~', '6~'],
  ['6~8', '6~85', undefined],
  ['6~8', '7', '7'],
  ['', '\u202d+86 138-0000-0001\u202c', '13800000001', { type: 'number', maxLength: 11 }],
  ['13800000001', '138005000001', undefined, { type: 'number', maxLength: 11 }],
  ['', '330106 19950607 123x', '33010619950607123x', { type: 'code', maxLength: 18 }],
])('"%s" that becomes "%s" reads %s', (old, typed, text, field) => {
  expect(typeNumber(old, typed, { type: 'money', ...field }).text).toBe(text);
});
