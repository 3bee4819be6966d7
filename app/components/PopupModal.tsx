import { IconButton } from 'framework/ui-kit/IconButton';
import { Overlay } from 'framework/ui-kit/Overlay';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLeaveGuard } from './form/useLeaveGuard';

interface PopupModalProps {
  visible: boolean;
  /** Asked for by the mask, the cross, the back button and Escape. The owner hides the sheet. */
  onClose?: () => void;
  /** Gives the sheet a title bar. */
  title?: string;
  /** Puts a cross into the title bar. */
  closeable?: boolean;
  maskClosable?: boolean;
  /** The sheet's name for screen readers, when its content draws the title. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The app's bottom sheet. It is as high as its content, up to most of the screen. */
export function PopupModal({ title, closeable, label, style, onClose, children, ...rest }: PopupModalProps) {
  const { bottom } = useSafeAreaInsets();
  // What is set in it and not confirmed yet.
  useLeaveGuard(() => rest.visible);
  return (
    <Overlay
      {...rest}
      onClose={onClose}
      label={label ?? title}
      style={[styles.sheet, { paddingBottom: bottom }, style]}
    >
      {!!title && (
        <View style={styles.bar}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          {closeable && (
            <IconButton icon="close" label="关闭" size={14} color={theme.gray} onPress={onClose} />
          )}
        </View>
      )}
      {children}
    </Overlay>
  );
}

const styles = createStyles({
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: theme.touch,
    paddingLeft: theme.padding,
    borderBottomWidth: 0.5,
    borderBottomColor: theme.border_color_base,
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.dark },
});
