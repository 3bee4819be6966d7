/*
 * Draws a clerk as a pressable card with a portrait, the name, the number, the joining day and the
 * status. It keeps no state and hands the whole clerk back to the caller on a press, so the caller
 * needn't look it up again.
 */
import { Initial } from 'app/components/record/Initial';
import { TapArea } from 'app/components/TapArea';
import { dayOf } from 'framework/core/day';
import { Image } from 'framework/ui-kit/Image';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { StoreClerk } from '../staffService';
import { ClerkStatus } from './ClerkStatus';

interface ClerkRowProps {
  clerk: StoreClerk;
  onPress: (clerk: StoreClerk) => void;
}

export function ClerkRow({ clerk, onPress }: ClerkRowProps) {
  // Without a headUrl the portrait is the initial of the name. An absent joining date leaves out
  // its line, and a missing status is passed on to ClerkStatus as it is.
  const { name, mobile, headUrl, status, joinDate } = clerk;
  return (
    <TapArea onPress={() => onPress(clerk)} style={styles.row}>
      {headUrl ? (
        <Image source={{ uri: headUrl }} width={40} height={40} resizeMode="cover" style={styles.round} />
      ) : (
        <Initial name={name} />
      )}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.text}>{mobile}</Text>
        {!!joinDate && <Text style={styles.text}>{`${dayOf(joinDate)} 入职`}</Text>}
      </View>
      <ClerkStatus isActive={status} />
    </TapArea>
  );
}

/**
 * The radius of 20 is half of the portrait's 40, which makes it a circle.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: theme.padding,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  round: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 16, lineHeight: 22, color: theme.color_text_primary },
  text: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
});
