import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

interface TapAreaProps {
  /** Without it the area is plain, and whatever stands in it can be used. */
  onPress?: () => void;
  /** Makes it a tick box. */
  checked?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Content that is a button where there is something to do. */
export const TapArea = ({ onPress, checked, disabled, style, children }: TapAreaProps) =>
  onPress ? (
    <Pressable
      accessibilityRole={checked === undefined ? 'button' : 'checkbox'}
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    >
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  );
