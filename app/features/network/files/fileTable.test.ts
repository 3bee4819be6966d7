/*
 * Checks how codes turn into text and how photo lists survive malformed input.
 */
import { expect, test } from 'vitest';
import { namesFrom, photosByName } from './fileTable';

/**
 * The code 2 occurs twice, once as text and once as a number, so a lookup shows both that types
 * are ignored and which entry wins.
 */
const levels = {
  LEVEL: [
    { value: 1, name: '省会' },
    { value: '2', name: '县城' },
    { value: 2, name: '城镇' },
  ],
};

test.each([
  ['1', '省会'],
  [2, '城镇'],
  [0, '-'],
  ['', '-'],
  [null, '-'],
  [9, '?'],
])('the code %j reads %s', (code, text) => {
  expect(namesFrom(levels, { unknown: '?' })('LEVEL', code)).toBe(text);
});

test('the first of two entries with one code counts where a file says so', () => {
  expect(namesFrom(levels, { takesFirst: true })('LEVEL', 2)).toBe('县城');
});

test.each([
  ['{"a":[{"url":"1"},null,{"url":""}]}', [{ url: '1' }]],
  ['{"a":{}}', []],
  ['null', []],
  ['营业执照', []],
  [undefined, []],
])('the photos in %j', (text, photos) => {
  expect(photosByName(text)('a')).toEqual(photos);
});
