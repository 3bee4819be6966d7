import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { PopupModal } from '../PopupModal';

interface PickerSheetProps {
  visible: boolean;
  title?: string;
  onClose?: () => void;
  onOk: () => void;
  children: ReactNode;
}

/** The frame of every picker: a title, the wheels, "取消" and "确定". Its owner hides it. */
export function PickerSheet({ visible, title, onClose, onOk, children }: PickerSheetProps) {
  const button = (text: string, onPress: (() => void) | undefined, kind: 'cancel' | 'confirm') => (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles[kind], pressed && styles.pressed]}
    >
      <Text style={styles[`${kind}Text`]}>{text}</Text>
    </Pressable>
  );
  return (
    <PopupModal visible={visible} onClose={onClose} label={title} style={styles.sheet}>
      {!!title && (
        <View style={styles.header}>
          <Text style={styles.headerText} numberOfLines={1}>
            {title}
          </Text>
        </View>
      )}
      {children}
      <View style={styles.buttons}>
        {button('取消', onClose, 'cancel')}
        {button('确定', onOk, 'confirm')}
      </View>
    </PopupModal>
  );
}

const half = { flex: 1, alignItems: 'center', justifyContent: 'center' } as const;

const styles = createStyles({
  sheet: { backgroundColor: theme.white, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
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
  cancel: { ...half, backgroundColor: theme.white },
  cancelText: { fontSize: 16, color: theme.color_text_secondary },
  confirm: { ...half, backgroundColor: theme.brand_primary },
  confirmText: { fontSize: 16, color: theme.white },
  pressed: { opacity: 0.75 },
});
