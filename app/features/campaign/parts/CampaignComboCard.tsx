/*
 * Shows one offered combo as a card: its prices in the corner, its slots in a row that scrolls
 * sideways and, if the page passes `onCreate`, buttons to begin an order or a lead. The campaign's
 * status, which the offer carries along, decides which buttons there are. The card only reports
 * the form that was picked; opening it is left to the caller.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { GoodsPicture } from 'app/features/goods/parts/GoodsPicture';
import { Price } from 'app/features/goods/parts/Price';
import { Button } from 'framework/ui-kit/Button';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { NOT_STARTED, type OfferedCombo, RUNNING } from '../campaigns';

/** The form that a combo can begin. */
export type NewForm = 'OrderCreate' | 'OpportunityCreate';

interface CampaignComboCardProps {
  offer: OfferedCombo;
  onPress?: () => void;
  /** Puts buttons below the combo, as far as its campaign allows them. */
  onCreate?: (form: NewForm) => void;
}

/** A combo that a campaign offers. */
export function CampaignComboCard({ offer, onPress, onCreate }: CampaignComboCardProps) {
  // `offersOf` has already put an empty list where a combo had no contents, so the slots can be
  // mapped without a check. They are keyed by place, which stays unique even when the same goods
  // fill two slots.
  const { comboName, retailPrice, activityPrice, comboContent, status } = offer;
  // With `onCreate` given, NOT_STARTED leaves only the lead button, RUNNING shows both, and an
  // ended campaign shows none. Without `onCreate` the status doesn't matter.
  const hasButtons = onCreate && [NOT_STARTED, RUNNING].includes(status);
  return (
    <ListCard
      title={comboName}
      extra={
        <View style={styles.prices}>
          <Text style={styles.before}>{yuan(retailPrice)}</Text>
          <Price>{yuan(activityPrice)}</Price>
        </View>
      }
      onPress={onPress}
      footer={
        hasButtons && (
          <>
            {status === RUNNING && (
              <Button size="small" onPress={() => onCreate('OrderCreate')}>
                下单
              </Button>
            )}
            <Button type="default" size="small" onPress={() => onCreate('OpportunityCreate')}>
              添加商机
            </Button>
          </>
        )
      }
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.slots}>
        {comboContent.map(({ name, imageUrl }, place) => (
          <View key={place} style={styles.slot}>
            <GoodsPicture image={imageUrl} size={60} />
            <Text style={styles.name} numberOfLines={3}>
              {name}
            </Text>
          </View>
        ))}
      </ScrollView>
    </ListCard>
  );
}

const styles = createStyles({
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  before: { fontSize: 12, lineHeight: 18, color: theme.gray, textDecorationLine: 'line-through' },
  slots: { gap: 12 },
  slot: { width: 72, alignItems: 'center', gap: 4 },
  name: { maxWidth: 72, fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
});
