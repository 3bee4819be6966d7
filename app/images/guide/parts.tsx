import type { ReactNode } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { paint } from '../paint';

// What the guide's small screens are made of: each is 160 wide and 356 high, under a gold header of 90.

interface BarProps {
  x: number;
  y: number;
  width: number;
  color?: string;
  thick?: number;
}

/** A line of writing. */
export function Bar({ x, y, width, color = paint.steel, thick = 4 }: BarProps) {
  return <Path d={`M${x} ${y}h${width}`} stroke={color} strokeWidth={thick} strokeLinecap="round" />;
}

export function Heading({ children }: { children?: ReactNode }) {
  return (
    <>
      <Bar x={16} y={24} width={52} color={paint.white} thick={7} />
      <Bar x={15} y={40} width={34} color={paint.glow} thick={3.5} />
      {children}
    </>
  );
}

export function Card({ y, height, children }: { y: number; height: number; children?: ReactNode }) {
  return (
    <G transform={`translate(10 ${y})`}>
      <Rect width={140} height={height} rx={6} fill={paint.white} />
      {children}
    </G>
  );
}
