import KitToast from '@ant-design/react-native/es/toast';
import { showNativeToast } from 'host/nativeToast';
import { createElement } from 'react';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Svg } from './Svg';
import { createStyles } from './styles';
import { theme } from './theme';

/** Looks like the phone's own toast. */
const look = createStyles({
  innerContainer: { maxWidth: '80%' },
  innerWrap: { backgroundColor: 'rgba(30, 30, 30, 0.88)' },
  iconToast: { gap: 8, padding: 16, borderRadius: 8 },
  textToast: { paddingVertical: 10, paddingHorizontal: 16, borderRadius: 8 },
  content: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.white },
});
KitToast.config({ styles: look });

/** A message lies over the page's header: what the user is busy with stays in sight. */
const atTop = {
  position: 'top',
  styles: {
    ...look,
    container: { marginTop: (initialWindowMetrics?.insets.top ?? 0) + 8 },
    iconToast: { ...look.textToast, flexDirection: 'row', gap: 8 },
  },
} as const;

const DEFAULT_SECONDS = 2;
const tick = createElement(Svg, { type: 'check', size: 18, color: theme.white });

/** What the kit shows: one message, or else the spinner that is wanted. */
let message: number | undefined;
let spinner: number | undefined;
let wanted: string | undefined;

function remove(key: number | undefined) {
  if (key !== undefined) KitToast.remove(key);
}

function drawSpinner() {
  remove(spinner);
  const free = wanted !== undefined && message === undefined;
  spinner = free ? KitToast.loading(wanted as string, 0, undefined, false) : undefined;
}

/** A message is never cut short by a spinner, and what is to follow it always happens. */
function showMessage(show: () => number, seconds: number, onClose?: () => void) {
  remove(message);
  const mine = show();
  message = mine;
  drawSpinner();
  setTimeout(() => {
    if (message === mine) {
      remove(mine);
      message = undefined;
      drawSpinner();
    }
    onClose?.();
  }, seconds * 1000);
}

const asText = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));

export const Toast = {
  /** A short message in the phone's own toast. It lies over a loading toast and outlives its end. */
  info(value: unknown) {
    const text = asText(value);
    if (text) showNativeToast(text);
  },
  /** A message after which something happens. */
  _info(text: string, seconds = DEFAULT_SECONDS, onClose?: () => void) {
    showMessage(() => KitToast.info({ ...atTop, content: text }, 0, undefined, false), seconds, onClose);
  },
  success(text: string, seconds = DEFAULT_SECONDS) {
    showMessage(() => KitToast.info({ ...atTop, content: text, icon: tick }, 0, undefined, false), seconds);
  },
  /** Stays until `hide`. The page below can be used and left. */
  loading(text = '加载中') {
    wanted = text;
    drawSpinner();
  },
  /** Ends the loading toast. */
  hide() {
    wanted = undefined;
    drawSpinner();
  },
};
