import Svg, { G, Path, Rect } from 'react-native-svg';

/** The app's sign: a K whose arms are two flames. */
export function Logo({ size = 60 }: { size?: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 64 64" aria-label="掌上柯洛">
      <Rect width={64} height={64} rx={14} fill="#BF9D5A" />
      <LogoMark />
    </Svg>
  );
}

/** The white K alone, for use within other pictures: in a box of 64 when `scale` is 1. */
export function LogoMark({ x = 0, y = 0, scale = 1 }: { x?: number; y?: number; scale?: number }) {
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`} fill="#fff">
      <Rect x={16} y={14} width={8} height={36} rx={4} />
      <Path d="M28 31V27A13 13 0 0 1 41 14H47V18A13 13 0 0 1 34 31z" />
      <Path d="M28 33V37A13 13 0 0 0 41 50H47V46A13 13 0 0 0 34 33z" fill="#F3E7CE" />
    </G>
  );
}
