import { Children, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';
import { usePager } from './usePager';
import { useReducedMotion } from './useReducedMotion';

interface CarouselProps {
  /** One page each. */
  children: ReactNode;
  /** Milliseconds that a page stays. */
  autoplayInterval?: number;
  dots?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pages that turn by themselves, without end, and by a swipe. */
export function Carousel({ children, autoplayInterval = 3000, dots = true, style }: CarouselProps) {
  const pages = Children.toArray(children);
  const count = pages.length;
  const [width, setWidth] = useState(0);
  const [held, setHeld] = useState(false);
  const still = useReducedMotion();
  const pager = usePager({ count, width, loop: true });
  const latest = useRef(pager);
  latest.current = pager;

  useEffect(() => {
    if (count < 2 || !width || held || still) return;
    const timer = setTimeout(() => latest.current.show(pager.index + 1), autoplayInterval);
    return () => clearTimeout(timer);
  }, [count, width, held, still, pager.index, autoplayInterval]);

  const gesture = useMemo(() => {
    const release = (speed: number) => {
      latest.current.show(latest.current.target(speed));
      setHeld(false);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > 6 && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant() {
        setHeld(true);
        latest.current.hold();
      },
      onPanResponderMove: (_event, { dx }) => latest.current.drag(dx),
      onPanResponderRelease: (_event, { vx }) => release(vx),
      onPanResponderTerminate: () => release(0),
      onPanResponderTerminationRequest: () => false,
    });
  }, []);

  if (!count) return null;
  const many = count > 1;
  const row = many ? [pages[count - 1], ...pages, pages[0]] : pages;
  return (
    <View
      style={[styles.window, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...(many && gesture.panHandlers)}
    >
      <Animated.View style={[styles.row, many && styles.afterCopy, { transform: [{ translateX: pager.x }] }]}>
        {row.map((page, place) => {
          const hidden = many && place !== pager.index + 1;
          return (
            <View key={place} style={styles.page} aria-hidden={hidden}>
              {page}
            </View>
          );
        })}
      </Animated.View>
      {many && dots && (
        <View style={styles.dots}>
          {pages.map((_page, place) => (
            <View key={place} style={[styles.dot, place === pager.index && styles.current]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  window: { overflow: 'hidden', touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
  row: { flexDirection: 'row', flexGrow: 1, width: '100%' },
  afterCopy: { marginLeft: '-100%' },
  page: { width: '100%', flexShrink: 0 },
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
