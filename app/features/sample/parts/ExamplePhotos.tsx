/*
 * Shows a line of text that opens an image viewer over the example pictures. The viewer is mounted
 * just while it is open, so each opening starts with a new one, and cancelling it unmounts it.
 */
import type { Picture } from 'app/features/config/configCenterService';
import { ImageViewer } from 'framework/ui-kit/ImageViewer';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';

/** Leads to pictures of how the photos should look, where there are any. */
export function ExamplePhotos({ photos }: { photos: readonly Picture[] }) {
  const [open, setOpen] = useState(false);
  // The state hook has to stay above this return: the pictures may arrive on a later render, and
  // React needs the same hooks in the same order each time.
  if (!photos.length) return null;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={() => setOpen(true)}
        style={({ pressed }) => [styles.line, pressed && styles.pressed]}
      >
        <Text style={styles.text}>
          *点此查看 <Text style={styles.link}>照片示例</Text>
        </Text>
      </Pressable>
      {open && <ImageViewer imageUrls={photos} onCancel={() => setOpen(false)} />}
    </>
  );
}

const styles = createStyles({
  line: {
    minHeight: theme.touch,
    marginTop: -12,
    justifyContent: 'center',
    paddingHorizontal: theme.padding,
  },
  pressed: { opacity: 0.5 },
  text: { fontSize: 12, lineHeight: 18, color: theme.gray },
  link: { color: theme.brown },
});
