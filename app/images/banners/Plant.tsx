/*
 * Draws a plant around its own origin, the middle of the pot's foot, then moves and scales it into
 * place.
 */
import { G, Path } from 'react-native-svg';
import { paint } from '../paint';

/** A potted plant that stands on (x, y). */
export function Plant({ x, y, scale = 1 }: { x: number; y: number; scale?: number }) {
  // Scaling leaves the foot on (x, y). Leaves come first so that the pot's rim hides their lower
  // end.
  return (
    <G transform={`translate(${x} ${y}) scale(${scale})`}>
      <Path
        d="M0-14C-4-24-16-26-18-34c10 0 16 6 18 12 0-10-4-16 0-26 6 8 6 18 2 26 4-8 10-12 18-12-2 10-16 12-18 20z"
        fill={paint.leaf}
      />
      <Path d="M0-14c0-12-1-22 0-34 6 8 6 18 2 26 4-8 10-12 18-12-2 10-16 12-18 20z" fill={paint.leafShade} />
      <Path d="M-9-15H9L6.5 0h-13z" fill={paint.white} />
      <Path d="M0-15H9L6.5 0H0z" fill={paint.sand} />
    </G>
  );
}
