import { isDeepEqual } from 'framework/core/isDeepEqual';
import type { Page, PageQuery } from 'framework/core/request';
import { refusalText } from './failure';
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

interface PagedListState<Row, Query> {
  list: readonly Row[];
  /** What the rows were asked for. */
  query: Query | undefined;
  /** The last page that arrived; 0 before the first. */
  pageNo: number;
  pageSize: number;
  nomore: boolean;
  /** The first page is on its way. */
  loading: boolean;
  /** The rows may no longer be true: all of them are asked for anew. */
  stale: boolean;
  /** What was asked for last did not arrive: the page after `pageNo`, or the stale rows anew. */
  failed: boolean;
  /** Why it failed, when another try won't help. */
  refusal?: string;
  /** A row was removed: those of the pages to come have moved up. */
  moved: boolean;
  /** Of all pages, where the backend counts them. */
  total?: number;
  choice: ListChoice;
}

interface LoadedPages<Row> {
  rows: readonly Row[];
  firstPage: number;
  pageNo: number;
  last: boolean;
  total?: number;
}

/**
 * A list that arrives page by page. `load` asks for the first page, `loadMore` for the next one, and `reload`
 * for all that are there: their rows stay until the new ones have come. What failed is asked for again, and the
 * rows of a query that another has replaced are dropped. The end is the last of the pages that the backend
 * counts, else the first page that isn't full, or the first without any rows.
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
    stale: false,
    failed: false,
    moved: false,
    choice: noChoice,
  };

  const base = defineModel(namespace, initial, {
    clear: () => initial,
    begin: (state, query: Query) => ({
      query,
      pageNo: 0,
      nomore: false,
      loading: true,
      stale: false,
      failed: false,
      moved: false,
      list: isDeepEqual(state.query, query) ? state.list.slice(0, pageSize) : [],
    }),
    setStale: () => ({ stale: true }),
    setPages: ({ list }, { rows, firstPage, pageNo, last, total }: LoadedPages<Row>) => ({
      total,
      list: [...list.slice(0, (firstPage - 1) * pageSize), ...rows],
      pageNo,
      nomore: last,
      loading: false,
      stale: false,
      failed: false,
      moved: false,
    }),
    // A list that was forgotten meanwhile was not asked for.
    setFailed: ({ query }, refusal?: string) => ({ loading: false, failed: !!query, refusal }),
    setChoice: ({ choice }, change: Partial<ListChoice>) => ({ choice: { ...choice, ...change } }),
    /** Puts a changed row in place of the one that `is` it. */
    setRow: ({ list }, { is, row }: { is: (row: Row) => boolean; row: Row }) => ({
      list: list.map((old) => (is(old) ? row : old)),
    }),
    removeRow: ({ list }, is: (row: Row) => boolean) => ({
      list: list.filter((row) => !is(row)),
      moved: true,
    }),
  });

  let run = 0;
  let busy = false;

  async function fetchPages(query: Query, firstPage: number, pageNo = firstPage) {
    run += 1;
    const mine = run;
    busy = true;
    try {
      const numbers = Array.from({ length: pageNo - firstPage + 1 }, (_, place) => firstPage + place);
      const replies = await Promise.all(numbers.map((page) => fetch({ ...query, pageNo: page, pageSize })));
      if (mine !== run) return;
      busy = false;
      const pages = replies.map((reply): Page<Row> => {
        if (!reply) return {};
        return 'length' in reply ? { data: [...reply] } : reply;
      });
      const { data, total, totalPage, empty } = pages.at(-1) ?? {};
      const count = data?.length ?? 0;
      const isEnd = count < (empty === undefined ? pageSize : 1);
      const last = totalPage === undefined ? isEnd : pageNo >= totalPage;
      const rows = pages.flatMap((page) => page.data ?? []);
      dispatch(base.setPages({ rows, firstPage, pageNo, last, total }));
    } catch (failure) {
      if (mine === run) {
        busy = false;
        dispatch(base.setFailed(refusalText(failure)));
      }
      throw failure;
    }
  }

  async function load(query: Query) {
    dispatch(base.begin(query));
    await fetchPages(query, 1);
  }

  async function reload(query: Query) {
    const { query: shown, pageNo } = base.getState();
    if (!pageNo || !isDeepEqual(shown, query)) return load(query);
    dispatch(base.setStale());
    await fetchPages(query, 1, pageNo);
  }

  return withEffects(base, {
    load,
    reload,
    async refresh() {
      const { query } = base.getState();
      if (query) await reload(query);
    },
    async loadMore() {
      const { query, pageNo, nomore, stale, list, moved } = base.getState();
      if (!query || busy) return;
      if (stale) return reload(query);
      if (nomore) return;
      // After a row was removed the last page is asked for again: a row has moved up into it.
      await fetchPages(query, moved ? Math.floor(list.length / pageSize) + 1 : pageNo + 1);
    },
  });
}

export type PagedModel<Row, Query extends object> = ReturnType<typeof definePagedModel<Row, Query>>;
