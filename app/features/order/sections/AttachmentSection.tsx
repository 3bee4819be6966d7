import { RecordSection } from 'app/components/record/RecordSection';
import { Image } from 'framework/ui-kit/Image';
import { ImageViewer } from 'framework/ui-kit/ImageViewer';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { type RecordProps, readRecord } from '../compare';

/** The order's photos; a tap shows them full screen. */
export function AttachmentSection(record: RecordProps) {
  const [viewed, setViewed] = useState<number>();
  const { shown, changed } = readRecord(record);
  const photos = shown.attachmentList ?? [];
  if (!photos.length) return null;
  return (
    <RecordSection label="附件" changed={changed('attachmentList')}>
      <View style={styles.row}>
        {photos.map(({ url }, place) => (
          <Pressable
            key={url}
            accessibilityRole="button"
            accessibilityLabel={`附件${place + 1}`}
            onPress={() => setViewed(place)}
          >
            <Image source={{ uri: url }} width={80} height={80} resizeMode="cover" style={styles.photo} />
          </Pressable>
        ))}
      </View>
      {viewed !== undefined && (
        <ImageViewer imageUrls={photos} index={viewed} onCancel={() => setViewed(undefined)} />
      )}
    </RecordSection>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: theme.padding },
  photo: { borderRadius: theme.radius },
});
