import { useRef, useState } from 'react';
import { type Found, pagedSearch, type SearchQuery, type SearchState } from './pagedSearch';

/** What a search has found so far. `search` yields one page and reports its own failures. */
export function usePagedSearch<Row>(search: (query: SearchQuery) => Promise<Found<Row>>, pageSize?: number) {
  const latest = useRef(search);
  latest.current = search;
  const [state, setState] = useState<SearchState<Row>>({
    rows: [],
    busy: false,
    failed: false,
    nomore: true,
  });
  const [pages] = useState(() => pagedSearch<Row>((query) => latest.current(query), setState, pageSize));
  return { state, pages };
}
