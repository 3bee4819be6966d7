/*
 * Draws a small lock icon and a word for a clerk's status.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/** Whether a clerk may work. */
export function ClerkStatus({ isActive }: { isActive?: boolean }) {
  // An undefined flag counts as not active and is shown as 冻结 in gray. Icon and text share this
  // colour.
  const color = isActive ? theme.brown : theme.gray;
  return (
    <View style={styles.status}>
      <Svg type={isActive ? 'antkorloMUnlock' : 'antkorloMLock'} size={14} color={color} />
      <Text style={[styles.text, { color }]}>{isActive ? '正常' : '冻结'}</Text>
    </View>
  );
}

const styles = createStyles({
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 12, lineHeight: 18 },
});
