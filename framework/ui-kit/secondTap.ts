import { theme } from './theme';

export interface Tap {
  target: Pick<Element, 'isConnected' | 'getBoundingClientRect' | 'contains'>;
  x: number;
  y: number;
  /** When the finger was there, however late the app hears of it. */
  at: number;
}

/** So soon after a tap the next one at its place belongs to it. */
const DOUBLE_TAP_MS = 400;
const REACH = theme.touch / 2;

let first: Tap | undefined;

const isUnder = ({ x, y }: Tap, target: Tap['target']) => {
  const { left, right, top, bottom } = target.getBoundingClientRect();
  return x >= left && x <= right && y >= top && y <= bottom;
};

/**
 * What the first tap hit has gone from there, or what the second one hits lies over it. A phone tells of the icon or the
 * text that was hit, and not of the button around it: a second tap a little beside the first finds another one.
 */
function hasChanged(first: Tap, { target }: Tap) {
  const before = first.target;
  const isSame =
    before.isConnected && (before.contains(target as Element) || target.contains(before as Element));
  return !isSame && (!isUnder(first, before) || isUnder(first, target));
}

/**
 * Whether a tap is the second one of a double tap, and meant for what has gone from there, moved or been covered since:
 * the next photo isn't deleted with the first. The app's root asks for every tap, and drops such a one.
 */
export const isStray = (tap: Tap) =>
  !!first &&
  tap.at - first.at < DOUBLE_TAP_MS &&
  Math.hypot(tap.x - first.x, tap.y - first.y) < REACH &&
  hasChanged(first, tap);

export function remember(tap: Tap) {
  first = tap;
}
