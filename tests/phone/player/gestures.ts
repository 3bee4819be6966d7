import type { Bridge } from './bridge';
import { type Screen, WINDOW } from './screen';

interface Gesture {
  name: string;
  enabled?: boolean;
  view?: number;
  /** How much farther than the view it reaches. */
  hitSlop?: { right?: number };
}

const [BEGAN, ACTIVE, ENDED] = [2, 4, 5];
/** A thumb takes so long: meanwhile the keyboard goes, and the screen has its new height. */
const SWIPE_MS = 200;

/** The gestures that the native side recognises for the app. One is used: the swipe that closes a screen. */
export function createGestures(bridge: Bridge, screen: Screen) {
  const gestures = new Map<number, Gesture>();
  const change = (tag: number, changes: Partial<Gesture>) => Object.assign(gestures.get(tag) ?? {}, changes);

  return {
    module: {
      createGestureHandler: (name: string, tag: number, settings: object) =>
        gestures.set(tag, { name, ...settings }),
      updateGestureHandler: change,
      attachGestureHandler: (tag: number, view: number) => change(tag, { view }),
      dropGestureHandler: (tag: number) => gestures.delete(tag),
    },
    /** From the left edge of the topmost screen to the right. */
    async swipe() {
      const [handlerTag, gesture] =
        [...gestures].findLast(
          ([, { name, enabled, view }]) =>
            name === 'PanGestureHandler' && enabled && view !== undefined && screen.now({ tag: view }),
        ) ?? [];
      if (!gesture) throw new Error('no screen can be swiped away');
      if (WINDOW.width + (gesture.hitSlop?.right ?? 0) <= 0) return;
      const move = { handlerTag, translationX: 290, translationY: 0, velocityX: 900, velocityY: 0 };
      const tell = (state: number) =>
        bridge.emit('onGestureHandlerStateChange', { ...move, oldState: 0, state });
      tell(BEGAN);
      tell(ACTIVE);
      await new Promise((done) => setTimeout(done, SWIPE_MS));
      tell(ENDED);
    },
  };
}

export type Gestures = ReturnType<typeof createGestures>;
