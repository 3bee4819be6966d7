import type { Bridge } from './bridge';
import { type Screen, WINDOW } from './screen';
import type { Timers } from './timers';
import { isField, labelOf, type View } from './view';

const HEIGHT = 300;
const NUMBER_PAD = 240;

const heightFor = ({ props }: View) =>
  /num|decimal|phone/.test(props.keyboardType ?? '') ? NUMBER_PAD : HEIGHT;

/** The fields' texts as the native side holds them, the field that has the focus, and the keyboard under it. */
export function createKeyboard(
  bridge: Bridge,
  screen: Screen,
  timers: Timers,
  tell: (fault: string) => void,
) {
  /** `count` numbers the user's keys: a text from the app that knows fewer of them comes too late and is dropped. */
  const fields = new Map<number, { text: string; count: number }>();
  const fieldOf = ({ tag }: Pick<View, 'tag'>) => {
    const field = fields.get(tag) ?? { text: '', count: 0 };
    fields.set(tag, field);
    return field;
  };
  let focused: number | undefined;
  let height = 0;

  function setText(view: View, text: string | null | undefined, count: number) {
    const field = fieldOf(view);
    if (text == null || text === field.text || count < field.count) return;
    // It ends what an input method composes, and may lose the next key.
    if (focused === view.tag) tell(`${labelOf(view)}: "${field.text}" became "${text}" while it was typed`);
    field.text = text;
  }

  /** The app also hears of a keyboard that only gets another height. */
  function show(next: number) {
    if (next === height) return;
    height = next;
    const up = height > 0;
    const endCoordinates = { screenX: 0, screenY: WINDOW.height - height, width: WINDOW.width, height };
    const event = { endCoordinates, duration: bridge.system === 'ios' ? 250 : 0, easing: 'keyboard' };
    if (bridge.system === 'ios') bridge.emit(up ? 'keyboardWillShow' : 'keyboardWillHide', event);
    bridge.emit(up ? 'keyboardDidShow' : 'keyboardDidHide', event);
  }

  function focus(view?: Pick<View, 'tag'>) {
    const left = focused === undefined ? undefined : screen.now({ tag: focused });
    const entered = screen.now(view);
    if (focused !== view?.tag) {
      focused = view?.tag;
      if (left) {
        bridge.send(left, 'topBlur');
        bridge.send(left, 'topEndEditing', { text: fieldOf(left).text });
      }
      if (entered) bridge.send(entered, 'topFocus');
    }
    show(entered ? heightFor(entered) : 0);
  }

  screen.watch((view) => {
    if (!isField(view)) return;
    if (view.props.autoFocus && !fields.has(view.tag)) timers.setTimeout(() => focus(view));
    setText(view, view.props.text, view.props.mostRecentEventCount ?? 0);
  });

  // A field that has gone takes the keyboard with it.
  screen.follow(() => focused !== undefined && !screen.now({ tag: focused }) && focus());

  return {
    focus,
    isFocused: ({ tag }: View) => focused === tag && height > 0,
    textOf: (view: View) => fieldOf(view).text,
    isUp: () => height > 0,
    /** Where the screen ends, or the keyboard begins. */
    top: () => WINDOW.height - height,
    /** Takes the keyboard away and leaves the focus, as Android's back button does. */
    hide: () => show(0),
    /** A key, and what the field then holds. */
    press(view: View, key: string, text: string) {
      const field = fieldOf(view);
      field.text = text;
      field.count += 1;
      bridge.send(view, 'topKeyPress', { key });
      bridge.send(view, 'topChange', { text, eventCount: field.count });
    },
    commands: {
      focus,
      blur(view: View) {
        if (focused === view.tag) focus();
        // Android takes the keyboard away whichever field has it.
        else if (bridge.system === 'android') show(0);
      },
      setTextAndSelection: (view: View, [count, text]: [number, string | null]) => setText(view, text, count),
    },
  };
}

export type Keyboard = ReturnType<typeof createKeyboard>;
