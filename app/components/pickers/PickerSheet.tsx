import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { PopupModal } from '../PopupModal';
import { popupPickerStyles as styles } from './popupPickerStyles';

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
