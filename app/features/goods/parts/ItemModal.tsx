import { QuantityStepper } from 'app/components/form/QuantityStepper';
import type { StoreId } from 'app/features/home/storeService';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { View } from 'react-native';
import {
  draftOf,
  type EditedItem,
  type LineDraft,
  type LineProblem,
  type LineTerms,
  lineProblem,
  lineWarning,
  termsOf,
} from '../lineTerms';
import { LineSheet, SheetChoice, SheetInput, SheetRow } from './LineSheet';

/** What is asked for; the store and the place where the goods are chosen decide. */
export interface LineRules {
  /** See `LineLook`. */
  storeId?: StoreId;
  selectWarehouseOnApp?: boolean;
  /** Orders of a chain carry the chain's own numbers. */
  isKAStore?: boolean;
  /** Goods that a lead is interested in: price and quantity alone. */
  fromOpportunity?: boolean;
  /** Gifts need no price. */
  fromGift?: boolean;
  /** The lowest quantity; 0 takes the line away. */
  min?: number;
}

interface ItemModalProps extends LineRules {
  visible: boolean;
  item: EditedItem;
  /** A campaign's combo costs what it costs: it has no discount. */
  isCombo?: boolean;
  onWarehousePress: () => void;
  onOk: (terms: LineTerms) => void;
  onClose: () => void;
}

/** Sets price, discount, quantity, warehouse and numbers of one line. What is typed stays while it is hidden. */
export function ItemModal({
  visible,
  item,
  isCombo,
  onWarehousePress,
  onOk,
  onClose,
  selectWarehouseOnApp,
  isKAStore,
  fromOpportunity,
  fromGift,
  min = 1,
}: ItemModalProps) {
  const [draft, setDraft] = useState(() => draftOf(item));
  const [problem, setProblem] = useState<LineProblem>();
  const change = (part: Partial<LineDraft>) => {
    setDraft((old) => ({ ...old, ...part }));
    if (problem && problem.field in part) setProblem(undefined);
  };
  const errorOf = (field: keyof LineDraft) => (problem?.field === field ? problem.text : undefined);
  const amount = (name: 'retailPrice' | 'discount') => ({
    type: 'money' as const,
    value: draft[name],
    error: errorOf(name),
    onChangeText: (text: string) => change({ [name]: text }),
  });
  const serial = (name: 'posOrderSerial' | 'outOrderSerial' | 'verificationCode') => ({
    type: 'code' as const,
    maxLength: 20,
    value: draft[name],
    error: errorOf(name),
    onChangeText: (text: string) => change({ [name]: text }),
  });

  const confirm = () => {
    const found = lineProblem(draft, item, fromGift);
    setProblem(found);
    Toast.info(found?.text ?? lineWarning(draft, item, fromGift) ?? '');
    if (!found) onOk(termsOf(draft));
  };

  return (
    <LineSheet
      visible={visible}
      title={item.name}
      total={termsOf(draft).totalPrice}
      onConfirm={confirm}
      onClose={onClose}
    >
      {selectWarehouseOnApp && !fromOpportunity && (
        <SheetChoice label={'仓\u2003\u2003库'} value={item.warehouseName} onPress={onWarehousePress} />
      )}
      <SheetInput label="商品价格" required={!fromGift} {...amount('retailPrice')} />
      {!fromOpportunity && !isCombo && <SheetInput label="优惠金额" {...amount('discount')} />}
      <SheetRow label={'数\u2003\u2003量'} required>
        <View>
          <QuantityStepper
            value={draft.quantity}
            min={min}
            onChange={(quantity) => change({ quantity })}
            style={{ width: 110 }}
          />
        </View>
      </SheetRow>
      {isKAStore && !fromOpportunity && (
        <>
          <SheetInput label="POS单号" {...serial('posOrderSerial')} />
          <SheetInput label="销售单号" {...serial('outOrderSerial')} />
          <SheetInput label="验证码" {...serial('verificationCode')} />
        </>
      )}
    </LineSheet>
  );
}
