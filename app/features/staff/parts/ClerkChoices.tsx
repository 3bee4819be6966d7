/*
 * Draws one pressable row for each clerk, with a mark, an initial, the name, the number and the
 * day of joining. It keeps no choice of its own: the caller says through isChosen who is marked
 * and changes that in onPress. The role decides the kind of mark and what a screen reader
 * announces, but it doesn't limit how many are chosen; that is the caller's part.
 */
import { RadioButton } from 'app/components/form/RadioButton';
import { Initial } from 'app/components/record/Initial';
import { dayOf } from 'framework/core/day';
import { CheckedButton } from 'framework/ui-kit/CheckedButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import type { StoreClerk } from '../staffService';

interface ClerkChoicesProps {
  clerks: readonly StoreClerk[];
  /**
   * Asked twice for each row, for the accessible state and for the mark, so it should be quick and
   * have no side effects.
   */
  isChosen: (clerk: StoreClerk) => boolean;
  onPress: (clerk: StoreClerk) => void;
  /** Any number of them can be chosen, or one. */
  role: 'checkbox' | 'radio';
}

/** Clerks of a store to choose from. */
export const ClerkChoices = ({ clerks, isChosen, onPress, role }: ClerkChoicesProps) => (
  <View style={styles.rows}>
    {clerks.map((clerk) => {
      // A joining date that is empty or missing leaves the text out; the double negation keeps a
      // bare empty string from being drawn outside a Text.
      const { id, name, mobile, joinDate } = clerk;
      return (
        <Pressable
          key={id}
          accessibilityRole={role}
          accessibilityLabel={name}
          aria-checked={isChosen(clerk)}
          onPress={() => onPress(clerk)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          {role === 'radio' ? (
            <RadioButton checked={isChosen(clerk)} />
          ) : (
            <CheckedButton checked={isChosen(clerk)} />
          )}
          <Initial name={name} />
          <View style={styles.texts}>
            <Text style={styles.name}>{name}</Text>
            <View style={styles.facts}>
              <Text style={styles.small}>{mobile}</Text>
              {!!joinDate && <Text style={styles.small}>{`入职时间: ${dayOf(joinDate)}`}</Text>}
            </View>
          </View>
        </Pressable>
      );
    })}
  </View>
);

/**
 * The gap of 1 lets the background show as a thin line between the white rows.
 */
const styles = createStyles({
  rows: { gap: 1, paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: theme.padding },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: theme.padding,
    backgroundColor: theme.white,
  },
  pressed: { backgroundColor: theme.fill_field },
  texts: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: theme.color_text_primary },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  small: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
});
