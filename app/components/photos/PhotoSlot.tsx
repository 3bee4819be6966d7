/*
 * Draws either the tile that asks for a photo or the stored picture, depending solely on whether
 * `photo` is set. A finished upload and a press on the delete mark both leave through `onChange`;
 * the slot keeps no copy, so it changes once its owner hands back a new `photo`.
 */
import type { UploadedPhoto } from 'framework/core/upload';
import { Image } from 'framework/ui-kit/Image';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { DeleteMark } from './DeleteMark';
import { PhotoInput } from './PhotoInput';
import type { PhotoTarget } from './storePhoto';

interface PhotoSlotProps<Photo> extends Omit<PhotoTarget, 'onUpload'> {
  /** What the photo is to show. */
  label: string;
  icon: string;
  photo?: Photo;
  /**
   * Gets the stored photo after an upload and `undefined` after a deletion, so the owner must take
   * `undefined` as "now empty".
   */
  onChange: (photo?: UploadedPhoto) => void;
}

/** The place of one certain photo in a form: a tile that asks for it, then the photo with a delete mark. */
export function PhotoSlot<Photo extends UploadedPhoto>({
  label,
  icon,
  photo,
  onChange,
  ...target
}: PhotoSlotProps<Photo>) {
  // PhotoInput also draws the running or failed upload; once `photo` is set it unmounts, which
  // aborts whatever it is still sending.
  if (!photo)
    return (
      <PhotoInput {...target} label={label} onUpload={onChange} style={styles.tile}>
        <Svg type={icon} size={36} color={theme.input_color_placeholder} />
        <Text style={styles.text}>{label}</Text>
      </PhotoInput>
    );
  return (
    <View style={styles.tile}>
      <Image source={{ uri: photo.url }} width={80} height={80} resizeMode="cover" />
      <DeleteMark label={`删除${label}`} onPress={() => onChange(undefined)} />
    </View>
  );
}

const styles = createStyles({
  tile: {
    width: 80,
    height: 80,
    gap: 4,
    borderWidth: 0,
    borderRadius: theme.radius,
    overflow: 'hidden',
    backgroundColor: theme.fill_grey,
  },
  text: { fontSize: 12, lineHeight: 16, color: theme.gray },
});
