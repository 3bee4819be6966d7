import Svg, { Path } from 'react-native-svg';
import { type TileName, type TileShape, tileShapes } from './tileShapes';

const tones = { strong: '#BF9D5A', soft: '#EBDBB9', white: '#fff' };
const greyTones = { strong: '#B8B8B8', soft: '#E4E4E4', white: '#fff' };

interface WorkbenchTileProps {
  name: TileName;
  /** Grey, for what the user may not open. */
  disabled?: boolean;
  size?: number;
}

/** The picture of a menu entry. */
export function WorkbenchTile({ name, disabled = false, size = 28 }: WorkbenchTileProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 28 28" aria-hidden>
      <TileShapes shapes={tileShapes[name]} colours={disabled ? greyTones : tones} />
    </Svg>
  );
}

/** The shapes alone, for use within other pictures. */
export function TileShapes({ shapes, colours = tones }: { shapes: TileShape[]; colours?: typeof tones }) {
  return shapes.map(({ d, tone, line }, index) =>
    line ? (
      <Path
        key={index}
        d={d}
        fill="none"
        stroke={colours[tone]}
        strokeWidth={line}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ) : (
      <Path key={index} d={d} fill={colours[tone]} />
    ),
  );
}
