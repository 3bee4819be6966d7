/*
 * Composes sample photos as SVG from a product's own picture, placed once or several times in a
 * simple scene. `samplePhotoOf` packs scene and picture into one file name, and `drawSample` takes
 * that name apart again, so the two must agree on its form. Nothing is stored in between.
 */
import { draw } from './pictures';

/** Draws the photos of a report on a new product: the goods on show, seen from where each photo is taken. */

export const views = ['inside', 'display', 'front', 'left', 'right'] as const;
type View = (typeof views)[number];

/**
 * Takes out the picture's own backdrop, the rectangle filled from `#g`, so that the scene shows
 * behind the goods. `turn` slants the picture by that many degrees.
 */
const put = (picture: string, x: number, y: number, size: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) skewY(${turn})">${picture
    .replace('<svg ', `<svg width="${size}" height="${size}" `)
    .replace(/<rect [^>]*url\(#g\)"\/>/, '')}</g>`;

const wall = (sign: string) =>
  '<rect width="400" height="400" fill="#efe8dc"/><rect y="320" width="400" height="80" fill="#d1c3ab"/>' +
  `<rect x="24" y="24" width="352" height="44" rx="4" fill="#8c6d31"/><text x="200" y="54" font-size="24" text-anchor="middle" fill="#fff">${sign}</text>`;

/**
 * The entrance can be drawn but isn't one of the `views`, so code that walks those doesn't include
 * it.
 */
type Scene = View | 'entrance';

const scenes: Record<Scene, (goods: string) => string> = {
  entrance: (goods) =>
    wall('柯洛厨电专卖店') +
    '<rect x="24" y="88" width="150" height="232" fill="#dfe8ea"/><rect x="226" y="88" width="150" height="232" fill="#dfe8ea"/>' +
    '<rect x="182" y="100" width="36" height="220" fill="#b59a66"/>' +
    put(goods, 34, 150, 130) +
    put(goods, 236, 150, 130),
  inside: (goods) =>
    wall('柯洛厨电') +
    [30, 150, 270].map((x) => put(goods, x, 96, 100)).join('') +
    [30, 210].map((x) => put(goods, x, 216, 150)).join(''),
  display: (goods) => wall('新品展区') + put(goods, 20, 130, 170) + put(goods, 210, 130, 170),
  front: (goods) => put(goods, 10, 10, 380),
  left: (goods) => put(goods, 40, 20, 310, 8),
  right: (goods) => put(goods, 50, 70, 310, -8),
};

/**
 * Only the last part of the path is kept: `left` with `/a/b/7.svg` ends in `left-7.svg`. `draw`
 * must therefore know a picture by its file name alone.
 */
export const samplePhotoOf = (view: Scene, goodsPicture: string) =>
  `/pictures/samples/${view}-${goodsPicture.split('/').at(-1)}`;

/** The picture behind an address of `samplePhotoOf`. */
export function drawSample(file: string): string | undefined {
  const view = (Object.keys(scenes) as Scene[]).find((one) => file.startsWith(`${one}-`));
  // The extra 1 skips the hyphen. An unknown scene stops here, before `draw` is asked.
  const goods = view && draw(file.slice(view.length + 1));
  if (!goods) return undefined;
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400" font-family="sans-serif">' +
    `<rect width="400" height="400" fill="#e6ddcd"/>${scenes[view](goods)}</svg>`
  );
}
