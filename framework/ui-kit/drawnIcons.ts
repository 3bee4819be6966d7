/*
 * Builds glyphs from SVG path strings: small helpers give circles, line drawings and medals, and
 * the table puts them together by name. Shapes joined into one `d` can cut holes in each other,
 * while separate paths are painted one over the other. The glyph type is imported as a type only,
 * since `icons.ts` loads this table at run time and a real import would close a circle.
 */
import type { Glyph } from './icons';

/** Box and line of the icon family, so that what is drawn here stands beside it unnoticed. */
const BOX = '64 64 896 896';
/**
 * As wide as the band of `ring(448, 376)`, 448 − 376 = 72, so lines and rings look equally heavy.
 */
const LINE = 72;

/**
 * Two half circles, from the top down and back up, clockwise round 512,512.
 */
const disc = (r: number) => `M512 ${512 - r}a${r} ${r} 0 1 1 0 ${2 * r}a${r} ${r} 0 1 1 0-${2 * r}z`;
/**
 * The same circle anticlockwise. Under SVG's default fill rule opposite directions cancel out,
 * which leaves the inside of a `ring` empty.
 */
const hole = (r: number) => `M512 ${512 - r}a${r} ${r} 0 1 0 0 ${2 * r}a${r} ${r} 0 1 0 0-${2 * r}z`;
const ring = (outer: number, inner: number) => disc(outer) + hole(inner);
/**
 * Runs anticlockwise too: joined to a `disc` it is cut out of it, in a path of its own it is
 * filled.
 */
const tick = 'M456 696l272-272-48-48-224 224-112-112-48 48z';

const lines = (...paths: string[]): Glyph => ({
  viewBox: BOX,
  paths: paths.map((d) => ({ d, stroke: LINE })),
});

/**
 * The order counts: ribbon, disc over its ends, digit on top. The disc spans 264 to 952 from top
 * to bottom, so a digit has to be centred near 608 and not 512.
 */
const medal = (colour: string, digit: string): Glyph => ({
  paths: [
    { d: 'M208 64h236l112 232-180 128zM816 64H580L468 296l180 128z', fill: '#F7752D' },
    { d: 'M512 264a344 344 0 1 1 0 688a344 344 0 1 1 0-688z', fill: colour },
    { d: digit, fill: '#FFFFFF', stroke: 84 },
  ],
});

/** The glyphs that the icon family lacks. */
export const drawnIcons = {
  weixuanze: { paths: [{ d: ring(409.6, 358.4), fill: '#999999' }] },
  xuanze: { paths: [{ d: disc(409.6) + tick, fill: '#E61818' }] },
  bukexuanzhong: {
    paths: [
      { d: disc(384), fill: '#EFEFEF' },
      { d: ring(409.6, 358.4), fill: '#DDDDDD' },
    ],
  },
  xuanzhongdisable: {
    paths: [
      { d: disc(384), fill: '#EFEFEF' },
      { d: ring(409.6, 358.4), fill: '#DDDDDD' },
      { d: tick, fill: '#CCCCCC' },
    ],
  },
  antkeluoic_duoxuan: { viewBox: BOX, paths: [{ d: ring(448, 376) }] },
  antyuanxuankuang1: { viewBox: BOX, paths: [{ d: ring(448, 376) }] },

  // Wider than high, for the flat boxes they are drawn in.
  antkeluoic_caretdown: { viewBox: '96 256 832 512', paths: [{ d: 'M160 336l352 352 352-352', stroke: 88 }] },
  antkeluoic_caretup: { viewBox: '96 256 832 512', paths: [{ d: 'M160 688l352-352 352 352', stroke: 88 }] },

  /** A cooker hood over its hob. */
  antkeluoic_chudian: lines(
    'M404 372V116h216v256',
    'M404 372L148 584v104h728V584L620 372z',
    'M148 584h728',
    'M264 892h496',
  ),
  /** A wall-hung water heater with its flame and pipes. */
  antkeluoic_reshuiqi: lines(
    'M228 116h568v632H228z',
    'M512 284c92 92 120 140 120 196a120 120 0 0 1-240 0c0-56 28-104 120-196z',
    'M392 748v180M632 748v180',
  ),

  noPicture: lines(
    'M308 196h584v584',
    'M132 244v584h584',
    'M132 724l212-212 132 132',
    'M892 640L760 508l-52 52',
    'M132 132l760 760',
  ),

  antpaiming1: medal('#E6BD7B', 'M436 528l92-68v304'),
  antpaiming2: medal(
    '#D8C5A7',
    'M412 528c8-56 48-84 100-84 60 0 100 36 100 88 0 44-24 76-72 120L412 768h208',
  ),
  antpaiming3: medal(
    '#C0A570',
    'M416 492c20-32 52-48 96-48 56 0 96 28 96 76s-40 76-104 76c72 0 116 32 116 88 0 52-44 88-108 88-48 0-84-20-108-56',
  ),
} satisfies Record<string, Glyph>;
