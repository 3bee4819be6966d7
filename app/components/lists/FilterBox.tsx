/*
 * Lays down what the fields of a filter form share: their props, the look of a box, and a
 * pressable box that shows a choice or a hint. Values come in through `values`, and changes go out
 * through `onChange`. The box holds no choice itself: its text and whether it can be cleared come
 * from its props.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import type { Filter, FilterValues } from './filters';

/**
 * Holds only the keys that change, so a field can clear one of its keys and leave the others
 * alone.
 */
type Change = Record<string, FilterValues[string] | undefined>;

export interface FieldProps<Of extends Filter = Filter> {
  filter: Of;
  values: FilterValues;
  /** A value that is undefined is no longer set. */
  onChange: (change: Change) => void;
}

/**
 * The filters whose kind is among those given: `Of<'radio' | 'checks'>` takes both.
 */
export type Of<Kind extends Filter['kind']> = Extract<Filter, { kind: Kind }>;

/** Of everything that a filter's value stands in. */
export const boxStyles = createStyles({
  box: {
    height: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  text: { fontSize: 14, color: theme.color_text_base },
});

interface BoxProps {
  label: string;
  /**
   * Undefined brings up the hint; an empty string would leave the box blank.
   */
  text?: string;
  hint: string;
  onPress: () => void;
  /**
   * Without it no cross is drawn, so pass it only while there is something to take back.
   */
  onClear?: () => void;
}

/** Shows what was chosen. The cross takes it back. */
export const FilterBox = ({ label, text, hint, onPress, onClear }: BoxProps) => (
  <View style={styles.choice}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${text ?? ''}`.trim()}
      onPress={onPress}
      style={({ pressed }) => [boxStyles.box, pressed && styles.pressed]}
    >
      <Text style={[boxStyles.text, !text && styles.hint]} numberOfLines={1}>
        {text ?? hint}
      </Text>
    </Pressable>
    {onClear && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`清空${label}`}
        onPress={onClear}
        style={styles.clear}
      >
        <Svg type="antcloseCircle" size={14} color={theme.gray} />
      </Pressable>
    )}
  </View>
);

const styles = createStyles({
  choice: { flex: 1 },
  hint: { color: theme.input_color_placeholder },
  pressed: { opacity: 0.6 },
  clear: {
    position: 'absolute',
    right: 0,
    width: theme.touch,
    height: theme.touch,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: 8,
  },
});
