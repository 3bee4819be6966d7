/*
 * Completes a combo: the user picks goods for its slots, may change its price and number, and
 * confirms. `Setup` holds these as state, and `SlotSection` and `ComboPriceSheet` report changes
 * back to it. The button opens once `isComplete` accepts the choices, and confirming builds the
 * combo from all of them and gives it to `onDone`.
 */
import { SubmitBar } from 'app/components/form/SubmitBar';
import { useHeldGuard } from 'app/components/form/useLeaveGuard';
import { yuan } from 'app/components/formatMoney';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { useOneRun } from 'app/components/useOneRun';
import { configCenter } from 'app/features/config/configCenter';
import { dispatch } from 'app/state/model';
import { type Amount, decimal } from 'framework/core/decimal';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useRef, useState } from 'react';
import { type Choice, choose, chosenCombo, isComplete } from '../comboSetup';
import { ComboPriceSheet } from '../parts/ComboPriceSheet';
import { SlotSection } from '../parts/SlotSection';
import type { CampaignRoutes } from '../routes';

type Params = CampaignRoutes['SelectCampainCheck'];

/** The last step of choosing a combo: its goods, its price and how many of it. */
export default function ComboSetup({ params }: { params: Params }) {
  return (
    <EditorFrame title={params.offer.comboName}>
      <Setup {...params} />
    </EditorFrame>
  );
}

function Setup({ offer, onDone }: Params) {
  const [choices, setChoices] = useState<readonly Choice[]>([]);
  // A missing activity price counts as 0. The amount in the bar then takes no tap, so the price
  // sheet can't be opened and the number stays 1.
  const [price, setPrice] = useState<Amount>(offer.activityPrice || 0);
  const [count, setCount] = useState(1);
  const [isPricing, setPricing] = useState(false);
  // Each opening begins with what is in force.
  const [opening, setOpening] = useState(0);
  const [float, setFloat] = useState(0);
  // A ref and not state, because a second tap can come before the next render. It isn't set back,
  // so `onDone` runs at most once for each time the screen is opened.
  const isDone = useRef(false);
  useHeldGuard([choices, price, count]);
  // Asks for the float early, so that a tap on the price needn't wait once it has arrived. `void`
  // keeps the effect from returning the promise, where React expects a cleanup function or
  // nothing.
  useEffect(() => void dispatch(configCenter.getAppConfigSaleFloat()), []);

  const confirm = () => {
    if (isDone.current) return;
    isDone.current = true;
    onDone(chosenCombo(offer, choices, price, count));
  };

  const { run: openPrice, busy } = useOneRun(async () => {
    // A held float of 0 is used as it is, since `??` asks again just for null or undefined. If
    // that request fails, the lines after it don't run and the sheet stays closed.
    const { storeSaleFloat } = configCenter.getState();
    setFloat(storeSaleFloat ?? (await dispatch(configCenter.getAppConfigSaleFloat())));
    // The number is the sheet's `key`, so a new one mounts the sheet afresh and drops what was
    // typed but not confirmed.
    setOpening(opening + 1);
    setPricing(true);
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.slots}>
        {offer.comboContent.map((slot, place) => (
          <SlotSection
            key={place}
            slot={slot}
            choices={choices}
            onPress={(tapped) => setChoices((held) => choose(held, tapped))}
          />
        ))}
      </ScrollView>
      <SubmitBar
        label="活动价 :"
        amount={yuan(decimal(price).times(count))}
        onAmountPress={decimal(price).gt(0) ? openPrice : undefined}
        title="确认套餐"
        disabled={!isComplete(choices, offer)}
        onPress={confirm}
      />
      <ComboPriceSheet
        key={opening}
        visible={isPricing}
        name={offer.comboName}
        price={price}
        count={count}
        float={float}
        onClose={() => setPricing(false)}
        onOk={(newPrice, newCount) => {
          setPrice(newPrice);
          setCount(newCount);
          setPricing(false);
        }}
      />
      <LoadingMark visible={busy} />
    </>
  );
}

const styles = createStyles({ slots: { paddingTop: 4, paddingHorizontal: theme.padding } });
