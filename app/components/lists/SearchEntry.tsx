/*
 * Draws a button that passes for a search field: the placeholder is plain text, nothing can be
 * typed, and a tap anywhere on the strip calls `onPress`. The placeholder doubles as the label for
 * screen readers.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';

interface SearchEntryProps {
  placeholder: string;
  onPress: () => void;
  /**
   * Merged after the strip's own style, so it wins where both set a property.
   */
  style?: StyleProp<ViewStyle>;
}

/** Looks like a search field and opens the screen that searches. */
export function SearchEntry({ placeholder, onPress, style }: SearchEntryProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={placeholder}
      style={[styles.strip, style]}
      onPress={onPress}
    >
      <View style={styles.box}>
        <Svg type="antkeluoic_sousuo" size={18} color={theme.input_color_placeholder} />
        <Text style={styles.text} numberOfLines={1}>
          {placeholder}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The strip takes the taps, so its `minHeight` sets the touch area independently of the 34-high
 * box.
 */
const styles = createStyles({
  strip: { minHeight: theme.touch, justifyContent: 'center', paddingHorizontal: theme.padding },
  box: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 8,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  text: { flex: 1, fontSize: 14, color: theme.color_text_caption },
});
