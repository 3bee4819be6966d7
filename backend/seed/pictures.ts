/** Draws the goods as a shop shows them, and what else is photographed: on a light ground, by shape, build and colour. */

interface Tint {
  /**
   * The fill of the casing; the other three colours are chosen to stand out against it or beside
   * it.
   */
  body: string;
  edge: string;
  glass: string;
  mark: string;
}

/**
 * `draw` picks one by the remainder of the picture's number, so adding or moving a tint recolours
 * existing addresses.
 */
const tints: Tint[] = [
  { body: '#3b3e45', edge: '#24262b', glass: '#15171b', mark: '#d8b982' },
  { body: '#e3e5e8', edge: '#b9bdc4', glass: '#2b2f36', mark: '#8d6f3c' },
  { body: '#d9c3a0', edge: '#b1966b', glass: '#3a3128', mark: '#6b5326' },
  { body: '#fbfbfa', edge: '#d5d6d4', glass: '#39404a', mark: '#a88548' },
];

/**
 * Gives only the inner SVG elements, in coordinates of the 240 by 240 view that `draw` wraps
 * around them. Drawings choose their variants from `build` by remainders, so a build of any size
 * works.
 */
type Draw = (tint: Tint, build: number) => string;

/**
 * `more` goes into the tag as it stands, so it must be complete attributes, such as the result of
 * `edged`.
 */
const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;
const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;
const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;
/**
 * An open stroke without a fill. It gives exactly one element ending in `/>`, which `airHeater`
 * relies on.
 */
const line = (path: string, color: string, width = 2) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;
/**
 * `x` is the middle of the text, not its left edge. Drawings that call this rename the tint's own
 * `mark` to `gold` or keep the tint whole, since the colour would otherwise shadow this function.
 */
const mark = (x: number, y: number, color: string) =>
  `<text x="${x}" y="${y}" font-size="9" letter-spacing="2" text-anchor="middle" fill="${color}">柯洛</text>`;
/**
 * The centres lie 11 apart and `x` is the first of them: five lamps from 98 end at 142, centred on
 * 120.
 */
const lamps = (x: number, y: number, count: number, color: string) =>
  Array.from({ length: count }, (_, place) => disc(x + place * 11, y, 2, color)).join('');
const edged = (color: string) => `stroke="${color}" stroke-width="1.5"`;

/**
 * Puts together all three builds and then takes one by remainder. The cast is there because the
 * type of an indexed array may include undefined; the remainder of a build from `draw` is 0, 1 or
 * 2.
 */
const hood: Draw = ({ body, edge, glass, mark: gold }, build) =>
  [
    box(96, 34, 48, 74, 2, body, edged(edge)) +
      shape('M42 108h156l-14 26H56z', body, edged(edge)) +
      box(40, 134, 160, 22, 4, glass) +
      lamps(98, 145, 5, gold),
    box(88, 34, 64, 40, 2, body, edged(edge)) +
      shape('M52 74h136v24L156 172H84L52 98z', glass, edged(edge)) +
      line('M70 104L100 162M170 104L140 162', '#ffffff33') +
      mark(120, 92, gold),
    box(90, 34, 60, 62, 2, body, edged(edge)) +
      box(36, 96, 168, 40, 6, body, edged(edge)) +
      box(44, 124, 152, 30, 4, glass) +
      lamps(98, 110, 5, edge) +
      mark(120, 143, gold),
  ][build % 3] as string;

/**
 * The four bars of the pan support are 10 long and straddle the rim. With `x` 76 and `size` 30 the
 * left one runs from 41 to 51, and the rim is at 46.
 */
const burner = (x: number, y: number, size: number, edge: string) =>
  disc(x, y, size, '#0d0e10') +
  disc(x, y, size * 0.62, '#000', `stroke="${edge}" stroke-width="4"`) +
  disc(x, y, size * 0.24, '#c9a25f') +
  line(
    `M${x - size - 5} ${y}h10M${x + size - 5} ${y}h10M${x} ${y - size - 5}v10M${x} ${y + size - 5}v10`,
    '#555a63',
    5,
  );

/**
 * Two independent choices: an odd build has a glass top, and a remainder of 2 by three adds a
 * small third burner. Build 5 has both.
 */
const hob: Draw = ({ body, edge, glass, mark: gold }, build) =>
  box(26, 66, 188, 112, 8, build % 2 ? glass : body, edged(edge)) +
  burner(76, 114, 30, edge) +
  burner(164, 114, 30, edge) +
  (build % 3 === 2 ? burner(120, 90, 13, edge) : '') +
  disc(96, 164, 7, gold, edged(edge)) +
  disc(144, 164, 7, gold, edged(edge)) +
  mark(120, 168, gold);

