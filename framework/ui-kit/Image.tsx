import { useEffect, useState } from 'react';
import {
  type ImageStyle,
  Image as ImageView,
  type StyleProp,
  StyleSheet,
  View,
  type ImageProps as ViewImageProps,
  type ViewStyle,
} from 'react-native';
import { Picture } from './Picture';
import { type PictureOptions, pictureAddress } from './pictureAddress';
import { Svg } from './Svg';
import { rem } from './styles';
import { theme } from './theme';

export interface ImageProps
  extends Omit<ViewImageProps, 'source' | 'style' | 'width' | 'height'>,
    PictureOptions {
  /** A local picture, or an address; without one the not-found picture shows. */
  source?: number | { uri?: string | null };
  /** Design lengths, 100 when `style` has none either. */
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  /** The height follows the picture's proportion. */
  dynamic?: boolean;
}

/** Pictures that have loaded once stand at once when a list draws their row again. */
const loaded = new Set<number | string>();

/** A picture in a box that keeps its size: quiet while it loads, and when there is none. */
export function Image({
  source,
  width = 100,
  height = 100,
  style,
  dynamic = false,
  resizeMode = dynamic ? 'cover' : 'contain',
  full,
  watermark,
  extraOptions,
  onLoad,
  onError,
  ...rest
}: ImageProps) {
  const given = StyleSheet.flatten(style) ?? {};
  const box = {
    width: given.width ?? rem(width),
    height: given.height ?? (given.aspectRatio ? undefined : rem(height)),
  };
  const sized = dynamic ? { width: box.width } : box;
  const address =
    typeof source === 'object'
      ? pictureAddress(source.uri, sized, resizeMode, { full, watermark, extraOptions })
      : source;
  const [result, setResult] = useState<{ address: number | string; found: boolean }>();
  const tried = result?.address === address;
  const missing = !address || (tried && !result?.found);
  const shown = !missing && (tried || loaded.has(address));

  const proportion = useProportion(dynamic && typeof address === 'string' ? address : undefined);
  if (proportion) box.height = rem(width / proportion);
  const sides = [box.width, box.height].filter((side) => typeof side === 'number');

  if (missing) {
    return (
      <View style={[styles.box, styles.empty, given as ViewStyle, box]}>
        <Svg type="noPicture" size={Math.min(...sides, 120) * 0.36} color={theme.lightgray} />
      </View>
    );
  }
  return (
    <Picture
      {...rest}
      source={typeof address === 'number' ? address : { uri: address }}
      resizeMode={resizeMode}
      onLoad={(event) => {
        loaded.add(address);
        if (!shown) setResult({ address, found: true });
        onLoad?.(event);
      }}
      onError={(event) => {
        setResult({ address, found: false });
        onError?.(event);
      }}
      style={[!shown && styles.empty, given, box]}
    />
  );
}

Image.prefetch = ImageView.prefetch;

/** Width over height, once the picture's own size is known. */
function useProportion(uri: string | undefined) {
  const [proportion, setProportion] = useState<number>();
  useEffect(() => {
    if (!uri) return;
    let current = true;
    ImageView.getSize(
      uri,
      (width, height) => current && height > 0 && setProportion(width / height),
      () => {},
    );
    return () => {
      current = false;
    };
  }, [uri]);
  return uri ? proportion : undefined;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  empty: { backgroundColor: theme.fill_field },
});
