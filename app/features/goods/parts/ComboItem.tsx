/*
 * Shows a combo with its goods one below another, for reading or for changing. The name, price,
 * count and goods are read through `comboOf`. With `edit` a foot is added that holds a stepper and
 * a button for each of the two optional handlers. No state is kept here: a new count goes out
 * through `onCount` and shows once the owner passes changed `data`.
 */
import { QuantityStepper } from 'app/components/form/QuantityStepper';
import { yuan } from 'app/components/formatMoney';
import { TapArea } from 'app/components/TapArea';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { ChosenCampaignCombo } from '../goodsTypes';
import { comboOf } from '../orderLines';
import { GoodsPicture } from './GoodsPicture';
import { Price } from './Price';

/**
 * `onPress` and `edit` don't depend on each other: a combo can be pressed, edited, both or
 * neither.
 */
interface ComboItemProps {
  data: ChosenCampaignCombo;
  /** Without it the combo can't be pressed. */
  onPress?: () => void;
  /** Puts a stepper in place of the count, and two buttons beside it. */
  edit?: { min: number; onCount: (count: number) => void; onDelete?: () => void; onExchange?: () => void };
}

/** A campaign's combo with its goods. */
export function ComboItem({ data, onPress, edit }: ComboItemProps) {
  // Without a combo the name is blank, the price and count are 0 and no goods are listed. The
  // goods are keyed by their place further down, so the same goods may stand twice in one combo
  // without a clash of keys.
  const { comboName, comboPrice = 0, comboCount = 0, actItems = [] } = comboOf(data) ?? {};
  // The foot stands outside the `TapArea`, so that its buttons and stepper are not part of the
  // area that calls `onPress`. The count as text is dropped while editing, since the stepper
  // already shows it.
  return (
    <View>
      <TapArea onPress={onPress} style={styles.body}>
        <View style={styles.title}>
          <Text style={styles.name}>{comboName}</Text>
          <View style={styles.prices}>
            <Price>{yuan(comboPrice)}</Price>
            {!edit && <Text style={styles.grey}>{phrase`x${comboCount}`}</Text>}
          </View>
        </View>
        <View style={styles.goods}>
          {actItems.map(({ name, image, model }, place) => (
            <View key={place} style={styles.good}>
              <GoodsPicture image={image} size={60} />
              <View style={styles.texts}>
                <Text style={styles.goodName} numberOfLines={2}>
                  {name}
                </Text>
                <Text style={styles.grey}>{`规格型号: ${model ?? ''}`}</Text>
              </View>
            </View>
          ))}
        </View>
      </TapArea>
      {edit && (
        <View style={styles.foot}>
          {edit.onDelete && (
            <Button type="default" size="small" onPress={edit.onDelete}>
              删除套餐
            </Button>
          )}
          {edit.onExchange && (
            <Button type="default" size="small" onPress={edit.onExchange}>
              更换套餐
            </Button>
          )}
          <QuantityStepper value={comboCount} min={edit.min} onChange={edit.onCount} style={styles.stepper} />
        </View>
      )}
    </View>
  );
}

/**
 * The foot may wrap: where both buttons and the stepper, 96 wide, don't fit in one row, the rest
 * moves to the next one and stays at the right.
 */
const styles = createStyles({
  body: { paddingVertical: theme.padding, gap: 10 },
  title: { flexDirection: 'row', gap: 12, paddingHorizontal: theme.padding },
  name: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  prices: { alignItems: 'flex-end' },
  grey: { fontSize: 12, lineHeight: 18, color: theme.gray },
  goods: { marginHorizontal: theme.margin, borderRadius: theme.radius, backgroundColor: theme.fill_field },
  good: { flexDirection: 'row', gap: 12, padding: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  goodName: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: theme.padding,
    paddingBottom: theme.padding,
  },
  stepper: { width: 96, height: 28 },
});
