/*
 * Lets a user change the delivery window, attachments and remark of a placed order while the rest
 * is only shown. The page loads the order, its store and the user's permissions separately, and
 * refuses editing once order and store are known and the rights deny it. The inner form keeps
 * touched values apart from the loaded order and lays them over it on submit. They go out through
 * a sender built once, which checks the rights again and merges the changes into the order that
 * the model hands it.
 */
import { Divider } from 'app/components/Divider';
import { DeliveryWindow } from 'app/components/form/DeliveryWindow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { FormBody } from 'app/components/form/FormBody';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { sendChange } from 'app/components/form/sendChange';
import { useSave } from 'app/components/form/useSave';
import { yuan } from 'app/components/formatMoney';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { RecordBody } from 'app/components/page/RecordBody';
import { PhotoCard } from 'app/components/photos/PhotoCard';
import { LoadedPart } from 'app/components/record/LoadedPart';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { SectionCard } from 'app/components/record/SectionCard';
import { useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { operateCodes } from 'framework/core/operateCode';
import { Refusal } from 'framework/core/request';
import { useForm } from 'framework/ui-kit/Form';
import { useRef, useState } from 'react';
import { getDeliverDescription } from '../codes';
import type { OrderKind } from '../orderKind';
import { getOrderEditPermissions, type OrderEditPermissions } from '../orderService';
import type { OrderDraft, PlacedOrder } from '../orderTypes';
import { AfterMarketSection } from '../sections/AfterMarketSection';
import { AttachmentSection } from '../sections/AttachmentSection';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { DeliverSection } from '../sections/DeliverSection';
import { GiftItemsSection } from '../sections/GiftItemsSection';
import { OrderHeader } from '../sections/OrderHeader';
import { OrderItemsSection } from '../sections/OrderItemsSection';
import { PaymentSection } from '../sections/PaymentSection';
import { useOrderStore } from '../useOrderStore';
import { mergeChanges } from './mergeChanges';
import { NOT_EDITABLE } from './orderForm';

interface EditTimePageProps {
  /**
   * Goes to the kind's model and, through `paramsOf`, to the detail route. For a dealer's
   * wholesale orders it is the serial, for a store's orders the id.
   */
  orderId: number | string;
  kind: OrderKind;
}

/**
 * What is held in state here. The remark is missing because it lives in the form's own field.
 */
type Change = Pick<OrderDraft, 'deliveryStrAt' | 'deliveryEndAt' | 'attachmentList'>;

/** Changes what still can be changed of an order that is on its way. */
export function EditTimePage({ orderId, kind }: EditTimePageProps) {
  const { model, rights } = kind;
  // The same action serves again as `load` of the sender below.
  const opened = useRecord(() => dispatch(model.getOrderDetail(orderId)));
  const { record: order } = opened;
  const store = useOrderStore(order, kind.storeOf);
  // It comes from elsewhere: the order doesn't wait for it.
  const { record: may = {} } = useRecord(getOrderEditPermissions);
  // While the order or its store is still unknown this stays falsy, so the page isn't refused too
  // early. Any truthy `editing` is enough here, whereas the full order form insists on 'full'.
  const refusal = order && store.isKnown && !rights(order, store.access).editing && NOT_EDITABLE;
  return (
    <EditorFrame title="编辑订单" refusal={refusal}>
      <RecordBody of={opened}>
        {(order) => <EditTimeForm orderId={orderId} order={order} store={store} may={may} kind={kind} />}
      </RecordBody>
    </EditorFrame>
  );
}

interface EditTimeFormProps extends EditTimePageProps {
  order: PlacedOrder;
  store: ReturnType<typeof useOrderStore>;
  /**
   * Begins as an empty object, so the three editable parts are read-only until the permissions
   * arrive and then open up without a reload.
   */
  may: OrderEditPermissions;
}

function EditTimeForm({ orderId, order, store, may, kind }: EditTimeFormProps) {
  const { model, routes, paramsOf, rights, isWholesale } = kind;
  const lines = { ...store.lines, isWholesale };
  // Holds only the fields that were touched; an empty object means that nothing here differs from
  // the loaded order.
  const [change, setChange] = useState<Change>({});
  const form = useForm<{ remark?: string }>();
  // The sender below is created once and would keep the store access of the first render. Reading
  // it through this ref gives it the access of the latest render.
  const access = useRef(store.access);
  access.current = store.access;
  // The initializer of `useState` runs on the first render only, so the merge base stays the order
  // as it was opened, and the code maker lives as long as the form.
  const [send] = useState(() => {
    const codeOf = operateCodes();
    const merge = mergeChanges<OrderDraft>(order);
    return sendChange({
      send: (changed: PlacedOrder) => {
        // Taken before `change` is built, so that the code belongs to what is sent and doesn't
        // depend on the order that `change` receives.
        const operateCode = codeOf(changed);
        const change = (now: PlacedOrder) => {
          // The rights are checked on `now`, not on the opened order: it may have moved on while
          // the form was open. Throwing here keeps the update from being built.
          if (!rights(now, access.current).editing) throw new Refusal(NOT_EDITABLE);
          // The order of the spread matters: the empty list stands only if the merge yields no
          // `attachmentList`, and `operateCode` comes last so that nothing merged can replace it.
          return { attachmentList: [], ...merge(changed, now), operateCode };
        };
        return dispatch(model.updateOrder({ orderId, change }));
      },
      opened: order,
      load: () => dispatch(model.getOrderDetail(orderId)),
    });
  });
  // Replaces the editor instead of pushing, so that going back from the detail page doesn't return
  // to a finished form.
  const { save, isSaving } = useSave(() => router.replace(routes.detail, paramsOf(orderId)));
  // The touched fields win over the loaded ones; the window and the photos are drawn from this.
  const edited = { ...order, ...change };

  const submit = () => {
    // Without the permission the remark has no field and comes back undefined, so the order's own
    // is kept. A remark that was emptied is '' and not undefined, so it is sent as empty.
    const { remark = order.remark } = form.getFieldsValue();
    save(() => send({ ...edited, remark }), '修改成功');
  };

  return (
    <>
      <FormBody form={form} isSaving={isSaving} held={change}>
        <OrderHeader order={order} showStatus isEdit isWholesale={isWholesale} />
        <LoadedPart label="门店信息" of={store} />
        <CustomerInfoCard from={order} />
        <OrderItemsSection {...lines} from={order} />
        <GiftItemsSection {...lines} from={order} />
        <RemarkSection label="商家赠品" remark={order.dealerGift} />
        <PaymentSection from={order} isEdit />
        {may.canEditDeliverTime ? (
          <SectionCard label="其他信息(可修改送货时间)">
            <FloatingLabelInput
              holderText="发货方式"
              editable={false}
              value={getDeliverDescription(order.deliveryType) ?? ''}
            />
            <Divider />
            <DeliveryWindow
              deliveryStrAt={edited.deliveryStrAt}
              deliveryEndAt={edited.deliveryEndAt}
              onChange={(days) => setChange({ ...change, ...days })}
            />
            <Divider />
            <FloatingLabelInput holderText="成交时间" editable={false} value={dayOf(order.tradeDate) ?? ''} />
          </SectionCard>
        ) : (
          <DeliverSection from={order} />
        )}
        <AfterMarketSection from={order} isKAStore={lines.isKAStore} isDealer={!kind.create} />
        {may.canEditAttachment ? (
          <PhotoCard
            label="附件(可修改)"
            ossPath="order_"
            type="full"
            images={edited.attachmentList}
            onChangeFile={(attachmentList) => setChange((now) => ({ ...now, attachmentList }))}
          />
        ) : (
          <AttachmentSection from={order} />
        )}
        {may.canEditRemark ? (
          <RemarkCard label="备注(可修改)" remark={order.remark} />
        ) : (
          <RemarkSection remark={order.remark} />
        )}
      </FormBody>
      <SubmitBar amount={yuan(order.fee)} disabled={isSaving} onPress={submit} />
      <LoadingMark visible={isSaving} />
    </>
  );
}
