/*
 * Gives the banners one labelled 375 by 200 canvas.
 */
import type { ReactNode } from 'react';
import Svg from 'react-native-svg';

export function Scene({ label, children }: { label: string; children: ReactNode }) {
  // Slice covers the parent and crops the overflow equally at both sides.
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 375 200"
      preserveAspectRatio="xMidYMid slice"
      aria-label={label}
    >
      {children}
    </Svg>
  );
}
