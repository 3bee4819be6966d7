import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ChartFrame } from './ChartFrame';
import type { ChartOption } from './chartKit';

/** A tap on a slice, a bar or a point. */
export interface ChartSelectEvent {
  type: 'select';
  payload: { name: string; value: unknown; index: number };
}

interface WebChartProps {
  option?: ChartOption;
  /** Gives the chart its height. */
  style?: StyleProp<ViewStyle>;
  onMessage?: (event: ChartSelectEvent) => void;
}

/** Draws an option of `chartKit`. */
export const WebChart = ({ option = {}, style, onMessage }: WebChartProps) => (
  <View style={style}>
    <ChartFrame text={JSON.stringify(option)} onMessage={(text) => onMessage?.(JSON.parse(text))} />
  </View>
);
