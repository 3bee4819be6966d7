/*
 * Draws the practice map as one SVG, three views wide and high, with the given spot in its middle.
 * Ground, streets, houses and names are computed from block numbers by the functions of world, so
 * a drawing around another spot shows the same town. Streets finds the columns and rows in reach
 * and the points of their lines, and the small components shift world positions by the drawing's
 * left and top. Later elements cover earlier ones, so the order of houses, small streets, greens,
 * main roads and names matters.
 */
import { memo } from 'react';
import {
  BLOCK,
  chance,
  distance,
  ground,
  isMain,
  placesAround,
  type Spot,
  streetAt,
  streetName,
} from './world';

interface StreetsProps extends Spot {
  width: number;
  height: number;
}

/**
 * The numbers of the grid lines between two positions, with spare ones at both ends: from 260 to
 * 650 gives 1 to 6. A street strays up to 33.5 points from its grid line, so one from beyond the
 * edge can reach into the drawing.
 */
const range = (from: number, to: number) => {
  const start = Math.floor(from / BLOCK) - 1;
  return Array.from({ length: Math.ceil(to / BLOCK) + 2 - start }, (_, index) => start + index);
};

/** The map around a spot. It reaches a whole view further on each side, so that it can be dragged that far. */
export const Streets = memo(function Streets({ x, y, width, height }: StreetsProps) {
  if (!width || !height) return null;
  // One and a half views to each side of the spot. At a width of 375 the spot lies 562.5 into the
  // drawing, which itself starts at -375, so it shows at 187.5, the middle of the view.
  const [left, top] = [x - width * 1.5, y - height * 1.5];
  const [right, bottom] = [x + width * 1.5, y + height * 1.5];
  const columns = range(left, right);
  const rows = range(top, bottom);

  const line = (number: number, upright: boolean) => {
    const [from, to] = upright ? [top, bottom] : [left, right];
    const points: string[] = [];
    // Streets bend, so they are sampled every 40 points. The extra 40 puts the last point beyond
    // the edge: a length of 1125 is drawn up to 1160.
    for (let along = from; along <= to + 40; along += 40) {
      const across = streetAt(number, along, upright);
      points.push(upright ? `${across - left},${along - top}` : `${along - left},${across - top}`);
    }
    return points.join(' ');
  };
  const lines = [
    ...columns.map((number) => ({ number, upright: true })),
    ...rows.map((number) => ({ number, upright: false })),
  ].map((street) => ({ ...street, points: line(street.number, street.upright) }));
  // These are drawn a second time, wider and above the greens, and so cover their own narrow first
  // drawing.
  const main = lines.filter(({ number }) => isMain(number));
  const blocks = columns.flatMap((column) => rows.map((row) => ({ column, row, left, top })));

  return (
    <svg
      width={width * 3}
      height={height * 3}
      style={{ position: 'absolute', left: -width, top: -height, display: 'block', userSelect: 'none' }}
      fontFamily="sans-serif"
      aria-hidden="true"
    >
      <rect width="100%" height="100%" fill="#f3efe8" />
      {blocks.map((block) => (
        <Houses key={`${block.column} ${block.row}`} {...block} />
      ))}
      {lines.map(({ number, upright, points }) => (
        <Road key={`${number} ${upright}`} points={points} edge="#e0dbd1" fill="#fff" width={6} />
      ))}
      {blocks.map((block) => (
        <Green key={`${block.column} ${block.row}`} {...block} />
      ))}
      {main.map(({ number, upright, points }) => (
        <Road key={`${number} ${upright}`} points={points} edge="#e6cf9f" fill="#fbe9c2" width={12} />
      ))}
      {main.flatMap(({ number, upright }) =>
        (upright ? rows : columns)
          .filter((block) => block % 3 === 1)
          .map((block) => (
            <StreetName key={`${number} ${upright} ${block}`} {...{ number, upright, block, left, top }} />
          )),
      )}
      {labelled({ x, y }, width, height).map(({ place, spot }) => (
        <g key={place.uid} transform={`translate(${spot.x - left} ${spot.y - top})`}>
          <circle r="3.5" fill="#bf9d5a" stroke="#fff" strokeWidth="1.5" />
          <text
            y="15"
            fontSize="11"
            textAnchor="middle"
            fill="#5c5344"
            stroke="#f8f5ef"
            strokeWidth="3"
            paintOrder="stroke"
          >
            {place.name}
          </text>
        </g>
      ))}
    </svg>
  );
});

