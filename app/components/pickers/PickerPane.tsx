/*
 * Lays out the title, the content and the button row that pickers share, and keeps no state of its
 * own. While `loading` is set a spinner replaces the children, which unmounts them, and "确定" is
 * disabled; "取消" still works. PickerSheet wraps the pane in a popup, whereas DatePane uses it
 * bare.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { WHEEL_HEIGHT } from 'framework/ui-kit/Wheel';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

export interface PickerPaneProps {
  title?: string;
  /** Without it there is no "取消". */
  onClose?: () => void;
  /**
   * Carries no value and hides nothing: the owner reads its own wheel state and closes the picker
   * itself.
   */
  onOk: () => void;
  /** What the wheels will show is on its way. */
  loading?: boolean;
  /** The wheels. */
  children: ReactNode;
}

/** The inside of every picker: a title, the wheels, "取消" and "确定". It can stand in a sheet that is open. */
export const PickerPane = ({ title, onClose, onOk, loading = false, children }: PickerPaneProps) => (
  <>
    {!!title && (
      <View style={styles.header}>
        <Text style={styles.headerText} numberOfLines={1}>
          {title}
        </Text>
      </View>
    )}
    {loading ? (
      <View style={styles.wait}>
        <ActivityIndicator color={theme.brand_primary} />
      </View>
    ) : (
      children
    )}
    <View style={styles.buttons}>
      {onClose && <PaneButton text="取消" kind="cancel" onPress={onClose} />}
      <PaneButton text="确定" kind="confirm" disabled={loading} onPress={onOk} />
    </View>
  </>
);

interface PaneButtonProps {
  text: string;
  kind: 'cancel' | 'confirm';
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `kind` selects two styles by name, so 'cancel' uses `cancel` and `cancelText`; a further kind
 * needs both entries.
 */
const PaneButton = ({ text, kind, disabled = false, onPress }: PaneButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [styles.button, styles[kind], (pressed || disabled) && styles.pressed]}
  >
    <Text style={[styles.text, styles[`${kind}Text`]]}>{text}</Text>
  </Pressable>
);

/**
 * `wait` is as high as a wheel, so the layout doesn't jump when the wheels replace the spinner.
 * With `flex: 1` two buttons share the row equally, and "确定" fills it when there is no `onClose`.
 */
const styles = createStyles({
  header: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.padding,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.border_color_base,
  },
  headerText: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.color_text_base },
  wait: { height: WHEEL_HEIGHT, justifyContent: 'center' },
  buttons: {
    flexDirection: 'row',
    height: 50,
    borderTopWidth: 0.5,
    borderTopColor: theme.border_color_base,
  },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cancel: { backgroundColor: theme.white },
  confirm: { backgroundColor: theme.brand_primary },
  pressed: { opacity: 0.75 },
  text: { fontSize: 16 },
  cancelText: { color: theme.color_text_secondary },
  confirmText: { color: theme.color_text_on_primary },
});
