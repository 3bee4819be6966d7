export type Id = number | string;

/** Services write the same id as a number or as its text. Nothing is the same as no id. */
export const isSameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  one != null && other != null && String(one) === String(other);

export const hasId = (ids: readonly (Id | undefined)[] | null | undefined, id: Id | null | undefined) =>
  !!ids?.some((one) => isSameId(one, id));

/** The ids without this one, or with it as the last where it is missing. */
export const toggledId = <Own extends Id>(ids: readonly Own[], id: Own): Own[] =>
  hasId(ids, id) ? ids.filter((one) => !isSameId(one, id)) : [...ids, id];
