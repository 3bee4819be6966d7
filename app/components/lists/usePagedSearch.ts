import type { Found } from 'app/state/pages';
import { useRef, useState } from 'react';
import { notSearched, pagedSearch, type SearchQuery, type SearchState } from './pagedSearch';

/** What a search has found so far. `search` yields one page and reports its own failures. */
export function usePagedSearch<Row>(
  search: (query: SearchQuery) => Promise<Found<Row>>,
  keyOf: (row: Row) => string | number,
  pageSize?: number,
) {
  const latest = useRef(search);
  latest.current = search;
  const [state, setState] = useState<SearchState<Row>>(notSearched);
  const [pages] = useState(() =>
    pagedSearch<Row>((query) => latest.current(query), setState, keyOf, pageSize),
  );
  return { state, pages };
}
