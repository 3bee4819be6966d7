import { SearchField } from 'app/components/lists/SearchBar';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';

const PAUSE_MS = 1000;

/** Searches once the user pauses, or at once with the return key. */
export function PlaceSearch({
  placeholder,
  onSearch,
}: {
  placeholder: string;
  onSearch: (text: string) => void;
}) {
  const [text, setText] = useState('');
  const latest = useRef(onSearch);
  latest.current = onSearch;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const search = (wanted: string) => {
    clearTimeout(timer.current);
    if (wanted.trim()) latest.current(wanted.trim());
  };
  const type = (typed: string) => {
    setText(typed);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => search(typed), PAUSE_MS);
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <SearchField
      value={text}
      placeholder={placeholder}
      onChangeText={type}
      onSubmitEditing={() => search(text)}
      style={styles.field}
    />
  );
}

const styles = createStyles({ field: { marginHorizontal: theme.margin } });
