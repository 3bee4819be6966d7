import { isDeepEqual } from 'framework/core/isDeepEqual';
import type { PageQuery } from 'framework/core/request';
import { refusalText } from './failure';
import { defineModel, dispatch, withEffects } from './model';
import { createPages, type Found, type Loaded, nothingLoaded } from './pages';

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

interface PagedListState<Row, Query> extends Loaded<Row> {
  /** What the rows were asked for. */
  query: Query | undefined;
  /** The first page is on its way. */
  loading: boolean;
  /** What was asked for last did not arrive: the page after `pageNo`, or the stale rows anew. */
  failed: boolean;
  /** Why it failed, when another try won't help. */
  refusal?: string;
  choice: ListChoice;
}

/**
 * A list that arrives page by page. `load` asks for the first page, `loadMore` for the next one, and `reload`
 * for all that are there: their rows stay until the new ones have come. What failed is asked for again, and the
 * rows of a query that another has replaced are dropped.
 */
export function definePagedModel<Row, Query extends object>(
  namespace: string,
  pageSize: number,
  fetch: (query: Query & PageQuery) => Promise<Found<Row>>,
  /** By which a row is known again: each stands in the list once. */
  keyOf: (row: Row) => string | number,
) {
  const initial: PagedListState<Row, Query> = {
    ...nothingLoaded,
    query: undefined,
    loading: false,
    failed: false,
    choice: noChoice,
  };

  const base = defineModel(namespace, initial, {
    clear: () => initial,
    begin: (state, query: Query) => ({
      ...nothingLoaded,
      query,
      loading: true,
      failed: false,
      list: isDeepEqual(state.query, query) ? state.list.slice(0, pageSize) : [],
    }),
    setStale: () => ({ stale: true }),
    setPages: (_state, loaded: Loaded<Row>) => ({ ...loaded, loading: false, failed: false }),
    // A list that was forgotten meanwhile was not asked for.
    setFailed: ({ query }, refusal?: string) => ({ loading: false, failed: !!query, refusal }),
    setChoice: ({ choice }, change: Partial<ListChoice>) => ({ choice: { ...choice, ...change } }),
    /** Puts a changed row in place of the one that `is` it. */
    setRow: ({ list }, { is, row }: { is: (row: Row) => boolean; row: Row }) => ({
      list: list.map((old) => (is(old) ? row : old)),
    }),
    removeRow: ({ list }, is: (row: Row) => boolean) => ({
      list: list.filter((row) => !is(row)),
      stale: true,
    }),
  });

  const pages = createPages(pageSize, keyOf);

  async function fetchPages(query: Query, pageNo: number, held?: () => Loaded<Row>): Promise<void> {
    const { list } = base.getState();
    try {
      const loaded = await pages.load((page) => fetch({ ...query, ...page }), pageNo, held);
      if (!loaded) return;
      // A row was changed or removed meanwhile: what has come may be older.
      const now = base.getState();
      if (now.query && now.list !== list) return fetchPages(query, pageNo);
      dispatch(base.setPages(loaded));
    } catch (failure) {
      dispatch(base.setFailed(refusalText(failure)));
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
    await fetchPages(query, pageNo);
  }

  const model = withEffects(base, {
    load,
    reload,
    async refresh() {
      const { query } = base.getState();
      if (query) await reload(query);
    },
    async loadMore() {
      const { query, pageNo, nomore, stale } = base.getState();
      if (!query || pages.isBusy()) return;
      if (stale) return reload(query);
      if (!nomore) await fetchPages(query, pageNo + 1, base.getState);
    },
  });
  return { ...model, keyOf };
}

export type PagedModel<Row, Query extends object> = ReturnType<typeof definePagedModel<Row, Query>>;
