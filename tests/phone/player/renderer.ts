/*
 * Plays the native half of React Native's Fabric renderer with plain objects: nodes are created,
 * cloned and filled with children, and a finished set goes to the screen, which lays it out.
 * Measures and commands look a view up by its tag first, because the node the app holds may be an
 * older clone of what is drawn. Commands and the insets event run from timers, so they take effect
 * after the call that caused them has returned.
 */
import type { Bridge } from './bridge';
import { ROOT, type Screen, WINDOW } from './screen';
import type { Timers } from './timers';
import { isWithin, type Props, type View } from './view';

type Command = (view: View, args: never) => void;

const insets = { top: 24, right: 0, bottom: 0, left: 0 };
/**
 * The tag and the instance are carried over, so to the screen a clone is the same view. New props
 * lie over the old ones: a prop that isn't mentioned keeps its value.
 */
const clone = (view: View, props: Props, children: View[]): View => ({
  ...view,
  props: { ...view.props, ...props },
  children,
});

/** Where views stand, as the app asks for it. */
export function createMeasures(screen: Screen) {
  // A view that isn't drawn now, or has no frame of its own, measures as four zeros.
  function placeOf(view: View): [number, number, number, number] {
    const { at, frame } = screen.now(view) ?? {};
    return at && frame ? [at.x, at.y, frame.width, frame.height] : [0, 0, 0, 0];
  }
  return {
    measure(view: View, tell: (...place: number[]) => void) {
      const [left, top, width, height] = placeOf(view);
      // The first pair is the place in the parent, the last one that on the screen: 10 points into
      // an unscrolled parent at 100 tells x 10 and left 110.
      const { x = 0, y = 0 } = screen.now(view)?.frame ?? {};
      tell(x, y, width, height, left, top);
    },
    measureInWindow: (view: View, tell: (...place: number[]) => void) => tell(...placeOf(view)),
    measureLayout(view: View, other: View, failed: () => void, tell: (...place: number[]) => void) {
      const now = screen.now(view);
      // The other view has to be an ancestor or the view itself; screen places of 300 and 120 then
      // give 180.
      if (!now?.frame || !isWithin(now, other)) return failed();
      const [x, y, width, height] = placeOf(view);
      const [left, top] = placeOf(other);
      tell(x - left, y - top, width, height);
    },
    getBoundingClientRect: placeOf,
    isConnected: (view: View) => !!screen.now(view),
    /** Whether one lies in the other, as the DOM writes it. */
    compareDocumentPosition(view: View, other: View) {
      const [one, two] = [screen.now(view), screen.now(other)];
      if (!one || !two) return 1;
      // These are the DOM's bits: 16 says that the other view is contained in this one, 8 that it
      // contains this one, and 1 above that the two are disconnected.
      return isWithin(two, one) ? 16 : isWithin(one, two) ? 8 : 2;
    },
    getParentNode: (view: View) => screen.now(view)?.parent?.instance,
    linkRootNode: () => ({ tag: ROOT }),
  };
}

/** What React Native's renderer calls to draw. Nothing is painted: the views are only laid out. */
export const createRenderer = (
  bridge: Bridge,
  screen: Screen,
  timers: Timers,
  commands: Record<string, Command>,
) => ({
  createNode(tag: number, name: string, _root: number, props: Props | null, instance: unknown): View {
    const view = { tag, name, props: props ?? {}, instance, children: [], at: { x: 0, y: 0 } };
    if (name === 'RNCSafeAreaProvider') {
      const frame = { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height };
      timers.setTimeout(() => bridge.send(view, 'topInsetsChange', { insets, frame }));
    }
    return view;
  },
  // The list of children is copied because appendChild pushes into it, which would otherwise
  // change the older node too.
  cloneNodeWithNewProps: (view: View, props: Props) => clone(view, props, [...view.children]),
  cloneNodeWithNewChildren: (view: View, children: View[] = []) => clone(view, {}, children),
  cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => clone(view, props, []),
  appendChild(parent: View, child: View) {
    parent.children.push(child);
    return parent;
  },
  createChildSet: (): View[] => [],
  appendChildToSet: (set: View[], child: View) => set.push(child),
  completeRoot: (_root: number, set: View[]) => screen.draw(set),
  registerEventHandler: bridge.onViewEvent,
  dispatchCommand: (target: View, name: string, args: unknown[]) =>
    timers.setTimeout(() => {
      // Looked up when the timer fires: by then the view may be a newer clone, or gone, and then
      // the command is dropped.
      const view = screen.now(target);
      if (view) commands[name]?.(view, args as never);
    }),
  setNativeProps(target: View, props: Props) {
    const view = screen.now(target);
    if (view) screen.change(view, props);
  },
  findShadowNodeByTag_DEPRECATED: (tag: number) => screen.now({ tag }),
  unstable_DefaultEventPriority: 16,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 32,
  unstable_getCurrentEventPriority: () => 16,
});
