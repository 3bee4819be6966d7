import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

/** The add box of a form's section that is still empty. */
export function DashSection({ title = '添加', onPress }: { title?: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
    >
      <Svg type="antplus" size={16} color={theme.brown} />
      <Text style={styles.text}>{title}</Text>
    </Pressable>
  );
}

const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: theme.touch,
    marginBottom: theme.margin,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.border_color_base,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  pressed: { opacity: 0.8 },
  text: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
