/*
 * Moves the content of scroll views and sends the app the matching scroll events. Drags, commands
 * of the app, a changed contentOffset and resized content all go through one function, which
 * limits the offset, stores it in the screen and tells of it if it differs. What a layout sets off
 * waits for a timer, so that the layout is complete before anything moves.
 */
import type { Bridge } from './bridge';
import type { Keyboard } from './keyboard';
import type { Screen } from './screen';
import type { Timers } from './timers';
import { isScroll, type Point, type View } from './view';

/**
 * Content shorter than its view gives a negative limit, which counts as 0. With a limit of 300,
 * 450 becomes 300, -20 becomes 0 and Infinity becomes 300.
 */
const between = (offset: number, limit: number) => Math.min(Math.max(offset, 0), Math.max(limit, 0));

/** An iPhone's list holds what refreshes it before its content. */
const contentOf = ({ children }: View) => children.findLast(({ frame }) => frame)?.frame;

/** What scrolls: by a finger, by the app, and by itself when its content shrinks. */
export function createScrolling(bridge: Bridge, screen: Screen, keyboard: Keyboard, timers: Timers) {
  const starts = new Map<number, string>();

  function tell(view: View, event: string) {
    const content = contentOf(view);
    bridge.send(view, event, {
      contentOffset: screen.offsetOf(view),
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      contentSize: { width: content?.width, height: content?.height },
      layoutMeasurement: { width: view.frame?.width, height: view.frame?.height },
      zoomScale: 1,
    });
  }

  /** As far as the content reaches. */
  function scrollTo(target: Pick<View, 'tag'>, { x = 0, y = 0 }: Partial<Point>) {
    const view = screen.now(target);
    const content = view && contentOf(view);
    if (!view?.frame || !content) return;
    const isAbove = bridge.system === 'ios' && view.props.automaticallyAdjustKeyboardInsets;
    // What the keyboard covers lengthens the way to scroll: a view at 100 with a height of 600
    // ends at 700, so a keyboard from 440 on adds 260.
    const hidden = isAbove ? Math.max(view.at.y + view.frame.height - keyboard.top(), 0) : 0;
    const next = {
      x: between(x, content.width - view.frame.width),
      y: between(y, content.height + hidden - view.frame.height),
    };
    const old = screen.offsetOf(view);
    if (next.x === old.x && next.y === old.y) return;
    screen.setOffset(view, next);
    tell(view, 'topScroll');
  }

  screen.watch((view, isMoved) => {
    const { parent } = view;
    // Asking for the present offset again cuts it to the new range if the content has shrunk, and
    // does nothing otherwise.
    if (isMoved && parent && isScroll(parent))
      timers.setTimeout(() => scrollTo(parent, screen.offsetOf(parent)));
    // Each offset that differs from the last scrolls, also under the finger.
    const { contentOffset } = view.props;
    const start = JSON.stringify(contentOffset);
    if (!isScroll(view) || !contentOffset || starts.get(view.tag) === start) return;
    // Remembered as text per tag, so that another layout with the same offset doesn't undo what
    // was scrolled since.
    starts.set(view.tag, start);
    timers.setTimeout(() => scrollTo(view, contentOffset));
  });

  return {
    /** A finger moves the content in steps, each from where it stands by then. */
    async drag(view: View, distance: Point, steps = 1) {
      tell(view, 'topScrollBeginDrag');
      for (let step = 0; step < steps; step += 1) {
        const { x, y } = screen.offsetOf(view);
        scrollTo(view, { x: x + distance.x / steps, y: y + distance.y / steps });
        // A single step never waits, so the whole drag is done when the call returns. The user's
        // reveal relies on this: it measures right afterwards without awaiting.
        if (steps > 1) await new Promise((done) => timers.setTimeout(done, 16));
      }
      for (const event of ['topScrollEndDrag', 'topMomentumScrollEnd']) tell(view, event);
    },
    commands: {
      scrollTo: (view: View, [x, y]: [number, number]) => scrollTo(view, { x, y }),
      scrollToEnd: (view: View) => scrollTo(view, { y: Infinity }),
    },
  };
}

export type Scrolling = ReturnType<typeof createScrolling>;
