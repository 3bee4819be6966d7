/*
 * Draws one lead as a card that is a single button, with the texts laid over it. The button fills
 * the card from behind, and the `pointerEvents` of the styles let touches fall through the texts
 * to it, except on the phone number, which has a press of its own. Being in `memo`, a card is
 * drawn again only when its `lead` or `onPress` is another one.
 */
import { Initial } from 'app/components/record/Initial';
import { PhoneLink } from 'app/components/record/PhoneLink';
import { phrase } from 'framework/core/phrase';
import { Rate } from 'framework/ui-kit/Rate';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DEFAULT_LEVEL } from '../leadForm';
import type { Lead } from '../leadTypes';

interface LeadCardProps {
  lead: Lead;
  /**
   * Gets the lead back, so one function can serve all cards of a list. A function made anew on
   * each drawing would undo the `memo`.
   */
  onPress: (lead: Lead) => void;
}

/** A lead in a list. */
export const LeadCard = memo(function LeadCard({ lead, onPress }: LeadCardProps) {
  // `sex` comes as a number or as text and is compared as text, so 1 and '1' are the same. A
  // `purposeLevel` of 0 or none shows the default stars. A `deposit` that is missing, null or 0
  // doesn't pass the test for more than 0 and leaves the badge out.
  const { name, mobile, sex, purposeLevel, deposit, createBy } = lead;
  return (
    <View style={styles.card}>
      {/* Lies below the texts: a phone number can't stand inside a button. */}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={phrase`${name}的商机`}
        onPress={() => onPress(lead)}
        style={({ pressed }) => [StyleSheet.absoluteFill, styles.button, pressed && styles.pressed]}
      />
      <View style={styles.initial}>
        <Initial name={name} />
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.small}>{String(sex) === '1' ? '男士' : '女士'}</Text>
          <Rate activedStars={purposeLevel || DEFAULT_LEVEL} starSize={13} margin={3} />
        </View>
        <View style={styles.touchable}>
          <PhoneLink number={mobile} style={styles.mobile} />
        </View>
      </View>
      <View style={styles.side}>
        {Number(deposit) > 0 && <Text style={styles.deposit}>已付定金</Text>}
        {!!createBy && <Text style={styles.small} numberOfLines={1}>{`店员:${createBy}`}</Text>}
      </View>
    </View>
  );
});

/**
 * With 'none' a part and all within it let touches through to the button. With 'box-none' only the
 * box itself does, so `texts` and `touchable` both need it for the phone link inside to stay
 * pressable. 'flex-start' keeps the link as narrow as its number, and the rest of that row still
 * opens the lead.
 */
const styles = createStyles({
  card: { flexDirection: 'row', gap: 12, paddingHorizontal: theme.padding },
  button: { borderRadius: theme.radius, backgroundColor: theme.white },
  pressed: { backgroundColor: theme.fill_field },
  initial: { paddingTop: 14, pointerEvents: 'none' },
  texts: { flex: 1, paddingTop: 12, pointerEvents: 'box-none' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, pointerEvents: 'none' },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', color: theme.color_text_primary },
  small: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  touchable: { alignItems: 'flex-start', pointerEvents: 'box-none' },
  mobile: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  side: {
    maxWidth: 100,
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 6,
    paddingVertical: 12,
    pointerEvents: 'none',
  },
  deposit: {
    paddingHorizontal: 6,
    fontSize: 12,
    lineHeight: 18,
    borderRadius: theme.radius,
    color: theme.brown,
    backgroundColor: theme.fill_gold,
  },
});
