import KitToast from '@ant-design/react-native/es/toast';
import { showNativeToast } from 'host/nativeToast';
import { createElement } from 'react';
import { Svg } from './Svg';
import { theme } from './theme';

const DEFAULT_SECONDS = 2;
const tick = createElement(Svg, { type: 'check', size: 36, color: theme.white });
let current: number | undefined;

/** One kit toast at a time: a new one takes the place of the one that shows. */
function replace(show: () => number) {
  Toast.hide();
  current = show();
}

const asText = (message: unknown) => (typeof message === 'string' ? message : JSON.stringify(message));

export const Toast = {
  /** A short message in the phone's own toast. It lies over a loading toast and outlives its end. */
  info(message: unknown) {
    const text = asText(message);
    if (text) showNativeToast(text);
  },
  /** A message after which something happens. */
  _info(text: string, seconds = DEFAULT_SECONDS, onClose?: () => void) {
    replace(() => KitToast.info(text, seconds, onClose, false));
  },
  success(text: string, seconds = DEFAULT_SECONDS) {
    replace(() => KitToast.info({ content: text, icon: tick }, seconds, undefined, false));
  },
  /** Stays until `hide`. */
  loading(text = '加载中', seconds: number | null = 0) {
    replace(() => KitToast.loading(text, seconds ?? 0, undefined, true));
  },
  hide() {
    if (current !== undefined) KitToast.remove(current);
    current = undefined;
  },
};
