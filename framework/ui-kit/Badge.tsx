import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';

interface BadgeProps {
  /** Without one, or for 0, nothing shows. */
  text?: string | number;
  /** A circle, for a single character. */
  type?: 'circle';
  style?: StyleProp<ViewStyle>;
}

/** A count or a word that draws the eye to what it stands on. */
export const Badge = ({ text, type, style }: BadgeProps) =>
  text ? (
    <View style={[styles.box, type && styles[type], style]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;

const styles = createStyles({
  box: {
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#FAAD14',
  },
  circle: { width: 16, paddingHorizontal: 0 },
  text: { fontSize: 10, lineHeight: 12, color: theme.color_text_on_primary },
});
