import { Divider } from 'app/components/Divider';
import { DeliveryWindow } from 'app/components/form/DeliveryWindow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { useSave } from 'app/components/form/useSave';
import { fixedYuan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { RecordBody } from 'app/components/page/RecordBody';
import { SectionCard } from 'app/components/record/SectionCard';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import dayjs from 'dayjs';
import { operateCodes } from 'framework/core/operateCode';
import { Form, useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { getDeliverDescription } from '../codes';
import { useOrder } from '../orderDetail';
import { getOrderEditPermissions, type OrderEditPermissions } from '../orderService';
import type { OrderSource } from '../orderSource';
import type { OrderDraft, RetailOrder } from '../orderTypes';
import { AfterMarketSection } from '../sections/AfterMarketSection';
import { AttachmentSection } from '../sections/AttachmentSection';
import { CustomerInfoCard } from '../sections/CustomerInfoCard';
import { DeliverSection } from '../sections/DeliverSection';
import { GiftItemsSection } from '../sections/GiftItemsSection';
import { OrderHeader } from '../sections/OrderHeader';
import { OrderItemsSection } from '../sections/OrderItemsSection';
import { PaymentSection } from '../sections/PaymentSection';
import { RemarkSection } from '../sections/RemarkSection';
import { EditorFrame, NOT_EDITABLE } from './EditorFrame';
import { OrderPhotos } from './OrderPhotos';
import { OrderRemark } from './OrderRemark';
import { SubmitBar } from './SubmitBar';

interface EditTimePageProps {
  orderId: number | string;
  source: OrderSource;
  lines: LineLook;
}

type Change = Pick<OrderDraft, 'deliveryStrAt' | 'deliveryEndAt' | 'attachmentList'>;

/** Changes what still can be changed of an order that is on its way. */
export function EditTimePage({ orderId, source, lines }: EditTimePageProps) {
  const { model, routes, rights } = source;
  const order = useOrder(model, orderId);
  const [isLoaded, setIsLoaded] = useState(false);
  const [may, setMay] = useState<OrderEditPermissions>({});
  const [change, setChange] = useState<Change>({});
  const form = useForm<{ remark?: string }>();
  const [codeOf] = useState(operateCodes);
  const { save, isSaving } = useSave(() => router.replace(routes.detail, { orderId }));

  const load = async () => {
    getOrderEditPermissions().then(setMay);
    await dispatch(model.getOrderDetail(orderId));
    setIsLoaded(true);
  };

  const submit = (held: RetailOrder) => {
    const { remark = held.remark } = form.getFieldsValue();
    const order = { attachmentList: [], ...held, ...change, remark };
    const payload = { ...order, operateCode: codeOf(order) };
    save(() => dispatch(model.updateOrder(payload)), '修改成功');
  };

  if (!order || !isLoaded)
    return (
      <EditorFrame title="编辑订单">
        <RecordBody load={load} />
      </EditorFrame>
    );
  const edited = { ...order, ...change };
  return (
    <EditorFrame title="编辑订单" refusal={!isSaving && !rights(order).edit && NOT_EDITABLE}>
      <ScrollView keyboardShouldPersistTaps="handled" style={isSaving && styles.saving}>
        <Form form={form} style={styles.body}>
          <OrderHeader order={order} showStatus isEdit />
          <CustomerInfoCard from={order} />
          <OrderItemsSection {...lines} from={order} />
          <GiftItemsSection {...lines} from={order} />
          <PaymentSection from={order} isEdit />
          {may.canEditDeliverTime ? (
            <SectionCard label="其他信息(可修改送货时间)" showIcon>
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
              <FloatingLabelInput
                holderText="成交时间"
                editable={false}
                value={order.tradeDate ? dayjs(order.tradeDate).format('YYYY.MM.DD') : ''}
              />
            </SectionCard>
          ) : (
            <DeliverSection from={order} />
          )}
          <AfterMarketSection from={order} isKAStore={lines.isKAStore} />
          {may.canEditAttachment ? (
            <OrderPhotos
              label="附件(可修改)"
              photos={edited.attachmentList ?? []}
              onChange={(attachmentList) => setChange((now) => ({ ...now, attachmentList }))}
            />
          ) : (
            <AttachmentSection from={order} />
          )}
          {may.canEditRemark ? (
            <OrderRemark label="备注(可修改)" remark={order.remark} />
          ) : (
            <RemarkSection from={order} />
          )}
        </Form>
      </ScrollView>
      <SubmitBar amount={fixedYuan(order.fee)} disabled={isSaving} onPress={() => submit(order)} />
      <LoadingMark visible={isSaving} />
    </EditorFrame>
  );
}

const styles = createStyles({
  saving: { pointerEvents: 'none' },
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
});
