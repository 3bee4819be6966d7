import { DashSection } from 'app/components/DashSection';
import { FormBody } from 'app/components/form/FormBody';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { yuan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { useReturn } from 'app/components/page/useReturn';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { orderTotals } from 'app/features/goods/orderLines';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { operateCodes } from 'framework/core/operateCode';
import { Refusal } from 'framework/core/request';
import { useForm } from 'framework/ui-kit/Form';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';
import { useMemo, useRef, useState } from 'react';
import type { OrderKind } from '../orderKind';
import type { PlacedOrder } from '../orderTypes';
import type { CustomerParams } from '../routes';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { ChosenGifts, ChosenGoods } from './ChosenParts';
import { mergeChanges } from './mergeChanges';
import { OrderTermsFields } from './OrderTermsFields';
import {
  NOT_EDITABLE,
  type OrderOrigin,
  type OrderParts,
  openForm,
  partsOf,
  payloadOf,
  problemOf,
  totalLimits,
} from './orderForm';
import { useSideScreens } from './SideOfForm';

export interface OrderFormProps {
  kind: OrderKind;
  origin: OrderOrigin;
  /** The store that sells. */
  storeId?: number;
  lines: LineLook;
}

const doneText = ({ orderId, oppoId }: OrderOrigin, { savedText }: OrderKind) => {
  if (orderId) return savedText;
  return oppoId ? '商机转订单成功' : '创建成功';
};

/** The form of an order. It holds all that is filled in; the screens that it opens hand back what they found. */
export function OrderForm({ start, kind, origin, storeId, lines }: OrderFormProps & { start: OrderParts }) {
  const { model, create, routes, paramsOf, isWholesale } = kind;
  const { orderId } = origin;
  const [order, setOrder] = useState(start.order);
  const [items, setItems] = useState(start.items);
  const [combos, setCombos] = useState(start.combos);
  const [gifts, setGifts] = useState(start.gifts);
  const [terms, setTerms] = useState(() => openForm(order));
  const totals = useMemo(() => orderTotals(items, combos, gifts), [items, combos, gifts]);
  const change = (part: Partial<typeof terms>) => setTerms((now) => ({ ...now, ...part }));
  const form = useForm<{ paymentFee?: string; serverCode: string; remark: string }>();
  const [codeOf] = useState(operateCodes);
  const bodyOf = (held: OrderParts, filled: typeof terms, operateCode = '') => {
    const { crmBookTime, crmBookTimeScope } = held.order;
    return {
      ...payloadOf(held, filled, origin, storeId, operateCode),
      // When the goods are installed is between the store and its customer: a dealer sends it back as it was.
      ...(!create && { crmBookTime, crmBookTimeScope }),
    };
  };
  const untouched = (held: OrderParts) => bodyOf(held, openForm(held.order));
  const [merge] = useState(() => mergeChanges(untouched(start)));
  const isSure = useRef(false);
  const { save, isSaving } = useSave(() =>
    orderId ? router.replace(routes.detail, { ...paramsOf(orderId), reloadBack: true }) : router.pop(),
  );

  const submit = () =>
    form.validateFields((errors, texts) => {
      if (errors) return showFormError(errors);
      const parts = { order, items, combos, gifts };
      const filled = { ...terms, ...texts };
      const { total } = totals;
      const problem = problemOf(parts, filled, total, origin);
      if (problem) return Toast.info(problem);
      if (total > totalLimits.highest) return Toast.info('订单总金额不能超过 999W');
      if (total > totalLimits.unusual && !isSure.current) return ask();
      // A new order keeps its one id, so that it can never be placed twice.
      const code = codeOf(orderId ? { ...parts, ...filled } : undefined);
      const payload = bodyOf(parts, filled, code);
      const send = async () => {
        if (!orderId) return create && dispatch(create(payload));
        const change = (now: PlacedOrder) => {
          if (kind.rights(now).editing !== 'full') throw new Refusal(NOT_EDITABLE);
          return merge(payload, untouched(partsOf(now)));
        };
        return dispatch(model.updateOrder({ orderId, change }));
      };
      save(send, doneText(origin, kind));
    });

  const ask = () =>
    Modal.alert('温馨提示', '该订单总额已经超过10万元！请确定商品价格，数量是否有误！', [
      { text: '关闭' },
      {
        text: '我已确定',
        onPress: () => {
          isSure.current = true;
          submit();
        },
      },
    ]);

  const side: CustomerParams = {
    order,
    isWholesale,
    onSave: (part) => setOrder((now) => ({ ...now, ...part })),
  };
  useSideScreens(side);
  // An order of another store may have been open over this one.
  useReturn(() => kind.enterStore?.(order));
  const openCustomer = () => router.push('Customer', side);

  return (
    <>
      <FormBody form={form} isSaving={isSaving}>
        {order.purchaserName ? (
          <CustomerInfoCard from={order} onPress={openCustomer} />
        ) : (
          <DashSection title="添加客户" onPress={openCustomer} />
        )}
        <ChosenGoods
          {...lines}
          items={items}
          onItems={setItems}
          combos={combos}
          onCombos={setCombos}
          total={totals.goods}
          isWholesale={isWholesale}
        />
        {(gifts.length > 0 || !isWholesale) && (
          <ChosenGifts
            {...lines}
            gifts={gifts}
            onGifts={setGifts}
            total={totals.gifts}
            isWholesale={isWholesale}
          />
        )}
        <OrderTermsFields
          form={terms}
          onChange={change}
          deposit={order.deposit}
          isPlaced={!!orderId}
          afterSale={!isWholesale && (create ? 'all' : 'voucher')}
        />
        <PhotoCard
          label="附件"
          ossPath="order_"
          type="full"
          photos={terms.attachmentList}
          onChange={(attachmentList) => change({ attachmentList })}
        />
        <RemarkCard remark={terms.remark} />
      </FormBody>
      <SubmitBar amount={yuan(totals.total)} disabled={isSaving} onPress={submit} />
      <LoadingMark visible={isSaving} />
    </>
  );
}
