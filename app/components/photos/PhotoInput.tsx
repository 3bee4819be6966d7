import { router } from 'app/router/router';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { DeleteMark } from './DeleteMark';
import { type PhotoTarget, takePhoto } from './takePhoto';
import { countUpload, type Upload } from './uploads';

interface PhotoInputProps extends Omit<PhotoTarget, 'onSending'> {
  /** Drawn in the tile in place of the plus. */
  children?: ReactNode;
  /** What the photo is, for screen readers. */
  label?: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tile that takes a photo and hands it over once it is stored. Until then the user can go on, or stop it. */
export function PhotoInput({
  children,
  label = '上传照片',
  iconColor = theme.border_color_base,
  style,
  onUpload,
  ...target
}: PhotoInputProps) {
  // The form may have changed by the time the photo is stored.
  const latest = useRef(onUpload);
  latest.current = onUpload;
  const [upload, setUpload] = useState<Upload>();
  useEffect(() => upload && countUpload(upload), [upload]);

  const take = () => {
    const screen = router.current()?.key;
    takePhoto({
      ...target,
      onUpload: (photo) => latest.current?.(photo),
      onSending: (sending) => setUpload(sending && { sending, screen }),
    });
  };

  const content = children ?? <Svg type="antplus" size={40} color={iconColor} />;
  if (upload)
    return (
      <View style={[styles.tile, style]}>
        {content}
        <View style={styles.busy} aria-label="图片上传中..." role="progressbar">
          <ActivityIndicator color={theme.white} />
        </View>
        <DeleteMark label="取消上传" onPress={() => upload.sending.abort()} />
      </View>
    );
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={take}
      style={({ pressed }) => [styles.tile, style, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = createStyles({
  tile: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.border_color_base,
  },
  busy: {
    position: 'absolute',
    width: 40,
    height: 40,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  pressed: { opacity: 0.6 },
});
