/*
 * Draws one combo as a card: name, price and count on top, its goods below, and a foot with
 * buttons, a stepper or both. All it shows is read from `data` through `comboOf`; the card keeps
 * no state, so a new count appears once the caller passes changed data. Presses and count changes
 * go back to the caller together with `indexInList`.
 */
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { comboOf } from '../../models/orderLines';
import type { ChosenCampaignCombo } from '../../services/orderTypes';
import { QuantityStepper } from '../form/QuantityStepper';
import { GoodsPicture } from '../goods/GoodsPicture';
import { TapArea } from '../TapArea';

/**
 * `isEditMode` and `showOperateButtons` are independent: either one brings up the foot, both fill
 * it with two buttons and the stepper, and with neither there is no foot.
 */
interface ComboItemProps {
  data: ChosenCampaignCombo;
  /** Puts a stepper in place of the count. */
  isEditMode?: boolean;
  /** The combo's place in its list, handed back to the functions below. */
  indexInList?: number;
  /**
   * Without it the tap area gets no handler. The index is `indexInList`, which is 0 unless the
   * caller sets it.
   */
  onPress?: (combo: ChosenCampaignCombo, index: number) => void;
  /**
   * Takes the index first, unlike `onPress`. The combo still holds the old count: raising the
   * combo at place 2 from 1 to 3 calls `onChange(2, 3, combo)` with `comboCount` 1 in it. The
   * stepper's minimum is 0, so a caller must be ready for a count of 0.
   */
  onChange?: (index: number, count: number, combo: ChosenCampaignCombo) => void;
  /** Shows the two buttons below the goods. */
  showOperateButtons?: boolean;
  /**
   * The card adds neither the combo nor its index here, so the caller has to bind them itself.
   */
  onDelectPress?: () => void;
  onChangePress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A campaign's combo with its goods. */
export function ComboItem({
  data,
  isEditMode = false,
  indexInList = 0,
  onPress,
  onChange,
  showOperateButtons,
  onDelectPress,
  onChangePress,
  style,
}: ComboItemProps) {
  // If `comboOf` finds nothing, the empty object lets the defaults apply: the card shows ￥0, a
  // count of 0 and no goods instead of failing.
  const { comboName, comboPrice = 0, comboCount = 0, actItems = [] } = comboOf(data) ?? {};
  return (
    <View style={[styles.card, style]}>
      <TapArea onPress={onPress && (() => onPress(data, indexInList))} style={styles.body}>
        <View style={styles.title}>
          <Text style={styles.name}>{comboName}</Text>
          <View style={styles.prices}>
            <Text style={styles.price}>{`￥${comboPrice}`}</Text>
            {!isEditMode && <Text style={styles.grey}>{`x${comboCount}`}</Text>}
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
      {(isEditMode || showOperateButtons) && (
        <View style={styles.foot}>
          {showOperateButtons && (
            <>
              <Button type="default" size="small" onPress={onDelectPress}>
                删除套餐
              </Button>
              <Button type="default" size="small" onPress={onChangePress}>
                更换套餐
              </Button>
            </>
          )}
          {isEditMode && (
            <QuantityStepper
              value={comboCount}
              min={0}
              onChange={(count) => onChange?.(indexInList, count, data)}
              style={styles.stepper}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Two lines of a good's name (2 × 20), the gap of 2 and the model line of 18 make 60, the size
 * given to the picture, so a long name doesn't outgrow it.
 */
const styles = createStyles({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  body: { paddingVertical: theme.padding, gap: 10 },
  title: { flexDirection: 'row', gap: 12, paddingHorizontal: theme.padding },
  name: { flex: 1, fontSize: 12, lineHeight: 20, color: theme.color_text_secondary },
  prices: { alignItems: 'flex-end' },
  price: { fontSize: 14, lineHeight: 20, color: theme.color_primary },
  grey: { fontSize: 12, lineHeight: 18, color: theme.gray },
  goods: { marginHorizontal: theme.margin, borderRadius: theme.radius, backgroundColor: theme.fill_field },
  good: { flexDirection: 'row', gap: 12, padding: 8 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  goodName: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: theme.padding,
    paddingBottom: theme.padding,
  },
  stepper: { width: 96, height: 28 },
});
