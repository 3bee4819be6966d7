import type { UploadedPhoto } from 'framework/core/upload';
import { Image } from 'framework/ui-kit/Image';
import { ImageViewer } from 'framework/ui-kit/ImageViewer';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useRef, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { DeleteMark } from './DeleteMark';
import { TakeTile } from './PhotoInput';
import { UploadTile } from './UploadTile';
import { useUploads } from './useUploads';

interface PhotoGridProps<Photo extends UploadedPhoto> {
  images?: readonly Photo[];
  /** The upload tile shows while there are fewer. */
  max?: number;
  /** Gets the new list; the grid shows it once it comes back as `images`. */
  onChangeFile: (images: (Photo | UploadedPhoto)[]) => void;
  ossPath: string;
  /** What the photos are of: the upload tile's text and part of the tip. */
  title?: string;
  /** What the photos should show; the tip's end. */
  info?: string;
  /** Says below the photos how many there may be, in words of its own or in the usual ones. */
  tips?: boolean | string;
  hideLibraryButton?: boolean;
  /** The form doesn't show the grid now, and can be saved without what is still on its way. */
  hidden?: boolean;
  /** A tap on a photo shows it full screen. */
  viewable?: boolean;
}

/** The photos of a form, each with a delete mark, and a tile for the next one. */
export function PhotoGrid<Photo extends UploadedPhoto = UploadedPhoto>({
  images = [],
  max = 0,
  onChangeFile,
  ossPath,
  title,
  info,
  tips = false,
  hideLibraryButton,
  hidden,
  viewable = false,
}: PhotoGridProps<Photo>) {
  const [viewed, setViewed] = useState<Photo>();
  const label = title ?? '上传照片';
  // Two photos may arrive before the form has given the first one back.
  const list = useRef(images);
  list.current = images;
  const change = (next: (Photo | UploadedPhoto)[]) => {
    list.current = next as Photo[];
    onChangeFile(next);
  };
  const { uploads, take } = useUploads({
    ossPath,
    hideLibraryButton,
    hidden,
    onUpload: (photo) => change([...list.current, photo]),
  });
  return (
    <View>
      <View style={styles.grid}>
        {images.map((photo, place) => (
          <View key={photo.url}>
            <Pressable
              accessibilityRole={viewable ? 'button' : 'image'}
              accessibilityLabel={`${title ?? '照片'}${place + 1}`}
              disabled={!viewable}
              onPress={() => setViewed(photo)}
            >
              <Image
                source={{ uri: photo.url }}
                width={80}
                height={80}
                resizeMode="cover"
                style={styles.image}
              />
            </Pressable>
            <DeleteMark
              label="删除"
              onPress={() => change(list.current.filter((other) => other !== photo))}
            />
          </View>
        ))}
        {uploads.map((upload) => (
          <UploadTile key={upload.id} upload={upload} style={styles.upload} />
        ))}
        {images.length + uploads.length < max && (
          <TakeTile label={label} onPress={take} style={styles.input}>
            <Svg type="antcamera" size={36} color={theme.input_color_placeholder} />
            <Text style={styles.inputText}>{label}</Text>
          </TakeTile>
        )}
      </View>
      {tips && (
        <Text style={styles.tip}>
          PS:
          {typeof tips === 'string'
            ? tips
            : `${title ? `${title} ` : ''}最多可上传${max}张照片${info ? `，照片内容：${info}` : ''}`}
        </Text>
      )}
      {viewed && <ImageViewer imageUrls={[viewed]} onCancel={() => setViewed(undefined)} />}
    </View>
  );
}

const styles = createStyles({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginVertical: 10 },
  image: { borderRadius: theme.radius },
  upload: { width: 80, height: 80 },
  input: { gap: 4, borderWidth: 0, borderRadius: theme.radius, backgroundColor: theme.header_bg_color },
  inputText: { fontSize: theme.font_size_caption, textAlign: 'center', color: theme.gray },
  tip: {
    marginBottom: theme.margin * 1.5,
    fontSize: theme.font_size_caption_sm,
    lineHeight: 15,
    color: theme.color_text_secondary,
  },
});
