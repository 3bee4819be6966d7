import { isDeepEqual } from 'framework/core/isDeepEqual';

/** A field that was never filled in is the same as one that was emptied. */
const filled = (value: unknown) => (value === null || value === '' ? undefined : value);

export const isChanged = <Row extends object>(from: Row, to: Row, field: keyof Row) =>
  !isDeepEqual(filled(from[field]), filled(to[field]));
