/*
 * Offers a search field that reports what is typed, with a pause of 1000 ms given to
 * useSearchText.
 */
import { SearchField } from 'app/components/lists/SearchBar';
import { useSearchText } from 'app/components/lists/useSearchText';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';

const PAUSE_MS = 1000;

interface PlaceSearchProps {
  placeholder: string;
  onSearch: (text: string) => void;
}

export function PlaceSearch({ placeholder, onSearch }: PlaceSearchProps) {
  // Empty text is held back, so clearing the field starts no search and leaves the results alone.
  const typing = useSearchText(PAUSE_MS, (text) => text && onSearch(text));
  return <SearchField {...typing} placeholder={placeholder} style={styles.field} />;
}

const styles = createStyles({ field: { marginHorizontal: theme.margin } });
