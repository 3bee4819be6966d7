import Svg, { Circle, Path } from 'react-native-svg';

/** Marks a place with the tip at its lower edge. */
export function MapPin({ width = 22 }: { width?: number }) {
  return (
    <Svg width={width} height={(width * 32) / 22} viewBox="0 0 22 32" aria-hidden>
      <Path d="M11 32C9 26 1 19.5 1 11a10 10 0 0 1 20 0c0 8.5-8 15-10 21z" fill="#F25D50" />
      <Circle cx={11} cy={11} r={4} fill="#fff" />
    </Svg>
  );
}