/**
 * The common front of `sterilizer` and `oven`. The window begins 34 below `top` and ends 12 above
 * the lower edge, so for the oven it spans 84 to 184. `inside` is painted over the window and has
 * to keep within those bounds itself, as nothing clips it.
 */
const front = ({ body, edge, glass, mark: gold }: Tint, top: number, height: number, inside: string) =>
  box(38, top, 164, height, 6, body, edged(edge)) +
  box(50, top + 34, 140, height - 46, 4, glass) +
  inside +
  box(50, top + 12, 54, 12, 3, glass) +
  mark(168, top + 22, gold);

/**
 * Six upright strokes in each of two rows stand over the rack lines at 128 and 160. The build only
 * moves the upper row: it ends on its rack when even and 4 above it when odd.
 */
const sterilizer: Draw = (tint, build) =>
  front(
    tint,
    58,
    132,
    line('M62 128h116M62 160h116', '#8fb7ff66', 2) +
      [74, 92, 110, 128, 146, 164]
        .map((x) => line(`M${x} ${build % 2 ? 106 : 110}v18M${x} 142v18`, '#dfe8ff99', 5))
        .join('') +
      lamps(58, 76, 4, '#7fb4ff'),
  );

/**
 * An odd build shows a closed door with a handle, an even one a window with four plates. The
 * plates are 24 apart with a radius of 15, so they overlap.
 */
const dishwasher: Draw = (tint, build) =>
  box(44, 34, 152, 172, 6, tint.body, edged(tint.edge)) +
  box(44, 34, 152, 26, 6, tint.glass) +
  lamps(60, 47, 4, '#9fd4ff') +
  mark(170, 51, tint.mark) +
  (build % 2
    ? box(58, 72, 124, 8, 4, tint.edge) + line('M60 190h120', tint.edge, 1)
    : box(60, 74, 120, 108, 4, tint.glass) +
      [80, 104, 128, 152].map((x) => disc(x + 6, 128, 15, '#ffffff22', 'stroke="#ffffff88"')).join(''));

/**
 * The build moves the bar between 92 and 176, both within the window.
 */
const oven: Draw = (tint, build) =>
  front(
    tint,
    50,
    146,
    line('M60 112h120M60 142h120', '#ffffff44', 2) +
      shape('M84 140q36-34 72 0z', '#d58a3c') +
      line(build % 2 ? 'M66 92h108' : 'M66 176h108', tint.mark, 5) +
      lamps(114, 68, 3, tint.mark),
  );

/**
 * A knob for odd builds, three rows of three dots for even ones. Both are centred on x 187, in
 * line with the lettering.
 */
const microwave: Draw = ({ body, edge, glass, mark: gold }, build) =>
  box(26, 70, 188, 108, 8, body, edged(edge)) +
  box(38, 82, 122, 84, 6, glass) +
  disc(99, 130, 26, '#ffffff18', 'stroke="#ffffff55"') +
  box(170, 84, 34, 16, 3, glass) +
  (build % 2
    ? disc(187, 128, 13, gold, edged(edge))
    : [0, 1, 2].map((row) => lamps(176, 114 + row * 13, 3, edge)).join('')) +
  mark(187, 164, gold);

/**
 * Odd builds split the window into two of 60 with a gap of 8, which fills the same 128 as the
 * single one.
 */
const integrated: Draw = (tint, build) =>
  box(48, 28, 144, 52, 5, tint.glass) +
  mark(120, 58, tint.mark) +
  box(40, 82, 160, 18, 3, '#15171b') +
  disc(82, 88, 15, '#000', 'stroke="#c9a25f" stroke-width="3"') +
  disc(158, 88, 15, '#000', 'stroke="#c9a25f" stroke-width="3"') +
  box(44, 100, 152, 104, 4, tint.body, edged(tint.edge)) +
  box(56, 128, build % 2 ? 60 : 128, 64, 4, tint.glass) +
  (build % 2 ? box(124, 128, 60, 64, 4, tint.glass) : line('M66 142h108', tint.mark, 4)) +
  lamps(98, 114, 5, tint.mark);

/**
 * The body is centred on x 103, not 120, to leave room for the tap at the right. The three
 * cartridges and the drop keep to that middle.
 */
