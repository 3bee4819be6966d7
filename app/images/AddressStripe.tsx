/*
 * Tiles a small SVG pattern of slanted bars over a full-width rectangle.
 */
import { useId } from 'react';
import Svg, { Defs, Path, Pattern, Rect } from 'react-native-svg';

/** The airmail edge under an address, across the full width. */
export function AddressStripe({ height = 4 }: { height?: number }) {
  // The fill finds the pattern by this id, so stripes shown together need different ones.
  const id = useId();
  // A height of 8 shows two rows.
  return (
    <Svg width="100%" height={height} aria-hidden>
      <Defs>
        <Pattern id={id} width={56} height={4} patternUnits="userSpaceOnUse">
          <Path d="M3 0h18l-3 4H0z" fill="#BF9D5A" />
          <Path d="M31 0h18l-3 4H28z" fill="#E3A08F" />
        </Pattern>
      </Defs>
      <Rect width="100%" height={height} fill={`url(#${id})`} />
    </Svg>
  );
}
