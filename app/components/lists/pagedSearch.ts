import { refusalText } from 'app/state/failure';
import type { Page } from 'framework/core/request';

export interface SearchQuery {
  text: string;
  /** From 1. */
  pageNo: number;
  pageSize: number;
}

export interface SearchState<Row> {
  /** What the rows were searched with; missing until it is answered. */
  text?: string;
  rows: readonly Row[];
  busy: boolean;
  failed: boolean;
  /** Why it failed, when another try won't help. */
  refusal?: string;
  nomore: boolean;
}

export const PAGE_SIZE = 10;

/** One page. */
export type Found<Row> = readonly Row[] | Page<Row> | null | undefined;

/** Where the backend counts the pages, the last one is the end; else one that isn't full. */
function pageIn<Row>(found: Found<Row>, pageNo: number, size: number) {
  const { data, totalPage }: Page<Row> = found && 'length' in found ? { data: [...found] } : (found ?? {});
  const rows: readonly Row[] = data ?? [];
  return { rows, nomore: totalPage === undefined ? rows.length < size : pageNo >= totalPage };
}

/**
 * Searches page by page and reports every step. An answer that a newer search has overtaken is dropped,
 * and a page that failed is the one that `more` asks for next.
 */
export function pagedSearch<Row>(
  search: (query: SearchQuery) => Promise<Found<Row>>,
  report: (state: SearchState<Row>) => void,
  size = PAGE_SIZE,
) {
  let state: SearchState<Row> = { rows: [], busy: false, failed: false, nomore: false };
  let text = '';
  let page = 0;
  let run = 0;
  const change = (changes: Partial<SearchState<Row>>) => {
    state = { ...state, ...changes };
    report(state);
  };

  async function load(pageNo: number) {
    run += 1;
    const mine = run;
    change({ busy: true, failed: false, ...(pageNo === 1 && { text: undefined }) });
    try {
      const found = pageIn(await search({ text, pageNo, pageSize: size }), pageNo, size);
      if (mine !== run) return;
      page = pageNo;
      const rows = pageNo === 1 ? found.rows : [...state.rows, ...found.rows];
      change({ text, rows, busy: false, nomore: found.nomore });
    } catch (failure) {
      // Whoever made the call has told the user.
      if (mine === run) change({ busy: false, failed: true, refusal: refusalText(failure) });
    }
  }

  return {
    start(next: string) {
      text = next;
      page = 0;
      state = { ...state, nomore: false };
      return load(1);
    },
    async more() {
      if (!state.busy && !state.nomore) await load(page + 1);
    },
    /** Asks anew for all that shows, which stays until the answer is there. */
    async refresh() {
      if (!page || state.busy) return;
      run += 1;
      const mine = run;
      const pageSize = page * size;
      const found = await search({ text, pageNo: 1, pageSize }).catch(() => undefined);
      if (found && mine === run) change(pageIn(found, 1, pageSize));
    },
  };
}
