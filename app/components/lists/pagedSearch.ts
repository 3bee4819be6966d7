import { refusalText } from 'app/state/failure';
import { createPages, type Found, type Loaded, nothingLoaded } from 'app/state/pages';
import type { PageQuery } from 'framework/core/request';

export interface SearchQuery extends PageQuery {
  text: string;
}

export interface SearchState<Row> extends Loaded<Row> {
  /** What the rows were searched with; missing until it is answered. */
  text?: string;
  busy: boolean;
  failed: boolean;
  /** Why it failed, when another try won't help. */
  refusal?: string;
}

export const notSearched: SearchState<never> = { ...nothingLoaded, nomore: true, busy: false, failed: false };

export const PAGE_SIZE = 10;

/**
 * Searches page by page and reports every step. An answer that a newer search has overtaken is dropped,
 * and a page that failed is the one that `more` asks for next.
 */
export function pagedSearch<Row>(
  search: (query: SearchQuery) => Promise<Found<Row>>,
  report: (state: SearchState<Row>) => void,
  keyOf: (row: Row) => string | number,
  size = PAGE_SIZE,
) {
  let state: SearchState<Row> = notSearched;
  let text = '';
  const pages = createPages(size, keyOf);
  const ask = (page: PageQuery) => search({ text, ...page });
  const change = (changes: Partial<SearchState<Row>>) => {
    state = { ...state, ...changes };
    report(state);
  };

  async function load(pageNo: number) {
    change({ busy: true, failed: false, ...(pageNo === 1 && { text: undefined }) });
    try {
      const loaded = await pages.load(ask, pageNo, () => state);
      if (loaded) change({ ...loaded, text, busy: false });
    } catch (failure) {
      // Whoever made the call has told the user.
      change({ busy: false, failed: true, refusal: refusalText(failure) });
    }
  }

  return {
    start(next: string) {
      text = next;
      state = { ...state, pageNo: 0, nomore: false };
      return load(1);
    },
    async more() {
      if (!state.busy && !state.nomore) await load(state.pageNo + 1);
    },
    /** Asks anew for all that shows, which stays until the answer is there. */
    async refresh() {
      if (!state.pageNo) return;
      // A page that is on its way, or asked for before the answer, brings all the others along.
      change({ stale: true });
      if (state.busy) return;
      const loaded = await pages.load(ask, state.pageNo).catch(() => undefined);
      if (loaded) change(loaded);
    },
  };
}
