// @ts-expect-error: only react-native-web has `unstable_createElement`.
import { unstable_createElement as createElement, type ImageProps } from 'react-native';

const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'none',
  none: 'none',
};

/** The last pictures that loaded: the browser lets go of those that no row shows, and would read them anew. */
const kept = new Map<string, HTMLImageElement>();
const KEPT = 200;

function keep(picture: HTMLImageElement) {
  kept.delete(picture.src);
  kept.set(picture.src, picture);
  if (kept.size > KEPT) kept.delete(kept.keys().next().value as string);
}

/** The browser's own picture: react-native-web draws three elements for one and measures them. */
export const Picture = ({ source, resizeMode = 'cover', style, onLoad, onError, ...rest }: ImageProps) =>
  createElement('img', {
    src: (source as { uri: string }).uri,
    alt: rest.accessibilityLabel ?? '',
    draggable: false,
    onLoad(event: Parameters<NonNullable<typeof onLoad>>[0]) {
      keep(event.target as unknown as HTMLImageElement);
      onLoad?.(event);
    },
    onError,
    style: [{ objectFit: fits[resizeMode] }, style],
  });
