import { FieldError } from 'framework/ui-kit/FieldError';
import { type FieldProps, type Problem, useChoiceField, useTextField } from 'framework/ui-kit/Form';
import { TextField, type TextFieldProps } from 'framework/ui-kit/InputItem';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { RowText } from './RowText';
import { isRequired, starred } from './starred';

interface FloatingLabelInputProps extends Omit<TextFieldProps, 'onBlur' | 'style' | 'ref'> {
  fieldProps?: FieldProps;
  /** Gets its star by a required rule or by `missing`. */
  holderText: string;
  /**
   * Opens a chooser: the row shows `textValue`, or the initial value, and can't be typed in. Beside `customContent`
   * `textValue` is for screen readers.
   */
  triggerFunction?: () => void;
  textValue?: string;
  /** Takes the place of the input. */
  customContent?: ReactNode;
  /** What a press on a row with `customContent` does. */
  customTrigger?: () => void;
  needArrow?: boolean;
  /**
   * For a row with a choice that must be made: what the user reads while it isn't, and false once it is. A save that
   * fails takes him there.
   */
  missing?: Problem;
  /** The same of a choice that may be left out: what is wrong with it now, if anything. */
  problem?: Problem;
  /** A button at the row's right end, which explains it for example. */
  extra?: ReactNode;
  onInputBlur?: (value: string, fieldProps?: FieldProps) => void;
  inputWrapStyle?: StyleProp<ViewStyle>;
}

/** A form row. Its label rests inside like a placeholder and rises while the row is used or filled. */
export function FloatingLabelInput({
  fieldProps,
  holderText,
  triggerFunction,
  textValue,
  customContent,
  customTrigger,
  needArrow,
  missing,
  problem = missing,
  extra,
  onInputBlur,
  inputWrapStyle,
  ...input
}: FloatingLabelInputProps) {
  const [focused, setFocused] = useState(false);
  const chooses = !!triggerFunction && !input.editable;
  const isChoice = chooses || !!customContent;
  const { bound, ...typed } = useTextField(isChoice ? undefined : fieldProps, input, (text) =>
    onInputBlur?.(text, fieldProps),
  );
  const choice = useChoiceField(problem);
  const { row: place, error } = isChoice ? choice : typed;
  const value = isChoice ? textValue || String(fieldProps?.initialValue ?? '') : bound.value;
  const press = customContent ? (customTrigger ?? triggerFunction) : chooses ? triggerFunction : undefined;
  const inset = [styles.value, (needArrow || !!extra) && styles.besideArrow];

  let content: ReactNode;
  if (customContent) {
    content = <View style={inset}>{customContent}</View>;
  } else if (chooses || input.editable === false) {
    content = (
      <View style={inset}>
        <RowText>{value}</RowText>
      </View>
    );
  } else {
    content = (
      <TextField
        accessibilityLabel={holderText}
        {...input}
        {...bound}
        placeholder={focused ? input.placeholder : undefined}
        onFocus={(event) => {
          setFocused(true);
          bound.onFocus(event);
        }}
        onBlur={() => {
          setFocused(false);
          bound.onBlur();
        }}
        style={[inset, styles.input]}
      />
    );
  }

  const row = (
    <>
      {content}
      <Label raised={focused || !!value || !!customContent} isActive={focused}>
        {starred(holderText, missing !== undefined || isRequired(fieldProps))}
      </Label>
      {needArrow && (
        <View style={styles.arrow}>
          <Svg type="antright" size={16} color={theme.gray} />
        </View>
      )}
      {!!extra && <View style={styles.extra}>{extra}</View>}
      <FieldError>{error}</FieldError>
    </>
  );
  if (!press)
    return (
      <View ref={place} style={[styles.row, inputWrapStyle]}>
        {row}
      </View>
    );

  const button = {
    accessibilityRole: 'button',
    accessibilityLabel: `${holderText} ${value}`.trim(),
  } as const;
  return (
    <Pressable
      ref={place}
      {...(customContent ? { tabIndex: needArrow ? -1 : 0 } : button)}
      onPress={press}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, inputWrapStyle]}
    >
      {row}
      {/* The content may hold buttons, which can't stand inside another: the row's own is its arrow. */}
      {!!customContent && needArrow && <Pressable {...button} onPress={press} style={styles.side} />}
    </Pressable>
  );
}

function Label({ raised, isActive, children }: { raised: boolean; isActive: boolean; children: string }) {
  const height = useRef(new Animated.Value(raised ? 1 : 0)).current;
  useEffect(() => {
    Animated.timing(height, {
      toValue: raised ? 1 : 0,
      duration: 300,
      easing: Easing.ease,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [raised]);
  const between = (from: number, to: number) =>
    height.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <Animated.View
      style={[
        styles.label,
        { transform: [{ translateY: between(rem(18), rem(5)) }, { scale: between(1, 11 / 14) }] },
      ]}
    >
      <Text numberOfLines={1} style={[styles.labelText, isActive && styles.active]}>
        {children}
      </Text>
    </Animated.View>
  );
}

const styles = createStyles({
  row: { width: '100%', minHeight: 56, justifyContent: 'center' },
  pressed: { opacity: 0.8 },
  value: { width: '100%', minHeight: 56, paddingTop: 25, paddingBottom: 11, paddingHorizontal: 12 },
  input: { height: 56 },
  label: {
    position: 'absolute',
    top: 0,
    left: 12,
    right: 12,
    transformOrigin: 'left center',
    pointerEvents: 'none',
  },
  labelText: { fontSize: 14, lineHeight: 20, color: theme.input_color_placeholder },
  active: { color: theme.brown },
  besideArrow: { paddingRight: 40 },
  arrow: {
    position: 'absolute',
    right: 12,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  extra: { position: 'absolute', right: 0, top: 0, bottom: 0, justifyContent: 'center' },
  side: { position: 'absolute', right: 0, top: 0, bottom: 0, width: 40 },
});
