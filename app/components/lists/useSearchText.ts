import { useEffect, useRef } from 'react';

/**
 * Searches when the user pauses, and at once on Enter; the spaces around the text don't count. Spread the
 * result over the search field.
 */
export function useSearchText(pauseMs: number, search: (text: string) => void) {
  const latest = useRef(search);
  latest.current = search;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const typed = useRef<string>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useRef({
    onChangeText(text: string) {
      typed.current = text;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(text.trim()), pauseMs);
    },
    onSubmitEditing() {
      clearTimeout(timer.current);
      if (typed.current !== undefined) latest.current(typed.current.trim());
    },
  }).current;
}
