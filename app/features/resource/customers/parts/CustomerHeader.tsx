/*
 * Combines a search bar with a button that opens a picker for the field to search in. Whether the
 * picker is open is the state kept here; the field and the text asked for belong to the parent and
 * come in as props. The chooser button is built next to that state and handed down as before, so
 * it sits in the search bar and can still open the picker.
 */
import { SearchBar } from 'app/components/lists/SearchBar';
import { useListText } from 'app/components/lists/useListText';
import { SinglePickerModal } from 'app/components/pickers/SinglePickerModal';
import { router } from 'app/router/router';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { Pressable, Text } from 'react-native';
import { searchFields } from '../customers';

type SearchField = (typeof searchFields)[number];

interface CustomerHeaderProps {
  field: SearchField;
  /** What the list was asked for. */
  text: string;
  onField: (field: SearchField) => void;
  onSearch: (text: string) => void;
}

/** A header with a search in one of the customers' fields. */
export function CustomerHeader({ field, text, onField, onSearch }: CustomerHeaderProps) {
  const [choosing, setChoosing] = useState(false);
  const chooser = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`搜索字段 ${field.label}`}
      onPress={() => setChoosing(true)}
      style={({ pressed }) => [styles.chooser, pressed && styles.pressed]}
    >
      <Text style={styles.label} numberOfLines={1}>
        {field.label}
      </Text>
      <Svg type="antkeluoic_xiala" size={10} color={theme.gray} />
    </Pressable>
  );
  return (
    <>
      <FieldSearch key={field.value} field={field} text={text} before={chooser} onSearch={onSearch} />
      <SinglePickerModal
        title="请选择搜索的字段"
        visible={choosing}
        data={searchFields}
        defaultValue={field.value}
        onClose={() => setChoosing(false)}
        onOk={(chosen) => {
          // The picker closes on each confirmation, but onField is called only for a different
          // field, so confirming the current one does not disturb the search.
          setChoosing(false);
          if (chosen.value !== field.value) onField(chosen);
        }}
      />
    </>
  );
}

interface FieldSearchProps extends Omit<CustomerHeaderProps, 'onField'> {
  before: ReactNode;
}

/**
 * The caller keys this by field.value, so a change of field mounts it afresh and useListText
 * starts over with the text and onSearch of that moment.
 */
const FieldSearch = ({ field, text, before, onSearch }: FieldSearchProps) => (
  <SearchBar
    {...useListText(text, onSearch)}
    placeholder={field.hint}
    before={before}
    onLeftPress={() => router.leave()}
  />
);

const styles = createStyles({
  chooser: {
    maxWidth: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: theme.touch,
    marginRight: 6,
  },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: theme.color_text_primary },
});
