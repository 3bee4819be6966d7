import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

export interface PickerPaneProps {
  title?: string;
  /** Without it there is no "取消". */
  onClose?: () => void;
  onOk: () => void;
  /** The wheels. */
  children: ReactNode;
}

/** The inside of every picker: a title, the wheels, "取消" and "确定". It can stand in a sheet that is open. */
export const PickerPane = ({ title, onClose, onOk, children }: PickerPaneProps) => (
  <>
    {!!title && (
      <View style={styles.header}>
        <Text style={styles.headerText} numberOfLines={1}>
          {title}
        </Text>
      </View>
    )}
    {children}
    <View style={styles.buttons}>
      {onClose && <PaneButton text="取消" kind="cancel" onPress={onClose} />}
      <PaneButton text="确定" kind="confirm" onPress={onOk} />
    </View>
  </>
);

interface PaneButtonProps {
  text: string;
  kind: 'cancel' | 'confirm';
  onPress: () => void;
}

const PaneButton = ({ text, kind, onPress }: PaneButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, styles[kind], pressed && styles.pressed]}
  >
    <Text style={[styles.text, styles[`${kind}Text`]]}>{text}</Text>
  </Pressable>
);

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
