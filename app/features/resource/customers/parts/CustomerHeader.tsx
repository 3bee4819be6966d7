import { SearchBar } from 'app/components/lists/SearchBar';
import { useSearchText } from 'app/components/lists/useSearchText';
import { SinglePickerModal } from 'app/components/pickers/SinglePickerModal';
import { router } from 'app/router/router';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { Pressable, Text } from 'react-native';
import { searchFields } from '../customers';

const PAUSE_MS = 400;

export type SearchField = (typeof searchFields)[number];

interface CustomerHeaderProps {
  /** Another field begins without a text; the rows stay until something is searched for or filtered. */
  onField: () => void;
  onSearch: (field: SearchField['value'], text: string) => void;
}

/** A header with a search in one of the customers' fields. */
export function CustomerHeader({ onField, onSearch }: CustomerHeaderProps) {
  const [field, setField] = useState<SearchField>(searchFields[0]);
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
      <FieldSearch
        key={field.value}
        field={field}
        before={chooser}
        onSearch={(text) => onSearch(field.value, text)}
      />
      <SinglePickerModal
        title="请选择搜索的字段"
        visible={choosing}
        data={searchFields}
        defaultValue={field.value}
        onClose={() => setChoosing(false)}
        onOk={(chosen) => {
          setChoosing(false);
          if (chosen.value === field.value) return;
          setField(chosen);
          onField();
        }}
      />
    </>
  );
}

interface FieldSearchProps {
  field: SearchField;
  before: ReactNode;
  onSearch: (text: string) => void;
}

const FieldSearch = ({ field, before, onSearch }: FieldSearchProps) => (
  <SearchBar
    {...useSearchText(PAUSE_MS, onSearch)}
    placeholder={field.hint}
    before={before}
    onLeftPress={() => router.pop()}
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
