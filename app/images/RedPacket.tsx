/*
 * Draws a red packet icon from one fixed set of shapes; the flag changes only the colours and the
 * spoken label.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** Whether the customer was sent a red packet: red, or grey when not. */
export function RedPacket({ sent, size = 20 }: { sent: boolean; size?: number }) {
  // The order is paper, flap, seal in both lists, as the destructuring goes by position.
  const [paper, flap, seal] = sent ? ['#E8503F', '#C93B2C', '#FFD98A'] : ['#CFCFCF', '#BDBDBD', '#EFEFEF'];
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 20 20"
      aria-label={sent ? '已发红包' : '未发红包'}
      style={{ flexShrink: 0 }}
    >
      <Rect x={3} y={1} width={14} height={18} rx={2} fill={paper} />
      <Path d="M3 3a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v3.4C14.8 8 12.5 8.7 10 8.7S5.2 8 3 6.4z" fill={flap} />
      <Circle cx={10} cy={8.8} r={2.9} fill={seal} />
    </Svg>
  );
}
