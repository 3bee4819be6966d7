import { ProgressBar } from 'framework/ui-kit/ProgressBar';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { ActivityIndicator, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DeleteMark } from './DeleteMark';
import type { Upload } from './useUploads';

/** A photo on its way, and the cross that stops it. */
export const UploadTile = ({ upload, style }: { upload: Upload; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Image source={{ uri: upload.picture }} style={[StyleSheet.absoluteFill, styles.picture]} />
    <View style={[StyleSheet.absoluteFill, styles.veil]}>
      <ActivityIndicator color={theme.white} />
      <ProgressBar percent={upload.sent} accessibilityLabel="图片上传中..." style={styles.bar} />
    </View>
    <DeleteMark label="取消上传" onPress={() => upload.sending.abort()} />
  </View>
);

const styles = createStyles({
  picture: { borderRadius: theme.radius },
  veil: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  bar: { position: 'absolute', left: 8, right: 8, bottom: 8, height: 4 },
});
