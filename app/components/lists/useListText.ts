import { useState } from 'react';
import { useSearchText } from './useSearchText';

const PAUSE_MS = 400;

/** A search field that shows what its list was asked for: `text`. Spread the result over the field. */
export function useListText(text: string, onSearch: (text: string) => void) {
  const [typed, setTyped] = useState(text);
  const [last, setLast] = useState(text);
  // The list was asked for something else, say by another screen that shows it.
  if (last !== text) {
    setLast(text);
    if (typed.trim() !== text) setTyped(text);
  }
  const typing = useSearchText(PAUSE_MS, (next) => next !== text && onSearch(next));
  return {
    ...typing,
    value: typed,
    onChangeText(next: string) {
      setTyped(next);
      typing.onChangeText(next);
    },
  };
}
