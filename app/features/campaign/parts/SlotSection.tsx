/*
 * Shows one slot of a combo as a section that folds, with a radio option for each of its goods.
 * The choices belong to the parent: a tap is passed up as a slot name with goods, and the mark
 * moves only when new `choices` come back down. Folding is the section's own state.
 */
import { Divider } from 'app/components/Divider';
import { RadioButton } from 'app/components/form/RadioButton';
import { yuan } from 'app/components/formatMoney';
import { SectionCard } from 'app/components/record/SectionCard';
import { GoodsPicture } from 'app/features/goods/parts/GoodsPicture';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { ComboGoods, ComboSlot } from '../campaignService';
import { type Choice, choicesOf, isChosen } from '../comboSetup';

interface SlotSectionProps {
  slot: ComboSlot;
  choices: readonly Choice[];
  onPress: (tapped: Choice) => void;
}

/** A combo's slot with the goods that can fill it. */
export function SlotSection({ slot, choices, onPress }: SlotSectionProps) {
  // Folding removes the options from the screen but doesn't touch the choices, so the mark is
  // there again after unfolding.
  const [isFolded, setFolded] = useState(false);
  // Fixed goods come back as a list of one, the slot itself, and still have to be tapped to count
  // as chosen. The tip to pick one shows from two goods on; an empty list shows the other tip and
  // leaves nothing to tap.
  const offered = choicesOf(slot);
  return (
    <SectionCard
      label={slot.name}
      operations={[
        {
          text: isFolded ? '展开' : '收起',
          icon: isFolded ? 'antdown' : 'antup',
          onPress: () => setFolded(!isFolded),
        },
      ]}
    >
      {!isFolded && (
        <>
          {offered.length > 1 && <Text style={styles.tip}>请在以下商品中选择一件作为套餐配搭</Text>}
          {!offered.length && <Text style={styles.tip}>暂无可用商品，请选择其他套餐</Text>}
          {offered.map((goods, place) => {
            // The slot's name, not its place, ties a choice to its slot: `isChosen` and `choose`
            // both compare it. The same goods offered in two slots of different names are
            // therefore marked separately.
            const choice = { slot: slot.name, goods };
            return (
              <Fragment key={goods.id}>
                {place > 0 && <Divider />}
                <Option goods={goods} isChosen={isChosen(choices, choice)} onPress={() => onPress(choice)} />
              </Fragment>
            );
          })}
        </>
      )}
    </SectionCard>
  );
}

interface OptionProps {
  goods: ComboGoods;
  /**
   * A plain boolean that hides the imported function of the same name inside `Option`.
   */
  isChosen: boolean;
  onPress: () => void;
}

const Option = ({ goods: { name, imageUrl, retailPrice }, isChosen, onPress }: OptionProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={({ pressed }) => [styles.option, pressed && styles.pressed]}
  >
    <RadioButton checked={isChosen} />
    <GoodsPicture image={imageUrl} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={styles.price}>{`指导价: ${yuan(retailPrice)}`}</Text>
    </View>
  </Pressable>
);

const styles = createStyles({
  tip: {
    paddingTop: 10,
    paddingHorizontal: theme.padding,
    paddingBottom: 4,
    fontSize: 12,
    lineHeight: 18,
    color: theme.gray,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: theme.padding },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  price: { fontSize: 14, lineHeight: 20, color: theme.brown },
});
