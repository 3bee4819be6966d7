import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type PickerColumns, shownColumns, turnedValues } from './pickerColumns';
import { theme } from './theme';
import { ROW_HEIGHT, WHEEL_HEIGHT, Wheel } from './Wheel';

export type { PickerColumns } from './pickerColumns';

interface PickerViewProps {
  /** A list of options for each wheel, or one tree whose "children" fill the next wheel. */
  columns: PickerColumns;
  /** How many wheels a tree has. */
  cols?: number;
  /** The chosen values; a number and the text that reads as it are the same. */
  value?: readonly unknown[];
  /** Receives the values that the wheels show, as texts. */
  onChange?: (values: string[]) => void;
}

const SIDE = 8;
const GAP = 4;

/** Wheels side by side. */
export function PickerView({ columns, cols = 1, value = [], onChange }: PickerViewProps) {
  const { width } = useWindowDimensions();
  const shown = shownColumns(columns, cols, value);
  // Two wheels may turn before either has been drawn anew.
  const latest = useRef(value);
  latest.current = value;
  const turn = (column: number, row: number) => {
    const values = turnedValues(columns, cols, latest.current, column, row);
    latest.current = values;
    onChange?.(values);
  };
  const wheelWidth = (width - 2 * SIDE - GAP * (shown.length - 1)) / shown.length;
  return (
    <View style={styles.wheels}>
      <View style={styles.middle} pointerEvents="none" />
      {shown.map(({ options, index }, column) => (
        <Wheel
          key={column}
          options={options}
          index={index}
          width={wheelWidth}
          onTurn={(row) => turn(column, row)}
        />
      ))}
      <View style={[styles.veil, styles.above]} pointerEvents="none" />
      <View style={[styles.veil, styles.below]} pointerEvents="none" />
    </View>
  );
}

const edge = (WHEEL_HEIGHT - ROW_HEIGHT) / 2;

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', gap: GAP, height: WHEEL_HEIGHT, paddingHorizontal: SIDE },
  middle: {
    position: 'absolute',
    left: SIDE,
    right: SIDE,
    top: edge,
    height: ROW_HEIGHT,
    borderRadius: theme.radius,
    backgroundColor: theme.fill_gold,
  },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: edge,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  above: { top: 0 },
  below: { bottom: 0 },
});
