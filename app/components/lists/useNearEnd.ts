import { tellPlace } from 'framework/ui-kit/tellPlace';
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Long enough for new rows to be measured. */
const SETTLE_MS = 100;

/**
 * Calls `onNear` while less than one screen of rows is left below, also when the rows are too few to
 * scroll. Spread the result over the list.
 */
export function useNearEnd(rows: readonly unknown[], onNear: () => void) {
  const size = useRef({ offset: 0, view: 0, content: 0 }).current;
  const check = useRef(() => {});
  // Not while drawing, which may be given up halfway.
  useEffect(() => {
    check.current = () => {
      if (size.view > 0 && size.content - size.offset < 2 * size.view) onNear();
    };
  });

  useEffect(() => {
    const timer = setTimeout(() => check.current(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [rows]);

  return useRef({
    scrollEventThrottle: 50,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      size.offset = nativeEvent.contentOffset.y;
      check.current();
    },
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      if (!size.view && nativeEvent.layout.height) tellPlace(nativeEvent);
      size.view = nativeEvent.layout.height;
    },
    onContentSizeChange(_width: number, height: number) {
      size.content = height;
    },
  }).current;
}
