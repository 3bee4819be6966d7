import { createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** Stands for react-native-svg in a browser, which draws these elements by itself. */
export default function Svg({ style, ...props }: SvgProps) {
  // As on phones, a long text beside it doesn't squeeze it.
  return createElement('svg', { ...props, style: { flexShrink: 0, ...StyleSheet.flatten(style) } } as object);
}

export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const G = 'g';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Pattern = 'pattern';
export const Rect = 'rect';
export const Stop = 'stop';
export const Text = 'text';