const purifier: Draw = ({ body, edge, glass, mark: gold }, build) =>
  box(62, 44, 82, 150, 12, body, edged(edge)) +
  box(74, 60, 58, 30, 6, glass) +
  lamps(86, 75, 4, '#78c6ff') +
  (build % 2
    ? [78, 97, 116].map((x) => box(x, 108, 12, 66, 6, '#cfe9ff', edged(edge))).join('')
    : shape('M103 110q20 28 0 44q-20-16 0-44', '#78c6ff')) +
  mark(103, 186, gold) +
  line('M170 192v-98q0-20 18-20t18 20', edge, 7) +
  box(160, 186, 20, 8, 3, edge);

/**
 * The figure shown runs from 40 to 44 with the build. Corners change by two and the ornament by
 * three, so the combinations repeat after six builds.
 */
const gasHeater: Draw = ({ body, edge, glass, mark: gold }, build) =>
  line('M104 44V24h32v20', edge, 8) +
  box(70, 40, 100, 146, build % 2 ? 16 : 6, body, edged(edge)) +
  box(92, 116, 56, 32, 6, glass) +
  `<text x="120" y="138" font-size="17" text-anchor="middle" fill="#ffd79a">${40 + (build % 5)}°</text>` +
  (build % 3 ? line('M82 62h76M82 72h76', edge) : shape('M120 58q18 24 0 38q-18-14 0-38', gold)) +
  mark(120, 172, gold) +
  line('M92 190v16M120 190v16M148 190v16', edge, 5);

/**
 * Shows 60, 65, 70 or 75 in turn as the build rises.
 */
const tankHeater: Draw = ({ body, edge, glass, mark: gold }, build) =>
  box(20, 74, 200, 88, build % 2 ? 44 : 14, body, edged(edge)) +
  box(128, 96, 58, 44, 8, glass) +
  `<text x="157" y="124" font-size="17" text-anchor="middle" fill="#ffd79a">${60 + (build % 4) * 5}°</text>` +
  line('M48 100q30-10 60 0', '#ffffff66', 4) +
  mark(78, 134, gold) +
  line('M92 166v20M146 166v20', edge, 6);

/**
 * `line` takes no further attributes, so the rotation is put in by replacing the end of its tag.
 * The strokes turn about 72, 148, the centre of the disc, and each build turns them 9 degrees
 * further.
 */
const airHeater: Draw = (tint, build) =>
  box(26, 104, 92, 88, 6, tint.body, edged(tint.edge)) +
  disc(72, 148, 33, tint.glass) +
  [0, 60, 120]
    .map((turn) =>
      line('M46 148h52', '#ffffff66', 3).replace('/>', ` transform="rotate(${turn + build * 9} 72 148)"/>`),
    )
    .join('') +
  box(134, 34, 76, 164, 30, tint.body, edged(tint.edge)) +
  box(152, 72, 40, 26, 5, tint.glass) +
  mark(172, 172, tint.mark);

/**
 * The upper doors number three for odd builds and two for even ones; the lower part changes by
 * remainder of three.
 */
const cabinet: Draw = ({ body, edge, mark: gold }, build) =>
  box(34, 40, 172, 58, 3, body, edged(edge)) +
  line(build % 2 ? 'M91 40v58M149 40v58' : 'M120 40v58', edge) +
  box(28, 124, 184, 9, 2, '#6f6a62') +
  box(34, 133, 172, 66, 3, body, edged(edge)) +
  line(build % 3 ? 'M120 133v66M34 155h86' : 'M91 133v66M149 133v66', edge) +
  line('M104 164v18M136 164v18M62 90h14M164 90h14', gold, 4);

/**
 * A shade is 32 wide at the top. Even builds slant each side out by 5, so the lower edge must be
 * 42 for the outline to close evenly; odd builds go straight down.
 */
const lamp: Draw = ({ body, edge, mark: gold }, build) =>
  box(30, 38, 180, 10, 3, edge) +
  [70, 120, 170]
    .map(
      (x) =>
        line(`M${x} 48v20`, edge, 4) +
        shape(`M${x - 16} 68h32l${build % 2 ? 0 : 5} 30h-${build % 2 ? 32 : 42}z`, body, edged(edge)) +
        shape(`M${x - 18} 100h36l14 92h-64z`, gold, 'opacity=".28"'),
    )
    .join('');

/**
 * Two different vessels: a pan with one long handle when odd, a lidded pot when even.
 */
