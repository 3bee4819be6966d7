import { Dimensions, PixelRatio, StyleSheet } from 'react-native';

/**
 * Lengths are written for a window 375 wide. Narrow and wide phones scale them a little,
 * on whole device pixels, so that hairlines stay sharp and text stays readable.
 */
const scale = Math.min(Math.max(Dimensions.get('window').width / 375, 0.92), 1.08);

export const rem = (length: number) => PixelRatio.roundToNearestPixel(length * scale);

const unscaled = new Set(['flex', 'flexGrow', 'flexShrink', 'opacity', 'zIndex', 'aspectRatio', 'elevation']);

const convert = (style: object): object =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [
      name,
      typeof value !== 'number' || unscaled.has(name) || Math.abs(value) <= 1 ? value : rem(value),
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
