/*
 * Puts a small round cross over the top right corner of its parent, inside a much larger touch
 * area. What a press does is up to the owner, who also supplies the label for screen readers.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, View } from 'react-native';

/** The cross in a photo's corner. */
export const DeleteMark = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.corner}>
    <View style={styles.mark}>
      <Svg type="antcloseCircle" size={16} color={theme.white} />
    </View>
  </Pressable>
);

/**
 * The offset of -6 and the padding of 10 put the mark 4 inside the photo's top and right edges.
 * Change them together, or the cross moves. The radius of 8 is half the icon's 16, which makes the
 * mark round.
 */
const styles = createStyles({
  // Reaches beyond the photo, which leaves its middle free.
  corner: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: theme.touch,
    height: theme.touch,
    alignItems: 'flex-end',
    padding: 10,
  },
  mark: { borderRadius: 8, backgroundColor: 'rgba(0, 0, 0, 0.55)' },
});
