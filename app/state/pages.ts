import type { Page, PageQuery } from 'framework/core/request';

/** One page of a list. */
export type Found<Row> = readonly Row[] | Page<Row> | null | undefined;

export interface Loaded<Row> {
  list: readonly Row[];
  /** The last page that arrived; 0 before the first. */
  pageNo: number;
  nomore: boolean;
  /** Of all pages, where the backend counts them. */
  total?: number;
  /** The rows may no longer be true: all of them are asked for anew. */
  stale: boolean;
  /** The pages didn't fit together even when all were asked for at once: that is tried again only at the end. */
  restless: boolean;
}

export const nothingLoaded: Loaded<never> = {
  list: [],
  pageNo: 0,
  nomore: false,
  stale: false,
  restless: false,
};

/** Every record once, as it came last. Records that were added or removed meanwhile have shifted the others. */
function join<Row>(pages: readonly Page<Row>[], keyOf: (row: Row) => string | number) {
  const rows = pages.flatMap(({ data }) => data ?? []);
  const list = [...new Map(rows.map((row) => [String(keyOf(row)), row])).values()];
  const totals = new Set(pages.flatMap(({ total }) => total ?? []));
  return { list, hasShifted: list.length < rows.length || totals.size > 1 };
}

/**
 * Loads a list page by page: `pageNo` joins the rows that are `held`, and when those have shifted, or without them,
 * all pages up to it are asked for. What another load has overtaken yields nothing. The end is the last of the pages
 * that the backend counts, else the last of the rows that it counts, or the first page that isn't full or brings no
 * new row: some backends repeat their last page for ever.
 */
export function createPages<Row>(pageSize: number, keyOf: (row: Row) => string | number) {
  let run = 0;
  let busy = false;

  async function load(
    fetch: (page: PageQuery) => Promise<Found<Row>>,
    pageNo: number,
    held?: () => Loaded<Row>,
  ): Promise<Loaded<Row> | undefined> {
    run += 1;
    const mine = run;
    busy = true;
    try {
      const first = held ? pageNo : 1;
      const numbers = Array.from({ length: pageNo - first + 1 }, (_, place) => first + place);
      const replies = await Promise.all(numbers.map((number) => fetch({ pageNo: number, pageSize })));
      if (mine !== run) return undefined;

      const pages = replies.map((reply): Page<Row> => {
        if (!reply) return {};
        return 'length' in reply ? { data: [...reply] } : reply;
      });
      const before = pageNo > 1 ? held?.() : undefined;
      const all = before ? [{ data: [...before.list], total: before.total }, ...pages] : pages;
      const { list, hasShifted } = join(all, keyOf);

      const { data, total, totalPage, empty } = pages.at(-1) ?? {};
      const isShort = empty == null && (data?.length ?? 0) < pageSize;
      const isNew = list.length > join(all.slice(0, -1), keyOf).list.length;
      const nomore = totalPage == null ? isShort || !isNew || list.length === total : pageNo >= totalPage;
      if (before?.stale || (before?.restless ? nomore : before && hasShifted)) return load(fetch, pageNo);
      return { list, pageNo, nomore, total, stale: false, restless: before?.restless ?? hasShifted };
    } catch (failure) {
      if (mine === run) throw failure;
      return undefined;
    } finally {
      if (mine === run) busy = false;
    }
  }

  return { load, isBusy: () => busy };
}
