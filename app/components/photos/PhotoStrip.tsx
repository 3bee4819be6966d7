import { Image } from 'framework/ui-kit/Image';
import { ImageViewer } from 'framework/ui-kit/ImageViewer';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable } from 'react-native';

interface PhotoStripProps {
  /**
   * A smaller picture for the strip may stand beside the one for the viewer, which shows the photos of one group;
   * its name takes the place of `label`.
   */
  photos: readonly { url?: string; thumbnail?: string; group?: string }[];
  /** What the photos are, for screen readers. */
  label?: string;
  /** The photos don't belong together: the viewer shows the one that was pressed, and no way to the others. */
  alone?: boolean;
}

/** A record's photos in one row; a tap shows them full screen. */
export function PhotoStrip({ photos, label = '照片', alone }: PhotoStripProps) {
  const [viewed, setViewed] = useState<number>();
  const placeInGroup = (place: number) =>
    photos.slice(0, place).filter(({ group }) => group === photos[place]?.group).length;
  return (
    <>
      <ScrollView horizontal contentContainerStyle={styles.row}>
        {photos.map(({ url, thumbnail = url, group = label }, place) => (
          <Pressable
            key={place}
            accessibilityRole="button"
            accessibilityLabel={`${group}${placeInGroup(place) + 1}`}
            onPress={() => setViewed(place)}
          >
            <Image
              source={{ uri: thumbnail }}
              width={80}
              height={80}
              resizeMode="cover"
              style={styles.photo}
            />
          </Pressable>
        ))}
      </ScrollView>
      {viewed !== undefined && (
        <ImageViewer
          imageUrls={
            alone
              ? photos.slice(viewed, viewed + 1)
              : photos.filter(({ group }) => group === photos[viewed]?.group)
          }
          index={alone ? 0 : placeInGroup(viewed)}
          onCancel={() => setViewed(undefined)}
        />
      )}
    </>
  );
}

const styles = createStyles({
  row: { gap: 12, padding: theme.padding },
  photo: { borderRadius: theme.radius },
});
