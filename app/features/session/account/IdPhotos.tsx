/*
 * Shows the two sides of an identity card, each as a picture with a delete mark or as an upload
 * tile. The photos are kept as JSON text by the parent: an upload is turned into text and passed
 * up, and photoOf reads the text back on the next render. Nothing is stored here, so a tile
 * changes only when the parent hands down a new text.
 */
import { DeleteMark } from 'app/components/photos/DeleteMark';
import { PhotoInput } from 'app/components/photos/PhotoInput';
import { Image } from 'framework/ui-kit/Image';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { photoOf } from './account';

/**
 * Deleting a photo reports null, while undefined stands for a field that holds nothing yet; both
 * lead to the upload tile.
 */
type Copy = string | null | undefined;

interface IdPhotosProps {
  /** JSON texts of the stored photos. */
  front: Copy;
  back: Copy;
  /**
   * Each call carries just the side that changed. The parent has to merge it, or the other side
   * would be lost.
   */
  onChange: (change: { idCopyFront?: Copy; idCopyBack?: Copy }) => void;
}

/** Both sides of the identity card. */
export const IdPhotos = ({ front, back, onChange }: IdPhotosProps) => (
  <View style={styles.block}>
    <View style={styles.photos}>
      <IdPhoto label="身份证正面" copy={front} onChange={(idCopyFront) => onChange({ idCopyFront })} />
      <IdPhoto label="身份证背面" copy={back} onChange={(idCopyBack) => onChange({ idCopyBack })} />
    </View>
    <Text style={styles.note}>* 上传身份证信息不得超过50K(必填)</Text>
  </View>
);

function IdPhoto({ label, copy, onChange }: { label: string; copy: Copy; onChange: (copy: Copy) => void }) {
  // Unreadable text and a photo without a url also give undefined: '{"url":"a.jpg"}' shows a
  // picture, '{}' shows the upload tile.
  const photo = photoOf(copy);
  if (!photo)
    return (
      <PhotoInput
        ossPath="user_"
        label={label}
        onUpload={(stored) => onChange(JSON.stringify(stored))}
        style={styles.tile}
      >
        <Svg type="antidCard" size={36} color={theme.input_color_placeholder} />
        <Text style={styles.tileText}>{label}</Text>
      </PhotoInput>
    );
  return (
    <View style={styles.tile}>
      <Image source={{ uri: photo.url }} width={80} height={80} resizeMode="cover" />
      <DeleteMark label={`删除${label}`} onPress={() => onChange(null)} />
    </View>
  );
}

const styles = createStyles({
  block: { gap: 8, padding: theme.padding },
  photos: { flexDirection: 'row', gap: 12 },
  tile: {
    width: 80,
    height: 80,
    gap: 4,
    borderWidth: 0,
    borderRadius: theme.radius,
    overflow: 'hidden',
    backgroundColor: theme.fill_grey,
  },
  tileText: { fontSize: 12, lineHeight: 16, color: theme.gray },
  note: { fontSize: 12, lineHeight: 16, color: theme.gray },
});
