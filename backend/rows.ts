import dayjs from 'dayjs';

interface Asked {
  pageNo?: unknown;
  pageSize?: unknown;
}

/** The page that a list call asks for, with the number of all rows. Pages count from 1. */
export function page<Row, Shown = Row>(
  rows: readonly Row[],
  { pageNo, pageSize }: Asked,
  show: (row: Row) => Shown = (row) => row as unknown as Shown,
): { data: Shown[]; total: number } {
  const size = Number(pageSize) || 10;
  const first = ((Number(pageNo) || 1) - 1) * size;
  return { data: rows.slice(first, first + size).map((row) => show(row)), total: rows.length };
}

/** The same where the backend doesn't say how many rows there are. */
export const uncountedPage = <Row, Shown = Row>(...asked: Parameters<typeof page<Row, Shown>>) => ({
  data: page(...asked).data,
});

/** For a new record. */
export const nextId = (rows: readonly { id: number | string }[]) =>
  Math.max(0, ...rows.map(({ id }) => Number(id))) + 1;

/** The row at a place; after the last one it goes on from the first. */
export const rowAt = <Row>(rows: readonly Row[], place: number) => rows[place % rows.length] as Row;

/** Whether a moment lies within days ("YYYY-MM-DD"), both included; an empty one is no bound. */
export function isWithin(moment: number | string | null | undefined, startAt = '', endAt = '') {
  if (!moment) return !startAt && !endAt;
  const day = dayjs(moment).format('YYYY-MM-DD');
  return (!startAt || day >= startAt) && (!endAt || day <= endAt);
}

/** Whether a record has one of the values that were ticked; without any it has. */
export const isOneOf = (asked: string | string[] | undefined, ...values: unknown[]) => {
  const wanted = [asked ?? []].flat().filter(Boolean);
  return !wanted.length || values.some((value) => wanted.includes(String(value)));
};
export const holds = (text: string, asked: string | string[] | undefined) =>
  text.includes(String(asked ?? ''));

/** A record with these members alone, as far as it has them. */
export const pick = <Row extends object, Key extends keyof Row>(row: Row, members: readonly Key[]) =>
  Object.fromEntries(
    members.filter((member) => row[member] !== undefined).map((member) => [member, row[member]]),
  ) as Pick<Row, Key>;
