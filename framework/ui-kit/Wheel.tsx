import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Pressable, StyleSheet, Text } from 'react-native';
import type { Option } from './option';
import { ScrollView } from './scrolling';
import { theme } from './theme';
import { snapping, useWheelInput } from './wheelInput';

export const ROW_HEIGHT = 44;
export const WHEEL_HEIGHT = ROW_HEIGHT * 5;
const LARGE = 16;
const SMALL = 12;
/** A wheel that has told of no move for so long stands still. */
const REST_MS = 150;

interface WheelProps {
  options: readonly Option[];
  index: number;
  width: number;
  onTurn: (index: number) => void;
}

/** One column of a picker. What stands in its middle is chosen, also while it still rolls. */
export function Wheel({ options, index, width, onTurn }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const middle = useRef(-1);
  /** A phone scrolls to every offset that differs from the last, also under the finger. */
  const [start] = useState({ x: 0, y: index * ROW_HEIGHT });
  /** Only a scroll that the user's hand has started chooses; others follow a choice. */
  const held = useRef(false);
  const latest = useRef({ options, onTurn });
  useEffect(() => {
    latest.current = { options, onTurn };
  });

  const align = (animated: boolean) => {
    held.current = false;
    scroller.current?.scrollTo({ y: middle.current * ROW_HEIGHT, animated });
  };
  useLayoutEffect(() => {
    if (middle.current === index) return;
    middle.current = index;
    align(false);
  }, [index, options]);

  const choose = (row: number) => {
    const next = Math.min(Math.max(row, 0), latest.current.options.length - 1);
    if (next < 0 || next === middle.current) return;
    middle.current = next;
    latest.current.onTurn(next);
  };
  const go = useCallback((row: number) => {
    choose(row);
    align(true);
  }, []);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const grab = () => {
    clearTimeout(rest.current);
    held.current = true;
  };
  useWheelInput(scroller, {
    onGrab: grab,
    onStep: (rows) => go(middle.current + rows),
    onRelease: (offset) => go(Math.round(offset / ROW_HEIGHT)),
  });
  useEffect(() => () => clearTimeout(rest.current), []);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(rest.current);
    const row = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
    if (held.current) return choose(row);
    // It may roll on after it was put on another row.
    rest.current = setTimeout(() => row !== middle.current && align(true), REST_MS);
  };

  return (
    <ScrollView
      ref={scroller}
      style={styles.wheel}
      contentContainerStyle={styles.rows}
      contentOffset={start}
      onContentSizeChange={() => !held.current && align(false)}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      snapToInterval={ROW_HEIGHT}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onTouchStart={grab}
      onScrollBeginDrag={grab}
      onScroll={onScroll}
      tabIndex={0}
      accessibilityRole="adjustable"
      aria-valuemin={0}
      aria-valuemax={Math.max(options.length - 1, 0)}
      aria-valuenow={index}
      aria-valuetext={options[index]?.label ?? ''}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        go(middle.current + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
    >
      <Rows options={options} width={width} onPick={go} />
    </ScrollView>
  );
}

/** The largest size at which the label stands on one line, or the small one, which takes two. */
const fontSize = (label: string, width: number) =>
  Math.min(Math.max(Math.floor(width / emsOf(label)), SMALL), LARGE);

const emsOf = (label: string) => [...label].reduce((sum, sign) => sum + (sign > '\u02ff' ? 1 : 0.56), 0);

const Rows = memo(function Rows({
  options,
  width,
  onPick,
}: {
  options: readonly Option[];
  width: number;
  onPick: (row: number) => void;
}) {
  return options.map(({ label }, row) => (
    <Pressable
      key={row}
      accessible={false}
      tabIndex={-1}
      style={[styles.row, snapping]}
      onPress={() => onPick(row)}
    >
      <Text numberOfLines={2} style={[styles.label, { fontSize: fontSize(label, width) }]}>
        {label}
      </Text>
    </Pressable>
  ));
});

const styles = StyleSheet.create({
  wheel: { flex: 1, height: WHEEL_HEIGHT },
  rows: { paddingVertical: (WHEEL_HEIGHT - ROW_HEIGHT) / 2 },
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  label: { lineHeight: 18, textAlign: 'center', color: theme.dark, userSelect: 'none' },
});
