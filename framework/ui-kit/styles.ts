import { Dimensions, PixelRatio, StyleSheet } from 'react-native';
import { theme } from './theme';

/**
 * Lengths are written for a window 375 wide. Narrow and wide phones scale them a little,
 * on whole device pixels, so that hairlines stay sharp and text stays readable.
 */
const scale = Math.min(Math.max(Dimensions.get('window').width / 375, 0.92), 1.08);

export const rem = (length: number) => PixelRatio.roundToNearestPixel(length * scale);

/** On narrow phones small text stays readable, and what can be pressed stays as large as a finger. */
const TEXT = { fontSize: 14, lineHeight: 20 };
const keepsSize = (name: string, length: number) =>
  length <= (TEXT[name as keyof typeof TEXT] ?? 0) ||
  (length === theme.touch && /^(min)?(width|height)$/i.test(name));

const unscaled = new Set(['flex', 'flexGrow', 'flexShrink', 'opacity', 'zIndex', 'aspectRatio', 'elevation']);

const convert = (style: object): object =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      typeof value !== 'number' ||
      unscaled.has(name) ||
      Math.abs(value) <= 1 ||
      (scale < 1 && keepsSize(name, value))
        ? value
        : rem(value),
    ]),
  );

/** The one way to make a style sheet: numbers are design lengths. */
export function createStyles<T extends StyleSheet.NamedStyles<T> | StyleSheet.NamedStyles<unknown>>(
  styles: T & StyleSheet.NamedStyles<unknown>,
): T {
  const converted = Object.entries(styles).map(([name, style]) => [name, convert(style as object)]);
  return StyleSheet.create(Object.fromEntries(converted)) as T;
}

export const getWindowWidth = () => Dimensions.get('window').width;
export const getWindowHeight = () => Dimensions.get('window').height;
