import type { Page } from './request';

type ListOf<T> = {
  [Key in keyof T]-?: NonNullable<T[Key]> extends readonly unknown[] ? Key : never;
}[keyof T];

/** A record as a reply brings it, with these lists: one that is missing or null is empty. */
export const withLists = <T extends object, Key extends ListOf<T>>(record: T, ...lists: Key[]) => ({
  ...record,
  ...(Object.fromEntries(lists.map((list) => [list, record[list] ?? []])) as {
    [List in Key]-?: NonNullable<T[List]>;
  }),
});

/** A page of rows, each as `read` makes it of what the reply holds. */
export const readRows = <Row, Read>(
  page: Page<Row> | null | undefined,
  read: (row: Row) => Read,
): Page<Read> => ({
  ...page,
  data: page?.data?.map((row) => read(row)),
});
