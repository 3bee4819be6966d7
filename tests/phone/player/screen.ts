import type { Bridge } from './bridge';
import { createLayout } from './layout';
import type { Timers } from './timers';
import { isScroll, type Point, type Props, type View } from './view';

export const ROOT = 11;
export const WINDOW = { width: 375, height: 740, scale: 2, fontScale: 1 };
const NOWHERE: Point = { x: 0, y: 0 };

/** How a style moves what it draws. A scale has no bearing on what is tapped in its middle. */
function shiftOf({ transform }: Props) {
  const shift = { ...NOWHERE };
  for (const { translateX, translateY } of Array.isArray(transform) ? transform : []) {
    if (typeof translateX === 'number') shift.x += translateX;
    if (typeof translateY === 'number') shift.y += translateY;
  }
  return shift;
}

/** The views that are drawn now, and where each of them stands. */
export async function createScreen(bridge: Bridge, timers: Timers) {
  const layOut = await createLayout(WINDOW.scale);
  const views = new Map<number, View>();
  /** How far each view is scrolled. */
  const offsets = new Map<number, Point>();
  const frames = new Map<number, string>();
  const watchers: ((view: View, isMoved: boolean) => void)[] = [];
  const followers: (() => void)[] = [];
  let drawn: View[] = [];
  let isStale = true;

  function place(view: View, parent?: View) {
    const shift = shiftOf(view.props);
    const offset = parent && isScroll(parent) ? offsetOf(parent) : NOWHERE;
    view.parent = parent;
    view.at = {
      x: (parent?.at.x ?? 0) + (view.frame?.x ?? 0) + shift.x - offset.x,
      y: (parent?.at.y ?? 0) + (view.frame?.y ?? 0) + shift.y - offset.y,
    };
    views.set(view.tag, view);
    if (!view.frame) return;
    const frame = JSON.stringify(view.frame);
    const isMoved = frames.get(view.tag) !== frame;
    frames.set(view.tag, frame);
    if (isMoved && view.props.onLayout)
      timers.setTimeout(() => bridge.send(view, 'topLayout', { layout: view.frame }));
    for (const watch of watchers) watch(view, isMoved);
    for (const child of view.children) place(child, view);
  }

  function update() {
    if (!isStale) return;
    isStale = false;
    const props = { width: WINDOW.width, height: WINDOW.height };
    const root: View = { tag: ROOT, name: 'Root', props, children: drawn, instance: null, at: NOWHERE };
    layOut(root);
    views.clear();
    place(root);
    for (const follow of followers) follow();
  }

  const offsetOf = ({ tag }: Pick<View, 'tag'>) => offsets.get(tag) ?? NOWHERE;

  return {
    root() {
      update();
      return views.get(ROOT) as View;
    },
    /** The view as it is drawn now, if it still is. */
    now(view?: Pick<View, 'tag'>) {
      update();
      return view && views.get(view.tag);
    },
    draw(next: View[]) {
      drawn = next;
      isStale = true;
      timers.setTimeout(update);
    },
    change(view: View, props: Props) {
      Object.assign(view.props, props);
      isStale = true;
    },
    offsetOf,
    setOffset({ tag }: View, offset: Point) {
      offsets.set(tag, offset);
      isStale = true;
    },
    /** Hears of every view after each layout, and whether it has got another place or size in its parent. */
    watch: (watcher: (view: View, isMoved: boolean) => void) => watchers.push(watcher),
    /** Hears when a layout is complete. */
    follow: (follower: () => void) => followers.push(follower),
  };
}

export type Screen = Awaited<ReturnType<typeof createScreen>>;
