/*
 * Holds a whole order while it is created or edited: customer, goods, combos, gifts and terms. The
 * parts start from `start` and are changed by the child sections or by screens that call back,
 * while typed texts stay in the form library until submit. On each render the totals, terms and
 * problems follow from that state. Submit validates the texts, checks the total against two
 * limits, and only then passes everything to a sender made on the first render.
 */
import { DashSection } from 'app/components/DashSection';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { FormBody } from 'app/components/form/FormBody';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { yuan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { useToday } from 'app/components/page/useToday';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { orderTotals } from 'app/features/goods/orderLines';
import { linesOfStore } from 'app/features/goods/storeLines';
import type { StoreAccess } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { useForm } from 'framework/ui-kit/Form';
import { Modal } from 'framework/ui-kit/Modal';
import { Toast } from 'framework/ui-kit/Toast';
import { useMemo, useRef, useState } from 'react';
import type { OrderKind } from '../orderKind';
import type { CustomerParams } from '../routes';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { ChosenGifts, ChosenGoods } from './ChosenParts';
import { OrderTermsFields } from './OrderTermsFields';
import {
  type OrderOrigin,
  type OrderParts,
  type OrderForm as OrderTerms,
  openForm,
  problemsOf,
  totalLimits,
} from './orderForm';
import { orderSender } from './orderSender';
import { useSideScreens } from './SideOfForm';

interface OrderFormProps {
  kind: OrderKind;
  origin: OrderOrigin;
  /** The store that sells. */
  store?: StoreAccess;
  /**
   * Read for the initial state and the sender only; the lists and the customer don't follow a
   * later value.
   */
  start: OrderParts;
}

/**
 * An existing order comes first: with both ids set the kind's own text is shown. Without an order
 * id, a lead's id tells a converted lead from an order made from scratch.
 */
const doneText = ({ orderId, oppoId }: OrderOrigin, { savedText }: OrderKind) => {
  if (orderId) return savedText;
  return oppoId ? '商机转订单成功' : '创建成功';
};

/** The form of an order. It holds all that is filled in; the screens that it opens hand back what they found. */
export function OrderForm({ kind, origin, store, start }: OrderFormProps) {
  const { create, routes, paramsOf, isWholesale } = kind;
  const { orderId } = origin;
  const [order, setOrder] = useState(start.order);
  const [items, setItems] = useState(start.items);
  const [combos, setCombos] = useState(start.combos);
  const [gifts, setGifts] = useState(start.gifts);
  // Only the terms that the user touched. The others are worked out afresh on each render, so
  // their defaults aren't frozen at the moment the form was opened.
  const [changed, setChanged] = useState<Partial<OrderTerms>>({});
  // The returned day isn't used; the call ties this component to the hook, and the defaults below
  // are computed when it renders.
  useToday();
  // An order is made on the day on which it is sent, unless another one was chosen.
  const terms = { ...openForm(start.order), ...changed };
  const totals = useMemo(() => orderTotals(items, combos, gifts), [items, combos, gifts]);
  // Merges into the latest state, so two changes made before the next render are both kept.
  const change = (part: Partial<OrderTerms>) => setChanged((now) => ({ ...now, ...part }));
  // These three are typed texts. They reach the order through `validateFields`, not through
  // `changed`.
  const form = useForm<{ paymentFee?: string; serverCode: string; remark: string }>();
  const [send] = useState(() => orderSender({ kind, origin, store, start }));
  // A ref and not state, because `submit` is called again right after it is set and must see the
  // new value at once. It stays set while the form is mounted.
  const isSure = useRef(false);
  // An edited order gives way to its detail page, which is told to reload; a new one just closes
  // the form.
  const { save, isSaving } = useSave(() =>
    orderId ? router.replace(routes.detail, { ...paramsOf(orderId), reloadBack: true }) : router.pop(),
  );
  const parts = { order, items, combos, gifts };
  const problems = problemsOf(parts, terms, totals.total, origin);

  const submit = () =>
    form.validateFields((errors, texts) => {
      // Nothing is sent while a field has an error.
      if (errors) return showFormError(errors);
      const { total } = totals;
      // Both limits are exclusive: a total equal to one of them passes. The hard limit is tested
      // first, so an order beyond it is never offered for confirmation.
      if (total > totalLimits.highest) return Toast.info('订单总金额不能超过 999W');
      if (total > totalLimits.unusual && !isSure.current) return ask();
      // The texts are spread last, so what was typed wins over the initial values in `terms`.
      save(() => send(parts, { ...terms, ...texts }), doneText(origin, kind));
    });

  const ask = () =>
    Modal.alert('温馨提示', '该订单总额已经超过10万元！请确定商品价格，数量是否有误！', [
      { text: '关闭' },
      {
        text: '我已确定',
        onPress: () => {
          // Must come before `submit`, or the same question would be asked again.
          isSure.current = true;
          submit();
        },
      },
    ]);

  // Shared by the customer and the dealer gift screens, which both start from the current order.
  const side: CustomerParams = {
    order,
    store: store?.detail,
    // Only the fields handed back are replaced, so each screen can save its own part.
    onSave: (part) => setOrder((now) => ({ ...now, ...part })),
  };
  useSideScreens(side);
  const openCustomer = () => router.push('Customer', side);

  // A dealer doesn't see the numbers that a chain gives its orders here.
  const lines = store && { ...linesOfStore(store.detail), ...(!create && { isKAStore: false }) };
  // A wholesale order shows gifts only if it has some, and gets no after-sale card. Kinds with
  // `create` offer install time and voucher, the others the voucher alone.
  return (
    <>
      <FormBody form={form} isSaving={isSaving} held={[parts, changed]}>
        <CheckedPart isCard problem={problems.customer}>
          {order.purchaserName ? (
            <CustomerInfoCard from={order} onPress={openCustomer} />
          ) : (
            <DashSection title="添加客户" onPress={openCustomer} />
          )}
        </CheckedPart>
        <CheckedPart isCard problem={problems.goods}>
          <ChosenGoods
            {...lines}
            store={store?.detail}
            items={items}
            onItems={setItems}
            combos={combos}
            onCombos={setCombos}
            total={totals.goods}
            isWholesale={isWholesale}
          />
        </CheckedPart>
        {(gifts.length > 0 || !isWholesale) && (
          <ChosenGifts
            {...lines}
            store={store?.detail}
            gifts={gifts}
            onGifts={setGifts}
            total={totals.gifts}
            isWholesale={isWholesale}
          />
        )}
        <RemarkSection
          label="商家赠品"
          remark={order.dealerGift}
          operations={[{ text: '修改', onPress: () => router.push('DealerGift', side) }]}
        />
        <OrderTermsFields
          form={terms}
          problems={problems}
          onChange={change}
          total={totals.total}
          deposit={order.deposit}
          isPlaced={!!orderId}
          afterSale={!isWholesale && (create ? 'all' : 'voucher')}
        />
        <PhotoCard
          label="附件"
          ossPath="order_"
          type="full"
          images={terms.attachmentList}
          onChangeFile={(attachmentList) => change({ attachmentList })}
        />
        <RemarkCard remark={terms.remark} />
      </FormBody>
      <SubmitBar amount={yuan(totals.total)} disabled={isSaving} onPress={submit} />
      <LoadingMark visible={isSaving} />
    </>
  );
}
