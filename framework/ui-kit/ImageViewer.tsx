/*
 * Lays the pictures side by side in one row inside a portal and shifts that row by the pager's
 * `x`. The window size feeds both the pager and the zoom, and these two, together with the layer's
 * ref, feed the gesture handlers on the view around the row. `pager.index` then decides which
 * picture takes the zoom, which pictures are mounted and what number is shown. Closing only calls
 * `onCancel`; no visible state is kept here.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from './IconButton';
import { Image } from './Image';
import { ownSwipe } from './ownSwipe';
import { Portal } from './Portal';
import { ScrollView } from './scrolling';
import { createStyles } from './styles';
import { theme } from './theme';
import { useDialog } from './useDialog';
import { usePager } from './usePager';
import { usePictureGestures } from './usePictureGestures';
import { useZoom } from './useZoom';

interface ImageViewerProps {
  /**
   * An entry without a `url` still takes up its place in the row and counts in the page number.
   */
  imageUrls: readonly { url?: string }[];
  /** The picture shown first. */
  index?: number;
  /** Asked for by the close button and the back button; the owner takes the viewer away. */
  onCancel: () => void;
  /** Text below the picture. */
  context?: string;
  /** Doesn't say which of the pictures shows. */
  disablePageNum?: boolean;
}

/** Pictures over the whole screen, to swipe through and to enlarge. */
export const ImageViewer = (props: ImageViewerProps) => (
  <Portal>
    <Viewer {...props} />
  </Portal>
);

function Viewer({ imageUrls, index = 0, onCancel, context, disablePageNum }: ImageViewerProps) {
  // The same width sizes the box of every picture and goes to the pager. The two must stay equal,
  // or a page would no longer line up with a picture.
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  // Constantly `true`, because the viewer is mounted only while it is open.
  const layer = useDialog(true, onCancel);
  const pager = usePager({ count: imageUrls.length, width, first: index });
  const zoom = useZoom(width, height);
  const gestures = usePictureGestures(layer, pager, zoom);
  // One zoom serves all pictures, applied to whichever is current. Without this run on a change of
  // page, the next picture would take over the enlargement of the last; a turned screen changes
  // the measures it was made for.
  useEffect(zoom.reset, [pager.index, width, height]);

  // The number, the text and the close button come after the window, so they are drawn over the
  // pictures and lie outside the view that carries the gesture handlers.
  return (
    <View ref={layer} role="dialog" aria-modal aria-label="查看图片" style={styles.layer}>
      <View style={styles.window} {...gestures}>
        <Animated.View ref={ownSwipe} style={[styles.row, { transform: [{ translateX: pager.x }] }]}>
          {imageUrls.map(({ url }, place) => {
            // Only the current picture is zoomed and open to screen readers, while its neighbours
            // are mounted too, ready for a swipe. With index 2 of five pictures, places 1, 2 and 3
            // hold an `Image`; 0 and 4 stay empty boxes of full width, which keeps the later ones
            // at their offsets.
            const shown = place === pager.index;
            return (
              <Animated.View
                key={place}
                aria-hidden={!shown}
                style={[{ width, height }, shown && { transform: zoom.transform }]}
              >
                {Math.abs(place - pager.index) <= 1 && (
                  <Image
                    full
                    source={{ uri: url }}
                    style={{ width, height, backgroundColor: 'transparent' }}
                  />
                )}
              </Animated.View>
            );
          })}
        </Animated.View>
      </View>
      {imageUrls.length > 1 && !disablePageNum && (
        <Text style={[styles.number, { top: top + 24 }]}>
          {pager.index + 1}/{imageUrls.length}
        </Text>
      )}
      {!!context && (
        <ScrollView style={[styles.context, { paddingBottom: bottom }]}>
          <Text style={styles.contextText}>{context}</Text>
        </ScrollView>
      )}
      <IconButton
        icon="close"
        label="关闭"
        size={22}
        color={theme.white}
        onPress={onCancel}
        style={[styles.close, { top: top + 12 }]}
      />
    </View>
  );
}

/**
 * In a browser, `touchAction: 'none'` keeps the page from panning or pinching by itself, so the
 * touches reach the gesture handlers.
 */
const styles = createStyles({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  window: { flex: 1, overflow: 'hidden', touchAction: 'none', userSelect: 'none' } as ViewStyle,
  row: { flexDirection: 'row' },
  number: {
    position: 'absolute',
    alignSelf: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: theme.white,
  },
  context: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 100,
    padding: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  contextText: { fontSize: theme.font_size_base, lineHeight: 21, color: theme.white },
  close: {
    position: 'absolute',
    right: 8,
    borderRadius: theme.touch / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
