import { type CdnOptions, formatCdn, type Watermark } from 'framework/core/formatCdn';
import type { ImageResizeMode } from 'react-native';
import { getWindowWidth } from './styles';

const corners = {
  topLeftWatermark: 'nw',
  topRightWatermark: 'ne',
  bottomLeftWatermark: 'sw',
  bottomRightWatermark: 'se',
};
type Corner = keyof typeof corners;

/** How the picture store is asked for a picture. */
export interface PictureOptions {
  /** As it is stored. Otherwise the store makes a copy in the size that is drawn. */
  full?: boolean;
  /** Pictures in the corners, each a quarter as wide as this one and 12 from its edges unless its place says else. */
  watermark?: {
    watermarks?: { [Name in Corner]?: { url: string } };
    watermarkPosition?: { [Name in Corner]?: { percent?: number; x?: number; y?: number } };
  };
  extraOptions?: CdnOptions;
}

const marksOf = ({ watermarks = {}, watermarkPosition = {} }: NonNullable<PictureOptions['watermark']>) =>
  Object.fromEntries(
    Object.entries(watermarks).map(([name, { url }]): [string, Watermark] => {
      const { percent = 25, ...offset } = watermarkPosition[name as Corner] ?? {};
      return [
        name,
        { image: url, position: corners[name as Corner], percent, offset: { x: 12, y: 12, ...offset } },
      ];
    }),
  );

/** Two of the picture's for each of the layout's: screens are fine. */
const pixels = (length: unknown) => (typeof length === 'number' ? 2 * Math.trunc(length) : undefined);

/** Where a picture for a box of this size comes from; a height that isn't known follows from the width. */
export function pictureAddress(
  uri: string | null | undefined,
  box: { width: unknown; height?: unknown },
  resizeMode: ImageResizeMode,
  { full, watermark = {}, extraOptions }: PictureOptions,
): string | undefined {
  if (!uri) return undefined;
  if (full) return uri.replace(/^\/\//, 'http://');
  const width = pixels(box.width) ?? pixels(getWindowWidth());
  const height = pixels(box.height);
  const resizeM = height && resizeMode === 'cover' ? 'fill' : 'lfit';
  return formatCdn(uri, width, height, marksOf(watermark), { resizeM, ...extraOptions });
}
