import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import type { PhotoTarget } from './storePhoto';
import { UploadTile } from './UploadTile';
import { useUploads } from './useUploads';

interface TileLook {
  /** Drawn in the tile in place of the plus. */
  children?: ReactNode;
  /** What the photo is, for screen readers. */
  label?: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tile for one photo. While it is on its way the user can go on, or stop it. */
export function PhotoInput({ ossPath, hideLibraryButton, onUpload, ...look }: PhotoTarget & TileLook) {
  const { uploads, take } = useUploads({ ossPath, hideLibraryButton, onUpload });
  const [upload] = uploads;
  if (upload) return <UploadTile upload={upload} style={[styles.tile, look.style]} />;
  return <TakeTile {...look} onPress={take} />;
}

/** Asks for a photo. */
export const TakeTile = ({
  children,
  label = '上传照片',
  iconColor = theme.border_color_base,
  style,
  onPress,
}: TileLook & { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, style, pressed && styles.pressed]}
  >
    {children ?? <Svg type="antplus" size={40} color={iconColor} />}
  </Pressable>
);

const styles = createStyles({
  tile: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.border_color_base,
  },
  pressed: { opacity: 0.6 },
});
