import { IconButton } from 'framework/ui-kit/IconButton';
import { Modal } from 'framework/ui-kit/Modal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

export const explain = (message: ReactNode) =>
  Modal.alert('', message, [{ text: '关闭', style: { color: theme.brown } }]);

/** Explains what a row asks for. */
export const Help = ({ text }: { text: string }) => (
  <IconButton
    icon="korlo_info"
    label="说明"
    size={18}
    color={theme.gray}
    onPress={() => explain(<Text style={styles.text}>{text}</Text>)}
  />
);

const styles = createStyles({ text: { fontSize: 14, lineHeight: 22, color: theme.darkgray } });
