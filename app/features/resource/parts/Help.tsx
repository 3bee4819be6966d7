import { IconButton } from 'framework/ui-kit/IconButton';
import { Modal } from 'framework/ui-kit/Modal';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';

export const explain = (text: ReactNode) =>
  Modal.alert('', text, [{ text: '关闭', style: { color: theme.brown } }]);

/** Explains a row of a form. */
export const Help = ({ text }: { text: ReactNode }) => (
  <IconButton icon="korlo_info" label="说明" size={18} color={theme.gray} onPress={() => explain(text)} />
);
