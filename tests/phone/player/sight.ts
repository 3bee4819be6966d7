/*
 * Searches the drawn views from the root down, leaving out hidden ones with all they hold. A
 * parent comes before its children in the result, so the last match is the one latest in the tree.
 * Reading is stricter than finding: it also needs the finger to hit something at the middle of the
 * view.
 */
import { type Finger, isHidden } from './finger';
import type { Keyboard } from './keyboard';
import { type Screen, WINDOW } from './screen';
import { isField, isText, labelOf, type Point, textOf, type View } from './view';

/** The whole text or label of a view, or what it matches. */
export type Words = string | RegExp;

export const isMeant = (wanted: Words) => (text: string) =>
  wanted instanceof RegExp ? wanted.test(text) : text.trim() === wanted;

/** Finds views as somebody does who looks at the screen: by their words. */
export function createSight(screen: Screen, keyboard: Keyboard, finger: Finger) {
  // Only the left edge counts: a view at x 375 is out, while one below the lower edge is still
  // found and can be scrolled to.
  const isOnScreen = ({ at }: View) => at.x > -1 && at.x < WINDOW.width;
  const wordsOf = (view: View) =>
    [labelOf(view), isText(view) ? textOf(view) : '', isField(view) ? keyboard.textOf(view) : ''].filter(
      Boolean,
    );

  const find = (test: (view: View) => boolean, view = screen.root()): View[] =>
    isHidden(view)
      ? []
      : [
          ...(test(view) && isOnScreen(view) ? [view] : []),
          ...view.children.flatMap((child) => find(test, child)),
        ];

  function middleOf(view: View): Point {
    // The view may stem from an earlier search, so its present place is preferred.
    const { at, frame } = screen.now(view) ?? view;
    return { x: at.x + (frame?.width ?? 0) / 2, y: at.y + (frame?.height ?? 0) / 2 };
  }

  return {
    find,
    named: (wanted: Words) => find((view) => wordsOf(view).some(isMeant(wanted))),
    middleOf,
    /** All that can be read now. */
    read: () =>
      find((view) => isText(view) || isField(view))
        .filter((view) => finger.at(middleOf(view)))
        .map((view) => (isText(view) ? textOf(view) : `[${wordsOf(view).join(': ')}]`))
        .join(' | '),
  };
}

export type Sight = ReturnType<typeof createSight>;
