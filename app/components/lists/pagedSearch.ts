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
  nomore: boolean;
}

export const PAGE_SIZE = 10;

/**
 * Searches page by page and reports every step. An answer that a newer search has overtaken is dropped,
 * and a page that failed is the one that `more` asks for next.
 */
export function pagedSearch<Row>(
  search: (query: SearchQuery) => Promise<readonly Row[] | null | undefined>,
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
      const found = (await search({ text, pageNo, pageSize: size })) ?? [];
      if (mine !== run) return;
      page = pageNo;
      const rows = pageNo === 1 ? found : [...state.rows, ...found];
      change({ text, rows, busy: false, nomore: found.length < size });
    } catch {
      // Whoever made the call has told the user.
      if (mine === run) change({ busy: false, failed: true });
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
      if (found && mine === run) change({ rows: found, nomore: found.length < pageSize });
    },
  };
}
