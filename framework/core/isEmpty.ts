/** True for a missing value, the empty text, NaN, and records and lists without anything that JSON can write. */
export function isEmpty(value: unknown): value is undefined | null | '' {
  if (value === undefined || value === '') return true;
  const text = JSON.stringify(value);
  return text === '{}' || text === '[]' || text === 'null';
}
