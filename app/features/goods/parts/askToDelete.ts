import { Modal } from 'framework/ui-kit/Modal';
import { theme } from 'framework/ui-kit/theme';

/** Asks before something that was chosen is taken away. */
export const askToDelete = (kind: '商品' | '套餐', name: string | undefined, onPress: () => void) =>
  Modal.alert(`确认删除该${kind}?`, name, [
    { text: '取消', style: 'cancel' },
    { text: '确认', style: { color: theme.red }, onPress },
  ]);
