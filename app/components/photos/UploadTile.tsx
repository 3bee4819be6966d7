/*
 * Shows the picked picture under a dark veil: a spinner and progress bar while it is being sent, a
 * retry press once `failed` is set. The tile has no state; `useUploads` replaces the `upload`
 * entry as `sent` and `failed` change, and `stop` removes it, which takes the tile away. The
 * delete mark stands last and outside the branch, so it lies above the veil in both states.
 */
import { ProgressBar } from 'framework/ui-kit/ProgressBar';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import {
  ActivityIndicator,
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { DeleteMark } from './DeleteMark';
import type { Upload } from './useUploads';

/** A photo on its way, and the cross that stops it. One that failed is sent again by a press. */
export const UploadTile = ({ upload, style }: { upload: Upload; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Image source={{ uri: upload.picture }} style={[StyleSheet.absoluteFill, styles.picture]} />
    {upload.failed ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="重新上传"
        onPress={upload.retry}
        style={({ pressed }) => [StyleSheet.absoluteFill, styles.veil, pressed && styles.pressed]}
      >
        <Svg type="antsync" size={22} color={theme.white} />
        <Text style={styles.text}>点击重试</Text>
      </Pressable>
    ) : (
      <View style={[StyleSheet.absoluteFill, styles.veil]}>
        <ActivityIndicator color={theme.white} />
        <ProgressBar percent={upload.sent} accessibilityLabel="图片上传中..." style={styles.bar} />
      </View>
    )}
    <DeleteMark label="取消上传" onPress={upload.stop} />
  </View>
);

/**
 * The picture and veil fill the outer View absolutely, so the caller's `style` has to supply the
 * size. In an 80 wide tile the bar is 64 wide.
 */
const styles = createStyles({
  picture: { borderRadius: theme.radius },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: theme.radius,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  pressed: { opacity: 0.7 },
  text: { fontSize: 12, lineHeight: 16, color: theme.white },
  bar: { position: 'absolute', left: 8, right: 8, bottom: 8, height: 4 },
});
