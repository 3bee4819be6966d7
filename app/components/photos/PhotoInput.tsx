import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { type PhotoTarget, takePhoto } from './takePhoto';

interface PhotoInputProps extends PhotoTarget {
  /** Drawn in the tile in place of the plus. */
  children?: ReactNode;
  /** What the photo is, for screen readers. */
  label?: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A tile that takes a photo and hands it over once it is stored. */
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
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => takePhoto({ ...target, onUpload: (photo) => latest.current?.(photo) })}
      style={({ pressed }) => [styles.tile, style, pressed && styles.pressed]}
    >
      {children ?? <Svg type="antplus" size={40} color={iconColor} />}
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
  pressed: { opacity: 0.6 },
});
