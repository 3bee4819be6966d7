import type { Bridge } from './bridge';
import type { Keyboard } from './keyboard';
import type { Screen } from './screen';
import { isField, isScroll, isWithin, type Point, type View } from './view';

const HOLD = 60;

export const isHidden = ({ name, props }: View) =>
  props.display === 'none' || (/^RNS(Modal)?Screen$/.test(name) && props.activityState === 0);

/** A finger on the glass. */
export function createFinger(bridge: Bridge, screen: Screen, keyboard: Keyboard) {
  /** Whom the app has given the touch to. */
  let taker: View | undefined;

  /** Looking for whom a touch concerns, the app's side of Android knows `pointerEvents` of plain views only. */
  const knowsPointer = ({ name }: View) => bridge.system === 'ios' || /^(RCTView|RNSVG|Root)/.test(name);

  /** The view that is touched there: as the app is told, or as the native side sees it. */
  function at(point: Point, side: 'app' | 'native' = 'app', view = screen.root()): View | undefined {
    const { x, y } = point;
    const { at: place, frame, props } = view;
    if (!frame || isHidden(view)) return undefined;
    const events = side === 'native' || knowsPointer(view) ? props.pointerEvents : undefined;
    if (events === 'none') return undefined;
    const isInside = x >= place.x && y >= place.y && x < place.x + frame.width && y < place.y + frame.height;
    if (!isInside && (isScroll(view) || props.overflow === 'hidden' || !view.parent)) return undefined;
    if (events !== 'box-only') {
      const zIndex = (child: View) => child.props.zIndex ?? 0;
      const fromAbove = view.children.toReversed().sort((a, b) => zIndex(b) - zIndex(a));
      for (const child of fromAbove) {
        const found = at(point, side, child);
        if (found) return found;
      }
    }
    return isInside && events !== 'box-none' && view.instance ? view : undefined;
  }

  return {
    at,
    /** The app names the view that handles the touch. */
    setIsJSResponder(view: View, isResponder: boolean) {
      if (isResponder) taker = view;
    },
    /** `time` is when the finger comes down, however late the app hears of it. False when it only took the keyboard away. */
    async tap(point: Point, time = performance.now()) {
      const { x, y } = point;
      const target = at(point);
      if (!target) return false;
      const place = { pageX: x, pageY: y, locationX: x - target.at.x, locationY: y - target.at.y };
      const touch = { identifier: 0, target: target.tag, ...place };
      const tell = (event: string, isDown: boolean) => {
        const now = { ...touch, timestamp: isDown ? time : time + HOLD };
        const touches = isDown ? [now] : [];
        bridge.send(target, event, { ...now, touches, targetTouches: touches, changedTouches: [now] });
      };
      taker = undefined;
      tell('topTouchStart', true);
      await new Promise((done) => setTimeout(done, HOLD));
      const field = at(point, 'native');
      tell('topTouchEnd', false);
      // The field has the focus before the app's own answer arrives.
      if (field && isField(field) && field.props.editable !== false) keyboard.focus(field);
      await new Promise((done) => setTimeout(done, HOLD));
      return !taker || !isScroll(taker) || !isWithin(target, taker);
    },
  };
}

export type Finger = ReturnType<typeof createFinger>;
