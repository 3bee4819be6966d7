/*
 * Draws a fixed illustration from vector shapes, without props or state.
 */
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

/** An open box with nothing in it. */
export function EmptyPicture() {
  // Later shapes cover earlier ones, so the disc and the shadow come first and the box last. The
  // height stays 215 while the width follows the parent; a parent narrower than 300 shrinks the
  // drawing evenly.
  return (
    <Svg width="100%" height={215} viewBox="0 0 300 215" aria-hidden>
      <Circle cx={150} cy={100} r={84} fill="#F8F4EB" />
      <Ellipse cx={150} cy={184} rx={92} ry={7} fill="#EFE9DC" />
      <Path
        d="M146 84c-12-14-12-34 4-36 13-1 12 16 0 15-16-2-8-30 22-33"
        fill="none"
        stroke="#D8C5A7"
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="0.1 6"
      />
      <Path d="M178 32l30-14-10 28-8-9z" fill="#BF9D5A" />
      <Path d="M190 37l18-19-22 14-2 10z" fill="#E3CFA6" />
      <G>
        <Path d="M92 112l58-20 58 20-58 20z" fill="#C9AC74" />
        <Path d="M92 112v50l58 22v-52z" fill="#EAD9B5" />
        <Path d="M208 112v50l-58 22v-52z" fill="#DFC99C" />
        <Path d="M92 112l-18 20 58 22 18-22z" fill="#F3E7CE" />
        <Path d="M208 112l18 20-58 22-18-22z" fill="#EAD9B5" />
      </G>
    </Svg>
  );
}
