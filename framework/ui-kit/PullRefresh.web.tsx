/*
 * Draws the content in a frame and slides it down as the user pulls, with a spinner and a text in
 * the space above. The listeners are attached to the DOM element once and keep the pull in their
 * own variables, which they report to the component's state for drawing. Touch and wheel share the
 * same distance and the same end, where a pull that went far enough calls the refresh handler and
 * the content slides back.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { PullRefreshProps } from './PullRefresh';
import { pullText } from './pullText';
import { theme } from './theme';

/** How far the content gives way before letting go refreshes it, and where it waits meanwhile. */
const ENOUGH = 56;
const FURTHEST = 96;
const WAITING = 48;
/** Turns of the wheel that are closer than this are one pull. */
const WHEEL_PAUSE = 400;

/** Pull to refresh for pages in a browser: by touch, or by turning the wheel up at the top. */
export function PullRefresh({ refreshing, onRefresh, style, children }: PullRefreshProps) {
  const content = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // The listeners live as long as the component, so they read the newest handler from here. It is
  // empty during a refresh, so another pull then starts nothing.
  const refresh = useRef(onRefresh);
  refresh.current = refreshing ? undefined : onRefresh;

  useEffect(() => {
    const element = content.current as unknown as HTMLElement;
    return followPull(element, setPulled, () => refresh.current?.());
  }, []);

  // Let go at 60 while a refresh runs, the content settles at 48; without one it returns to 0.
  const offset = Math.max(pulled, refreshing ? WAITING : 0);
  return (
    <View style={[styles.frame, style]}>
      {offset > 0 && (
        <View style={[styles.mark, { height: offset, opacity: Math.min(offset / WAITING, 1) }]}>
          <ActivityIndicator color={theme.brand_primary} animating={refreshing} hidesWhenStopped={false} />
          <Text style={styles.text}>{pullText(refreshing, pulled >= ENOUGH)}</Text>
        </View>
      )}
      <View
        ref={content}
        style={[
          styles.content,
          offset > 0 && { transform: [{ translateY: offset }] },
          !pulled && styles.settling,
        ]}
      >
        {children}
      </View>
    </View>
  );
}

/** Reports how far `element`, whose first child scrolls, is pulled down beyond its top. */
function followPull(element: HTMLElement, report: (pulled: number) => void, refresh: () => void) {
  // A missing child counts as being at the top, and so does a negative position, which some
  // browsers give while they bounce.
  const atTop = () => (element.firstElementChild?.scrollTop ?? 0) <= 0;
  let pulled = 0;
  const pull = (distance: number) => {
    pulled = Math.min(Math.max(distance, 0), FURTHEST);
    report(pulled);
  };
  // Also runs after a plain tap or scroll, where nothing is pulled and nothing happens.
  const letGo = () => {
    if (pulled >= ENOUGH) refresh();
    if (pulled) pull(0);
  };

  let from: Touch | undefined;
  const onTouchStart = ({ touches }: TouchEvent) => {
    from = touches.length === 1 && atTop() ? touches[0] : undefined;
  };
  const onTouchMove = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (!from || !touch) return;
    const down = touch.clientY - from.clientY;
    // Asked only while nothing is pulled: a move up or mostly sideways gives the touch back to the
    // browser until the next one starts.
    const begins = !pulled && (down <= 0 || Math.abs(touch.clientX - from.clientX) > down);
    if (begins) from = undefined;
    else {
      if (event.cancelable) event.preventDefault();
      // The content follows at half the finger's speed: 112 down reaches the 56 that refreshes,
      // and beyond 192 it stays at 96.
      pull(down / 2);
    }
  };

  let turned = false;
  let pause: ReturnType<typeof setTimeout> | undefined;
  let armed = false;
  const onWheel = ({ deltaY }: WheelEvent) => {
    // A wheel that was turned to reach the top does not refresh by its last turns.
    if (!turned) armed = atTop();
    turned = true;
    // Turning up gives a negative delta, so -100 adds 50 to the pull.
    if (armed && deltaY < 0) pull(pulled - deltaY / 2);
    clearTimeout(pause);
    pause = setTimeout(
      () => {
        turned = false;
        letGo();
      },
      pulled >= ENOUGH ? 0 : WHEEL_PAUSE,
    );
    if (pulled >= ENOUGH) armed = false;
  };

  element.addEventListener('touchstart', onTouchStart, { passive: true });
  // Not passive, as the browser would otherwise ignore `preventDefault` and scroll along with the
  // pull.
  element.addEventListener('touchmove', onTouchMove, { passive: false });
  element.addEventListener('touchend', letGo);
  element.addEventListener('touchcancel', letGo);
  element.addEventListener('wheel', onWheel, { passive: true });
  return () => {
    // A pending wheel pause would otherwise report to a component that is gone.
    clearTimeout(pause);
    element.removeEventListener('touchstart', onTouchStart);
    element.removeEventListener('touchmove', onTouchMove);
    element.removeEventListener('touchend', letGo);
    element.removeEventListener('touchcancel', letGo);
    element.removeEventListener('wheel', onWheel);
  };
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, flexBasis: 0, overflow: 'hidden' },
  content: { flex: 1 },
  settling: { transitionProperty: 'transform', transitionDuration: '200ms' } as object,
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 12, lineHeight: 16, color: theme.gray },
});
