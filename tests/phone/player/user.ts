import type { Animations } from './animations';
import type { Bridge } from './bridge';
import type { Finger } from './finger';
import type { Gestures } from './gestures';
import type { Keyboard } from './keyboard';
import type { Screen } from './screen';
import type { Scrolling } from './scrolling';
import { isMeant, type Sight, type Words } from './sight';
import { isField, isScroll, isWithin, labelOf, type View } from './view';

interface Parts {
  bridge: Bridge;
  screen: Screen;
  keyboard: Keyboard;
  scrolling: Scrolling;
  animations: Animations;
  gestures: Gestures;
  finger: Finger;
  sight: Sight;
  /** What the short messages said. */
  messages: string[];
}

/** Far more than anything takes on a machine that has nothing else to do. */
const PATIENCE = 15_000;
/** So soon after a tap one at the same place is no second tap of its own. */
const DOUBLE_TAP = 400;
const sleep = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** Somebody in a hurry, who taps whatever is in sight as soon as it can be reached, with the keyboard still up. */
export function createUser(parts: Parts) {
  const { bridge, screen, keyboard, scrolling, animations, gestures, finger, sight, messages } = parts;
  const { find, named, middleOf } = sight;

  /** Says what is in sight, and points at the journey's own line. */
  function failure(problem: string) {
    const error = new Error(`${problem}. In sight: ${sight.read()}`);
    error.stack = error.stack?.replace(/\n.*[\\/]player[\\/].*/g, '');
    return error;
  }

  /** Nobody taps what is still on its way. */
  async function until<T>(look: () => T | undefined, problem: string): Promise<T> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await sleep(30)) {
      const found = animations.isRunning() ? undefined : look();
      if (found) return found;
    }
    throw failure(problem);
  }

  /** Scrolls until the view stands in the middle of all that scrolls it, above the keyboard. */
  function reveal(view: View) {
    for (let outer = view.parent; outer; outer = outer.parent) {
      const { at, frame } = screen.now(outer) ?? outer;
      if (!isScroll(outer) || !frame) continue;
      const { x, y } = middleOf(view);
      const bottom = Math.min(at.y + frame.height, keyboard.top());
      if (y > at.y + 10 && y < bottom - 10 && x > at.x && x < at.x + frame.width) continue;
      scrolling.drag(outer, { x: x - at.x - frame.width / 2, y: y - (at.y + bottom) / 2 });
    }
  }

  function canReach(view: View) {
    reveal(view);
    const middle = middleOf(view);
    const target = middle.y < keyboard.top() ? finger.at(middle) : undefined;
    const row = isField(view) && view.parent ? view.parent : view;
    return !!target && (isWithin(target, row) || isWithin(view, target));
  }

  let last = { x: 0, y: 0, at: 0 };
  async function tapOn(view: View, name: Words) {
    const before = middleOf(view);
    const isNear = Math.hypot(before.x - last.x, before.y - last.y) < 44;
    if (isNear) await sleep(last.at + DOUBLE_TAP - Date.now());
    // The keyboard may have gone meanwhile, and all moved down.
    const { x, y } = middleOf(view);
    last = { x, y, at: Date.now() };
    if (!(await finger.tap({ x, y }))) throw failure(`The tap on "${name}" only takes the keyboard away`);
  }

  const wheelOf = ({ parent }: View): View | undefined =>
    parent?.props.snapToInterval ? parent : parent && wheelOf(parent);

  return {
    see: (wanted: Words) => until(() => named(wanted).at(-1), `"${wanted}" is not to be seen`),
    /** A short message, since the last one that was asked for; it may be gone from the screen. */
    told: (wanted: Words) =>
      until(() => {
        const place = messages.findIndex(isMeant(wanted));
        return place < 0 ? undefined : messages.splice(0, place + 1);
      }, `No message says "${wanted}"`),
    async tap(wanted: Words) {
      await tapOn(await until(() => named(wanted).findLast(canReach), `"${wanted}" can't be tapped`), wanted);
    },
    /** Two taps at one place, as exactly as a thumb hits it, whatever the first one does. */
    async tapTwice(wanted: Words) {
      const { x, y } = middleOf(
        await until(() => named(wanted).find(canReach), `"${wanted}" can't be tapped`),
      );
      const now = performance.now();
      await finger.tap({ x, y: y + 13 }, now);
      await finger.tap({ x, y }, now + 150);
    },
    /** Key by key, in place of what stood there. */
    async type(name: Words, text: string) {
      const isNamed = isMeant(name);
      const field = await until(
        () => find((view) => isField(view) && isNamed(labelOf(view))).findLast(canReach),
        `No field "${name}" can be tapped`,
      );
      if (!keyboard.isFocused(field)) await tapOn(field, name);
      if (!keyboard.isFocused(field)) throw failure(`"${name}" doesn't keep the keyboard`);
      if (keyboard.textOf(field)) keyboard.press(field, 'Backspace', '');
      for (const sign of text) {
        keyboard.press(field, sign, keyboard.textOf(field) + sign);
        await sleep(10);
      }
      if (keyboard.textOf(field) !== text)
        throw failure(`"${name}" holds "${keyboard.textOf(field)}" after "${text}" was typed`);
    },
    /** Turns a wheel by hand until the text stands in its middle. */
    async turn(text: string) {
      const isAbove = (wheel?: View) => !!wheel && middleOf(wheel).y < keyboard.top();
      const label = await until(
        () => named(text).findLast((view) => isAbove(wheelOf(view))),
        `No wheel above the keyboard shows "${text}"`,
      );
      const wheel = wheelOf(label) as View;
      const distance = () => middleOf(label).y - middleOf(wheel).y;
      await scrolling.drag(wheel, { x: 0, y: distance() }, 10);
      if (Math.abs(distance()) > 1) throw failure(`The wheel turns ${distance()} points past "${text}"`);
    },
    /** By an Android phone's button, whose first press takes the keyboard away, or an iPhone's swipe. */
    async goBack() {
      if (bridge.system === 'ios') return gestures.swipe();
      if (keyboard.isUp()) keyboard.hide();
      bridge.emit('hardwareBackPress');
    },
  };
}
