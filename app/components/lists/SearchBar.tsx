/*
 * Offers a search field by itself and a header bar built around it. `SearchBar` lays out the back
 * arrow, the extra content and the right button, and passes its remaining props on to
 * `SearchField`. The field works with or without a `value` from its caller, since it remembers the
 * typed text itself. Typing and clearing take the same path, so the caller hears of both through
 * `onChangeText`.
 */
import { IconButton } from 'framework/ui-kit/IconButton';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { TextInput } from 'framework/ui-kit/TextInput';
import { theme } from 'framework/ui-kit/theme';
import { useKeys } from 'framework/ui-kit/useKeys';
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, type StyleProp, Text, type TextInputProps, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SearchBarProps extends Omit<TextInputProps, 'style'> {
  /** Shows a back arrow. */
  onLeftPress?: () => void;
  /** Shows a button that reads `rightTitle`. */
  onRightPress?: () => void;
  /**
   * Has no effect without `onRightPress`, as the button is then not drawn.
   */
  rightTitle?: string;
  /** Stands before the field. */
  before?: ReactNode;
  /**
   * Goes to the bar; the field inside gets its style from the bar alone.
   */
  style?: StyleProp<ViewStyle>;
}

/** A page's header with a search field. */
export function SearchBar({
  onLeftPress,
  onRightPress,
  rightTitle,
  before,
  style,
  ...field
}: SearchBarProps) {
  // Pads the bar at the top, so that its content starts below the status bar or notch while its
  // background reaches up behind them.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }, style]}>
      {onLeftPress && (
        <IconButton icon="back" label="返回" size={22} style={styles.back} onPress={onLeftPress} />
      )}
      {before}
      <SearchField {...field} style={[styles.inBar, onLeftPress && styles.afterBack]} />
      {onRightPress && (
        <Pressable
          accessibilityRole="button"
          onPress={onRightPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.buttonText}>{rightTitle}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The input's own `style` is replaced by one for the box around it, which also holds the frame,
 * the glass and the clear button.
 */
interface SearchFieldProps extends Omit<TextInputProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/**
 * `defaultValue` is taken out of the props that go to the input: it only seeds `typed`, because
 * the input is always given a `value`.
 */
export function SearchField({ style, defaultValue = '', ...field }: SearchFieldProps) {
  const input = useRef<TextInput>(null);
  const [typed, setTyped] = useState(defaultValue);
  // Text from `useKeys` comes first, then the caller's `value`, then what was typed. An empty
  // string from the caller counts as a value: with '' passed and 'abc' typed, the field shows ''.
  // Only null or undefined falls through.
  const value = useKeys(input) ?? field.value ?? typed;
  // Stands in for the caller's `onChangeText`, which the spread also hands to the input; it must
  // therefore be set after the spread, and has to call the caller's function itself.
  const change = (text: string) => {
    setTyped(text);
    field.onChangeText?.(text);
  };
  return (
    <View style={[styles.box, style]}>
      <View style={styles.frame} />
      <Svg type="antkeluoic_sousuo" size={18} color={theme.input_color_placeholder} style={styles.glass} />
      <TextInput
        accessibilityLabel={field.placeholder}
        placeholderTextColor={theme.input_color_placeholder}
        returnKeyType="search"
        autoCorrect={false}
        {...field}
        ref={input}
        value={value}
        onChangeText={change}
        style={[styles.field, value !== '' && styles.besideClear]}
      />
      {value !== '' && (
        <IconButton
          icon="antcloseCircle"
          label="清空"
          size={14}
          color={theme.gray}
          onPress={() => {
            // Clearing goes through `change`, so both `typed` and the caller receive ''.
            change('');
            // Puts the cursor back into the field, so that a new search can be typed at once.
            input.current?.focus();
          }}
          style={styles.clear}
        />
      )}
    </View>
  );
}

/**
 * `besideClear` keeps long text from running under the clear button and is used only while that
 * button shows. The glass lets touches through to the input, and `zIndex` lifts it, the input and
 * the clear button above the frame.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.padding,
    backgroundColor: theme.header_bg_color,
  },
  // The arrow lines up with the page's content.
  back: { marginLeft: -3 },
  pressed: { opacity: 0.5 },
  box: { height: theme.touch, justifyContent: 'center' },
  inBar: { flex: 1, marginLeft: theme.margin },
  afterBack: { marginLeft: 0 },
  glass: { position: 'absolute', left: 8, zIndex: 1, pointerEvents: 'none' },
  // The finger's area is higher than the frame that is drawn.
  frame: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 34,
    borderWidth: 1,
    borderColor: theme.color_border,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  field: {
    zIndex: 1,
    height: theme.touch,
    paddingVertical: 0,
    paddingLeft: 33,
    paddingRight: 4,
    fontSize: 14,
    color: theme.color_text_primary,
  },
  besideClear: { paddingRight: theme.touch },
  clear: { position: 'absolute', right: 0, zIndex: 1 },
  button: { minWidth: theme.touch, height: theme.touch, alignItems: 'flex-end', justifyContent: 'center' },
  buttonText: { fontSize: 14, color: theme.brown },
});
