/*
 * Draws one store of the list: a coloured tag for its kind, its name, and what it sold today and
 * this month. It holds no state and loads nothing; a press hands the store's id to the caller, who
 * does the opening.
 */
import { yuan } from 'app/components/formatMoney';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import { dealsOr, shortWan } from '../amounts';
import type { StoreId, StoreListRow } from '../storeService';
import type { StoreType } from './useStoreTypes';

interface StoreListItemProps {
  store: StoreListRow;
  /**
   * Already looked up by the list. Its text is empty until the kinds have been loaded.
   */
  type: StoreType;
  onOpen: (id: StoreId) => void;
}

/**
 * Today's amount is written in yuan and the month's in 万. `dealsOr` gets the formatter and not a
 * finished text. In the month's formatter `yuan` is the amount passed in and hides the imported
 * function of that name.
 */
export function StoreListItem({ store, type, onOpen }: StoreListItemProps) {
  const { id, name, dailyCount, monthlyCount } = store;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onOpen(id)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text style={[styles.tag, { backgroundColor: type.color }]}>{type.text}</Text>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
        </View>
        <View style={styles.figures}>
          <Text style={styles.label}>
            今日成交 <Text style={styles.today}>{dealsOr(dailyCount, yuan)}</Text>
          </Text>
          <Text style={styles.label}>
            本月成交{' '}
            <Text style={styles.month}>{dealsOr(monthlyCount, (yuan) => `${shortWan(yuan)}万`)}</Text>
          </Text>
        </View>
      </View>
      <Svg type="antright" size={16} color={theme.gray} />
    </Pressable>
  );
}

/**
 * The tag's `minWidth` keeps a coloured box in place while its text is still empty. The two
 * figures take at least 45% each, which leaves 10% for the gap of 12, so they stand side by side
 * until a long amount pushes the second one onto its own line.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 14,
    paddingHorizontal: theme.padding,
  },
  pressed: { backgroundColor: theme.fill_field },
  texts: { flex: 1, gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: {
    minWidth: 30,
    paddingHorizontal: 5,
    borderRadius: 2,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 18,
    color: theme.white,
  },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.color_text_base },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, rowGap: 2 },
  label: { minWidth: '45%', fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
  today: { fontSize: 14, color: theme.brown },
  month: { fontSize: 14, color: theme.color_text_primary },
});
