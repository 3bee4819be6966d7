import Svg, { Path, Rect } from 'react-native-svg';

/** Stands for goods without a picture: a cooker hood over its hob. */
export function GoodsPlaceholder({ size = 80 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 80 80" aria-hidden>
      <Rect width={80} height={80} rx={4} fill="#F6F3EC" />
      <Path d="M34 16h12v13l16 9v6H18v-6l16-9z" fill="#DCCFB4" />
      <Rect x={18} y={44} width={44} height={4} fill="#C9B78F" />
      <Rect x={20} y={60} width={40} height={5} rx={1.5} fill="#DCCFB4" />
      <Path d="M30 53v3M40 53v3M50 53v3" stroke="#E6DCC6" strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
