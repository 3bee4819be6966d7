/*
 * Draws a dialog's buttons and reports which one was pressed. A button's own `onPress` is not
 * called here: the whole button goes to the `onPress` of the props, which decides what happens.
 */
import { Pressable, type StyleProp, Text, type TextStyle, View } from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';

export interface ModalButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'default' | 'destructive' | StyleProp<TextStyle>;
}

export interface ButtonsProps {
  buttons: ModalButton[];
  /**
   * When left out, the count decides: two buttons share a row, three are stacked.
   */
  stacked?: boolean;
  onPress: (button: ModalButton) => void;
}

/** The foot of a dialog: buttons side by side, or one below the other. */
export function Buttons({ buttons, stacked = buttons.length > 2, onPress }: ButtonsProps) {
  return (
    <View style={!stacked && styles.row}>
      {buttons.map((button, index) => (
        <Pressable
          key={`${index}${button.text}`}
          accessibilityRole="button"
          onPress={() => onPress(button)}
          style={({ pressed }) => [
            styles.button,
            !stacked && styles.half,
            !stacked && index > 0 && styles.divided,
            pressed && styles.pressed,
          ]}
        >
          <Text style={[styles.buttonText, textStyle(button)]}>{button.text}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The text counts as much as the style. `Modal` also uses this to find the answer for the back
 * button, so a change here reaches further than the colour.
 */
export const isCancel = ({ text, style }: ModalButton) =>
  style === 'cancel' || text === '取消' || text === '关闭';

/**
 * The order matters: a style object wins even on a cancel button, and cancel wins over
 * destructive. `{ text: '取消', style: 'destructive' }` therefore gets `cancelText`. For a default
 * button the result is false, which leaves `buttonText` as it is.
 */
function textStyle(button: ModalButton) {
  if (button.style && typeof button.style !== 'string') return button.style;
  if (isCancel(button)) return styles.cancelText;
  return button.style === 'destructive' && styles.destructiveText;
}

const styles = createStyles({
  row: { flexDirection: 'row' },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderTopWidth: 0.5,
    borderColor: theme.border_color_base,
  },
  half: { flex: 1 },
  divided: { borderLeftWidth: 0.5 },
  pressed: { backgroundColor: theme.fill_field },
  buttonText: { fontSize: 16, lineHeight: 22, color: theme.brown },
  cancelText: { color: theme.darkgray },
  destructiveText: { color: theme.error },
});
