import { isDeepEqual } from 'framework/core/isDeepEqual';
import type { Page, PageQuery } from 'framework/core/request';
import { defineModel, dispatch, withEffects } from './model';

/** What the user has set on the list's page. */
export interface ListChoice {
  /** The status tab. */
  tab: number;
  /** Typed into the search field. */
  text: string;
  /** By the names of the filters. */
  filters: Readonly<Record<string, FilterValue>>;
}

export type FilterValue = string | number | readonly (string | number)[];

export const noChoice: ListChoice = { tab: 0, text: '', filters: {} };

export interface PagedListState<Row, Query> {
  list: readonly Row[];
  /** What the rows were asked for. */
  query: Query | undefined;
  /** The last page that arrived; 0 before the first. */
  pageNo: number;
  pageSize: number;
  nomore: boolean;
  /** The first page is on its way. */
  loading: boolean;
  /** The page after `pageNo` did not arrive. */
  failed: boolean;
  /** Of all pages, where the backend counts them. */
  total?: number;
  choice: ListChoice;
}

interface LoadedPage<Row> {
  rows: readonly Row[];
  /** The place of the first of them in the list. */
  from: number;
  pageNo: number;
  last: boolean;
  total?: number;
}

/**
 * A list that arrives page by page. `load` asks for the first page, `loadMore` for the next one; a page
 * that failed is asked for again, and the rows of a query that another has replaced are dropped. The end is
 * the last of the pages that the backend counts, else the first page that isn't full.
 */
export function definePagedModel<Row, Query extends object>(
  namespace: string,
  pageSize: number,
  fetch: (query: Query & PageQuery) => Promise<readonly Row[] | Page<Row> | null | undefined>,
) {
  const initial: PagedListState<Row, Query> = {
    list: [],
    query: undefined,
    pageNo: 0,
    pageSize,
    nomore: false,
    loading: false,
    failed: false,
    choice: noChoice,
  };

  const base = defineModel(namespace, initial, {
    clear: () => initial,
    begin: (state, query: Query) => ({
      query,
      pageNo: 0,
      nomore: false,
      loading: true,
      failed: false,
      list: isDeepEqual(state.query, query) ? state.list : [],
    }),
    setPage: ({ list }, { rows, from, pageNo, last, total }: LoadedPage<Row>) => ({
      total,
      list: [...list.slice(0, from), ...rows],
      pageNo,
      nomore: last,
      loading: false,
      failed: false,
    }),
    // A list that was forgotten meanwhile was not asked for.
    setFailed: ({ query }) => ({ loading: false, failed: !!query }),
    setChoice: ({ choice }, change: Partial<ListChoice>) => ({ choice: { ...choice, ...change } }),
    /** Puts a changed row in place of the one that `is` it. */
    setRow: ({ list }, { is, row }: { is: (row: Row) => boolean; row: Row }) => ({
      list: list.map((old) => (is(old) ? row : old)),
    }),
    removeRow: ({ list }, is: (row: Row) => boolean) => ({ list: list.filter((row) => !is(row)) }),
  });

  let run = 0;
  let busy = false;

  /** Asks for one page, or at once for the first `pages`. */
  async function fetchPage(query: Query, pageNo: number, pages = 1) {
    run += 1;
    const mine = run;
    busy = true;
    const size = pages * pageSize;
    try {
      const reply = (await fetch({ ...query, pageNo, pageSize: size })) ?? [];
      if (mine !== run) return;
      busy = false;
      const { data, total, totalPage }: Page<Row> = 'length' in reply ? { data: reply as Row[] } : reply;
      const rows = data ?? [];
      const last = totalPage === undefined ? rows.length < size : pageNo >= totalPage;
      dispatch(base.setPage({ rows, from: (pageNo - 1) * size, pageNo: pageNo + pages - 1, last, total }));
    } catch (failure) {
      if (mine === run) {
        busy = false;
        dispatch(base.setFailed());
      }
      throw failure;
    }
  }

  return withEffects(base, {
    async load(query: Query) {
      dispatch(base.begin(query));
      await fetchPage(query, 1);
    },
    /** Loads anew what the list shows, as far as the user has come; of another query the first page. */
    async reload(query: Query) {
      const { query: shown, list } = base.getState();
      const pages = isDeepEqual(shown, query) ? Math.ceil(list.length / pageSize) : 0;
      dispatch(base.begin(query));
      await fetchPage(query, 1, Math.max(pages, 1));
    },
    async refresh() {
      const { query } = base.getState();
      if (!query) return;
      dispatch(base.begin(query));
      await fetchPage(query, 1);
    },
    async loadMore() {
      const { query, pageNo, nomore, list } = base.getState();
      if (!query || nomore || busy) return;
      // After a row was removed the last page is asked for again: a row has moved up into it.
      await fetchPage(query, pageNo ? Math.floor(list.length / pageSize) + 1 : 1);
    },
  });
}

export type PagedModel<Row, Query extends object> = ReturnType<typeof definePagedModel<Row, Query>>;
