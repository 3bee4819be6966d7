/*
 * Draws dictionary entries as a row of radio buttons. The choice belongs to the parent: value
 * decides which button is checked, and a tap only calls onChange, so the mark moves once the
 * parent passes the new value down.
 */
import { RadioButton } from 'app/components/form/RadioButton';
import type { DictEntry } from 'app/features/config/configCenterService';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import { isEntry } from './useAccountCodes';

interface RelationsProps {
  /**
   * An entry's value serves as its React key too, so it has to be unique within the list.
   */
  entries: DictEntry[];
  value: string | undefined;
  /**
   * Receives the value as text whatever type the dictionary holds: an entry with 1 reports '1'.
   */
  onChange: (value: string) => void;
}

/** What the emergency contact is to the user. */
export const Relations = ({ entries, value, onChange }: RelationsProps) => (
  <View style={styles.row} accessibilityRole="radiogroup" accessibilityLabel="关系">
    <Text style={styles.label}>关系</Text>
    {entries.map((entry) => {
      const checked = isEntry(value)(entry);
      return (
        <Pressable
          key={entry.value}
          style={styles.option}
          accessibilityRole="radio"
          aria-checked={checked}
          onPress={() => onChange(String(entry.value))}
        >
          <RadioButton checked={checked} />
          <Text style={styles.text}>{entry.name}</Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The row wraps, so its height is a minimum and grows when the entries need a second line.
 */
const styles = createStyles({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 20,
    paddingHorizontal: theme.padding,
  },
  label: { fontSize: 14, lineHeight: 20, color: theme.input_color_placeholder },
  option: { minHeight: theme.touch, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_base },
});
