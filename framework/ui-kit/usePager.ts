import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

const FLING = 0.3;
const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

interface PagerSettings {
  count: number;
  /** Of one page; 0 until it has been measured. */
  width: number;
  first?: number;
  /** The first page follows the last. Whoever draws puts a copy of the last page before the first one, and one of the first after the last. */
  loop?: boolean;
}

/** A row of pages that follows the finger and comes to rest on one of them. `x` moves the row. */
export function usePager({ count, width, first = 0, loop = false }: PagerSettings) {
  const [index, setIndex] = useState(clamp(first, 0, Math.max(count - 1, 0)));
  const x = useRef(new Animated.Value(0)).current;
  const place = useRef({ held: 0, now: 0 });
  const copies = loop && count > 1 ? 1 : 0;

  useEffect(() => {
    const rest = clamp(index, 0, Math.max(count - 1, 0));
    setIndex(rest);
    x.setValue(-rest * width);
  }, [width, count]);

  return {
    x,
    index,
    /** The page after the last is the first. */
    show(page: number) {
      const target = clamp(page, -copies, count - 1 + copies);
      const next = (target + count) % count;
      setIndex(next);
      Animated.timing(x, {
        toValue: -target * width,
        duration: 280,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: false,
      }).start(({ finished }) => finished && x.setValue(-next * width));
    },
    hold() {
      x.stopAnimation((value) => {
        place.current = { held: value, now: value };
      });
    },
    drag(distance: number) {
      const wanted = place.current.held + distance;
      const inside = clamp(wanted, -(count - 1 + copies) * width, copies * width);
      place.current.now = copies ? inside : inside + (wanted - inside) / 3;
      x.setValue(place.current.now);
    },
    /** The page to rest on when the finger leaves with this speed. */
    target(speed: number) {
      const page = width ? -place.current.now / width : 0;
      if (Math.abs(speed) < FLING) return Math.round(page);
      return speed < 0 ? Math.floor(page) + 1 : Math.ceil(page) - 1;
    },
  };
}
