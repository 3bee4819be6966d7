import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ChartFrame } from './ChartFrame';
import { type ChartOption, chartText } from './chartKit';

/** A tap on a slice, a bar or a point. */
interface ChartSelectEvent {
  type: 'select';
  payload: { name: string; value: unknown; index: number };
}

interface WebChartProps {
  option?: ChartOption;
  /** Gives the chart its height. */
  style?: StyleProp<ViewStyle>;
  /** For screen readers; a chart with axes tells its values by itself. */
  label?: string;
  onMessage?: (event: ChartSelectEvent) => void;
}

/** Draws an option of `chartKit`. */
export const WebChart = ({ option = {}, style, label, onMessage }: WebChartProps) => (
  <View style={style} accessible accessibilityRole="image" accessibilityLabel={label ?? chartText(option)}>
    <ChartFrame text={JSON.stringify(option)} onMessage={(text) => onMessage?.(JSON.parse(text))} />
  </View>
);
