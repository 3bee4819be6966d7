/*
 * Shows one child at a time in a row that `usePager` moves sideways. Without `names` the pages
 * loop: a timer turns them, and copies at both ends let the row run on past the edge. With `names`
 * they turn by swipe or by a press on a tab. Timer, gesture and tabs all go through the pager,
 * whose `index` then decides the marked dot, the page open to screen readers and the start of the
 * next wait.
 */
import { Children, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import {
  Animated,
  Keyboard,
  PanResponder,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { dropClick } from './dropClick';
import { ownSwipe } from './ownSwipe';
import { createStyles } from './styles';
import { theme } from './theme';
import { usePager } from './usePager';
import { useReducedMotion } from './useReducedMotion';

interface CarouselProps {
  /** One page each. */
  children: ReactNode;
  /** Milliseconds that a page stays. */
  autoplayInterval?: number;
  /**
   * Counts only for looping pages, and only when there are at least two.
   */
  dots?: boolean;
  /** The pages' names. Pages with names end, turn only by hand, and have dots to press above them. */
  names?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** Pages that turn by themselves, without end, and by a swipe. */
export function Carousel({ children, autoplayInterval = 3000, dots = true, names, style }: CarouselProps) {
  // `toArray` leaves out null and booleans, so a child that is switched off makes no blank page.
  const pages = Children.toArray(children);
  const count = pages.length;
  // Zero until the first layout. Until then no timer runs and only the first page is drawn.
  const [width, setWidth] = useState(0);
  const [held, setHeld] = useState(false);
  const still = useReducedMotion();
  const loop = !names;
  const pager = usePager({ count, width, loop });
  // The gesture below is made once and would keep the pager of the first render; through this ref
  // it reaches the current one.
  const latest = useRef(pager);
  latest.current = pager;

  useEffect(() => {
    if (!loop || count < 2 || !width || held || still) return;
    // One timeout for each page, not an interval: a change of `index` starts the effect anew, so a
    // page reached by a swipe also gets its full time.
    const timer = setTimeout(() => latest.current.show(pager.index + 1), autoplayInterval);
    return () => clearTimeout(timer);
  }, [loop, count, width, held, still, pager.index, autoplayInterval]);

  // A field that has gone with its page would leave the keyboard over the next one.
  useEffect(() => {
    // Dismissing works on the whole app, so on looping pages each automatic turn would close a
    // keyboard in use elsewhere.
    if (!loop) Keyboard.dismiss();
  }, [loop, pager.index]);

  const gesture = useMemo(() => {
    const release = (speed: number) => {
      dropClick();
      // The pager chooses the page to rest on from the speed, and is told to show it even if it is
      // the old one, as the row may stand between two pages.
      latest.current.show(latest.current.target(speed));
      setHeld(false);
    };
    return PanResponder.create({
      // Capturing takes the touch from buttons within a page, but only once it is clearly
      // sideways. A move of 8 across and 10 down stays with the scrolling list around it.
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant() {
        // Stops the timer, which would otherwise turn the page under the finger.
        setHeld(true);
        latest.current.hold();
      },
      onPanResponderMove: (_event, { dx }) => latest.current.drag(dx),
      onPanResponderRelease: (_event, { vx }) => release(vx),
      // A gesture that is taken away ends like one released at rest. Without this `held` would
      // stay true and the pages would no longer turn by themselves.
      onPanResponderTerminate: () => release(0),
      onPanResponderTerminationRequest: () => false,
    });
  }, []);

  // Must stay below the hooks, since their number may not change when the pages arrive later.
  if (!count) return null;
  const many = count > 1;
  const copies = many && loop ? 1 : 0;
  // Three looping pages become 3, 1, 2, 3, 1. The margin of `afterCopy` pushes the leading copy
  // out of sight, so page 1 is what shows at offset 0.
  const all = copies ? [pages[count - 1], ...pages, pages[0]] : pages;
  // The first page shows at once: the others are drawn after it.
  const row = width ? all : all.map((page, place) => place === copies && page);
  return (
    <View
      ref={ownSwipe}
      style={[styles.window, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...(many && gesture.panHandlers)}
    >
      {names && (
        <View style={styles.tabs} accessibilityRole="tablist">
          {names.map((name, place) => (
            <Pressable
              key={name}
              accessibilityRole="tab"
              accessibilityLabel={name}
              aria-selected={place === pager.index}
              onPress={() => pager.show(place)}
              style={[styles.tab, place === 0 && styles.firstTab, place === count - 1 && styles.lastTab]}
            >
              <View style={[styles.bigDot, place === pager.index && styles.chosen]} />
            </Pressable>
          ))}
        </View>
      )}
      <Animated.View
        style={[styles.row, !!copies && styles.afterCopy, { transform: [{ translateX: pager.x }] }]}
      >
        {row.map((page, place) => {
          // With looping pages, index 0 is place 1. Without this a screen reader would read the
          // neighbours and the copies as well.
          const hidden = many && place !== pager.index + copies;
          // Keyed by place, as a page and its copy share their own key. The places are the same
          // before and after the layout, so the first page keeps its state when the others join
          // it.
          return (
            <View key={place} style={styles.page} aria-hidden={hidden}>
              {page}
            </View>
          );
        })}
      </Animated.View>
      {many && loop && dots && (
        <View style={styles.dots}>
          {pages.map((_page, place) => (
            <View key={place} style={[styles.dot, place === pager.index && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `pan-y` leaves vertical scrolling to the browser and sideways moves to the gesture. Pages must
 * not shrink, or they would all squeeze into one width.
 */
const styles = createStyles({
  window: { overflow: 'hidden', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  row: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, width: '100%' },
  afterCopy: { marginLeft: '-100%' },
  page: { width: '100%', flexShrink: 0 },
  tabs: { flexDirection: 'row', justifyContent: 'center' },
  tab: {
    width: theme.touch,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
  },
  // Two dots stand close together, though a finger has room on each.
  firstTab: { alignItems: 'flex-end' },
  lastTab: { alignItems: 'flex-start' },
  bigDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.border_color_base },
  chosen: { backgroundColor: theme.brand_primary },
  dots: {
    position: 'absolute',
    bottom: 10,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.border_color_base },
  current: { width: 16, backgroundColor: theme.brand_primary },
});