const pot: Draw = ({ edge, glass, mark: gold }, build) =>
  build % 2
    ? shape('M40 120h124q0 52-62 52t-62-52z', glass) + line('M166 124h48', edge, 10) + mark(102, 150, gold)
    : shape('M54 110h132v50q0 18-18 18H72q-18 0-18-18z', gold) +
      shape('M50 104q70-44 140 0z', '#ffffffaa', edged(edge)) +
      disc(120, 78, 7, edge) +
      line('M44 124h-12M208 124h-12', edge, 9);

const parcel: Draw = ({ mark: gold, edge }, build) =>
  box(56, 96, 128, 92, 4, build % 2 ? '#f3e4c8' : '#cf6b52', edged(edge)) +
  box(48, 78, 144, 26, 4, build % 2 ? '#e9d3ab' : '#b95640', edged(edge)) +
  box(111, 78, 18, 110, 0, gold) +
  line('M120 78q-34-40-40-12q0 14 40 12q34-40 40-12q0 14-40 12', gold, 6);

/**
 * The sign's stroke starts 8 later and is 16 shorter at each step, so its middle stays at x 110.
 */
const shopfront: Draw = ({ body, edge, glass, mark: gold }, build) =>
  box(30, 60, 180, 142, 4, body, edged(edge)) +
  box(30, 60, 180, 34, 4, glass) +
  line(`M${60 + (build % 3) * 8} 77h${100 - (build % 3) * 16}`, gold, 6) +
  shape('M24 94h192l-10 22H34z', gold, edged(edge)) +
  box(44, 126, 66, 62, 3, '#cfe0ea', edged(edge)) +
  box(128, 126, 62, 76, 3, '#cfe0ea', edged(edge)) +
  line('M159 126v76M150 166h4M164 166h4', edge, 3);

const chat: Draw = ({ mark: gold }, build) =>
  box(60, 24, 120, 180, 12, '#f4f4f4', edged('#b9bdc4')) +
  [0, 1, 2, 3]
    .map((row) => {
      // Sides alternate down the rows, and the next build swaps them.
      const mine = (row + build) % 2;
      // The bubbles are 76 wide, so starting at 92 or 72 leaves 12 to the right or left edge of
      // the screen.
      return box(mine ? 92 : 72, 44 + row * 36, 76, 24, 8, mine ? gold : '#fff', edged('#d5d6d4'));
    })
    .join('');

/**
 * The keys are the names used in picture addresses, so renaming one breaks addresses already
 * handed out.
 */
const shapes = {
  hood,
  hob,
  sterilizer,
  dishwasher,
  oven,
  microwave,
  integrated,
  purifier,
  gasHeater,
  tankHeater,
  airHeater,
  cabinet,
  lamp,
  pot,
  parcel,
  shopfront,
  chat,
};

/**
 * Taken from the table, so a new drawing is allowed in `pictureOf` as soon as it is listed there.
 */
export type Shape = keyof typeof shapes;

/**
 * `number` must be a whole number from 0 up, written in plain digits; a negative one gives an
 * address that `draw` doesn't match. `draw` takes only the last part, such as `hob-7.svg`, without
 * the folders.
 */
export const pictureOf = (name: Shape, number: number) => `/pictures/goods/${name}-${number}.svg`;

/** The picture behind an address of `pictureOf`; none for a shape that nobody draws. */
export function draw(file: string): string | undefined {
  // A file name that doesn't fit leaves both parts empty, and the empty name then fails the check
  // below.
  const [, name = '', number = ''] = /^(\w+)-(\d+)\.svg$/.exec(file) ?? [];
  // Looks at own keys only: `constructor-1.svg` fits the pattern, and a plain lookup would find
  // the inherited function.
  if (!Object.hasOwn(shapes, name)) return undefined;
  // Four numbers in a row share a build and go through the tints. Number 7 gives the fourth tint
  // and build 1, number 8 the first tint and build 2.
  const picture = shapes[name as Shape](
    tints[Number(number) % tints.length] as Tint,
    Math.floor(Number(number) / 4),
  );
  // Later elements cover earlier ones, so the ground and the shadow come before the picture.
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240" font-family="sans-serif">' +
    '<defs><radialGradient id="g" cy=".42" r=".75"><stop stop-color="#fff"/><stop offset="1" stop-color="#ebe6dd"/>' +
    '</radialGradient></defs><rect width="240" height="240" fill="url(#g)"/>' +
    `<ellipse cx="120" cy="205" rx="86" ry="7" fill="#0000001c"/>${picture}</svg>`
  );
}
