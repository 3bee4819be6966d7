import { isHighSpeedNetwork } from './network';
import { isWeb } from './platform';

/** A picture that the storage draws on another one. */
export interface Watermark {
  /** Its address. */
  image: string;
  /** The corner: "nw", "ne", "sw" or "se". */
  position?: string;
  /** Its width, of the picture's 100. */
  percent: number;
  offset: { x?: number; y?: number };
}

export interface CdnOptions {
  /** How the picture gets into the size: "lfit" fits it in, "fill" cuts off what stands out, "fixed" stretches it. */
  resizeM?: string;
}

/** Stands for a picture that has no address. */
const PLACEHOLDER = 'https://static.korlo.example/no-picture.png';
const PROCESS = '?x-oss-process=image';
const LONGEST_SIDE = 4096;

const isAndroidWeb = isWeb && /Android|Adr/.test(globalThis.navigator?.userAgent ?? '');

/** A step of the storage's picture processing; a parameter without a value is left out, an empty one is its name. */
const step = (name: string, parameters: Record<string, string | number | undefined>) =>
  `/${name},${Object.entries(parameters)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => (value === '' ? key : `${key}_${value}`))
    .join(',')}`;

const side = (length?: number) => (length ? Math.min(Math.round(length), LONGEST_SIDE) : undefined);

const urlSafeBase64 = (text: string) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(text)))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');

function watermarkStep({ image, position = 'nw', percent, offset }: Watermark, width = 0) {
  const path = image.replace(/^.*?\/\/.*\.com\//, '');
  const mark = `${path}${PROCESS}/resize,w_${Math.round((width * percent) / 100)}`;
  return step('watermark', { image: urlSafeBase64(mark), g: position, x: offset.x, y: offset.y });
}

/**
 * The address under which the object storage yields a picture in this size, in pixels. What lies on the device, or
 * already says how it is wanted, keeps its address.
 */
export function formatCdn(
  address: string | null | undefined,
  width?: number,
  height?: number,
  watermarks: Record<string, Watermark> = {},
  { resizeM = 'fixed' }: CdnOptions = {},
): string {
  if (!address) return PLACEHOLDER;
  if (/^(?!https?:)[a-z]+:/i.test(address) || address.includes('?')) return address;
  const format = isAndroidWeb ? 'webp' : /\.png$/i.test(address) ? 'png' : undefined;
  return [
    // A phone has no scheme of its own to add.
    address.replace(/^\/\//, 'http://'),
    PROCESS,
    step('resize', { m: resizeM, limit: 0, w: side(width), h: side(height) }),
    format && step('format', { [format]: '' }),
    !isHighSpeedNetwork() && step('quality', { q: 50 }),
    ...Object.values(watermarks).map((watermark) => watermarkStep(watermark, width)),
  ]
    .filter(Boolean)
    .join('');
}

/** The small copy of a picture that lists of goods and records share. */
export const thumbnailOf = (address: string) => `${address}${PROCESS}/resize,m_lfit,h_80,w_80`;

/** A copy that fills a phone's screen, of a photo that may be much larger. */
export const screenCopyOf = (address: string) => `${address}${PROCESS}/resize,m_lfit,w_1600,limit_0`;