/** The places whose names have room. */
function labelled(centre: Spot, width: number, height: number) {
  const shown: ReturnType<typeof placesAround> = [];
  // The radius is half the diagonal of the whole drawing, so its corners are reached too.
  const places = placesAround(centre, Math.hypot(width, height) * 1.5);
  // In an order that stays the same wherever the map is moved.
  const order = ({ place: { uid } }: (typeof places)[0]) => (uid.startsWith('known') ? ` ${uid}` : uid);
  // The leading space sorts before digits and the minus sign, so known places take their room
  // first. A later place is left out if it lies within 95 points of one already shown.
  for (const one of places.sort((a, b) => (order(a) < order(b) ? -1 : 1)))
    if (shown.every(({ spot }) => distance(spot, one.spot) > 95)) shown.push(one);
  return shown;
}

interface Corner {
  left: number;
  top: number;
}

interface BlockProps extends Corner {
  column: number;
  row: number;
}

function Road({ points, edge, fill, width }: { points: string; edge: string; fill: string; width: number }) {
  return (
    <g fill="none" strokeLinejoin="round">
      <polyline points={points} stroke={edge} strokeWidth={width + 2} />
      <polyline points={points} stroke={fill} strokeWidth={width} />
    </g>
  );
}

function Houses({ column, row, left, top }: BlockProps) {
  if (ground(column, row) !== 'town') return null;
  return [0, 1, 2, 3].map((corner) => {
    // From 18 up to 38 points wide, and the height makes up the rest of 56. Houses start at 28 and
    // 73 in their block, so the first ends by 66 and the second by 111 of 130, and they never
    // touch.
    const size = 18 + chance(column, row, corner + 10) * 20;
    return (
      <rect
        key={corner}
        x={column * BLOCK - left + 28 + (corner % 2) * 45}
        y={row * BLOCK - top + 28 + Math.floor(corner / 2) * 45}
        width={size}
        height={56 - size}
        rx="2"
        fill="#e8e2d7"
      />
    );
  });
}

/** A park or a lake; it lies over the small streets and under the main roads at its edge. */
function Green({ column, row, left, top }: BlockProps) {
  const kind = ground(column, row);
  if (kind === 'town') return null;
  // One point more on each side lets neighbouring blocks of the same park or lake overlap without
  // a seam.
  return (
    <rect
      x={column * BLOCK - left - 1}
      y={row * BLOCK - top - 1}
      width={BLOCK + 2}
      height={BLOCK + 2}
      fill={kind === 'water' ? '#b9d8e8' : '#cfe3bd'}
    />
  );
}

function StreetName({
  number,
  upright,
  block,
  left,
  top,
}: { number: number; upright: boolean; block: number } & Corner) {
  // The middle of the block. An upright street's name runs downwards from here, one letter every
  // 12 points.
  const along = (block + 0.5) * BLOCK;
  const across = streetAt(number, along, upright);
  const name = streetName(number, upright);
  return (
    <text fontSize="10" fill="#8f7a4e" textAnchor="middle">
      {upright
        ? [...name].map((letter, place) => (
            <tspan key={`${place}`} x={across - left} y={along - top + place * 12}>
              {letter}
            </tspan>
          ))
        : null}
      {!upright && (
        <tspan x={along - left} y={across - top + 4}>
          {name}
        </tspan>
      )}
    </text>
  );
}
