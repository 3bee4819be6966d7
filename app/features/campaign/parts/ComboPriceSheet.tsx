/*
 * Lets the user change a combo's price and count in a sheet. Edits stay in a local draft, from
 * which the terms and the total are worked out on each render; the page hears of them through
 * `onOk` only after both checks have passed.
 */
import { QuantityStepper } from 'app/components/form/QuantityStepper';
import { yuan } from 'app/components/formatMoney';
import { draftOf, lineProblem, termsOf } from 'app/features/goods/lineTerms';
import { LineSheet, SheetInput, SheetRow, SheetText } from 'app/features/goods/parts/LineSheet';
import type { Amount } from 'framework/core/decimal';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { View } from 'react-native';
import { floatProblem } from '../comboSetup';

interface ComboPriceSheetProps {
  visible: boolean;
  name: string;
  /** Of one set, as it stands. */
  price: Amount;
  count: number;
  /** How far the price may move: a share of it, 0 allows any. */
  float: number;
  onOk: (price: string, count: number) => void;
  onClose: () => void;
}

/** Sets what a combo costs and how many there are. */
export function ComboPriceSheet({ visible, name, price, count, float, onOk, onClose }: ComboPriceSheetProps) {
  // The props fill the draft on the first render only. While the sheet stays mounted, new ones
  // don't replace what was typed.
  const [draft, setDraft] = useState(() => draftOf({ name, retailPrice: price, quantity: count }));
  const [problem, setProblem] = useState<string>();

  const { retailPrice, quantity, totalPrice } = termsOf(draft);
  const confirm = () => {
    // The distance from the old price is looked at only when the line itself has no problem. With
    // a price of 200 and a float of 0.1, 230 is refused and 220 passes.
    const found = lineProblem(draft, { name })?.text ?? floatProblem(retailPrice, price, float);
    setProblem(found);
    if (found) Toast.info(found);
    else onOk(retailPrice, quantity);
  };

  return (
    <LineSheet visible={visible} title={name} onConfirm={confirm} onClose={onClose}>
      <SheetInput
        label="套餐价"
        required
        type="money"
        value={draft.retailPrice}
        error={problem}
        onChangeText={(text) => {
          // Typing clears the old message; the new price isn't checked until the next confirm.
          setDraft({ ...draft, retailPrice: text });
          setProblem(undefined);
        }}
      />
      <SheetRow label="数量" required>
        <View>
          <QuantityStepper
            value={draft.quantity}
            min={1}
            onChange={(wanted) => setDraft({ ...draft, quantity: wanted })}
            style={{ width: 110 }}
          />
        </View>
      </SheetRow>
      <SheetText label="总额">{yuan(totalPrice)}</SheetText>
    </LineSheet>
  );
}
