import { EditorFrame } from 'app/components/page/EditorFrame';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import type { OrderKind } from '../orderKind';
import { OrderForm, type OrderFormProps } from './OrderForm';
import { NOT_EDITABLE, type OrderOrigin, type OrderParts, partsOf } from './orderForm';

interface OrderFormPageProps extends OrderFormProps {
  /** What a new order begins with: a lead's customer and goods, or a campaign's combo. */
  start?: Partial<OrderParts>;
  /** Why this user can't place an order here. */
  refusal?: string;
}

/** Places an order or changes one whose goods may still change. */
export function OrderFormPage({ start, refusal, ...props }: OrderFormPageProps) {
  const { kind, origin } = props;
  const opened = useRecord(() => load(kind, origin), origin.orderId ? undefined : { ...nothing, ...start });
  return (
    <EditorFrame
      title={origin.orderId ? '编辑订单' : '创建订单'}
      refusal={refusal ?? (opened.record === null && NOT_EDITABLE)}
    >
      <RecordBody of={opened}>{(parts) => parts && <OrderForm {...props} start={parts} />}</RecordBody>
    </EditorFrame>
  );
}

const nothing: OrderParts = { order: {}, items: [], combos: [], gifts: [] };

/** The order as it stands; null when it may not be changed. */
async function load(kind: OrderKind, { orderId }: OrderOrigin): Promise<OrderParts | null> {
  const order = await dispatch(kind.model.getOrderDetail(orderId ?? ''));
  if (kind.rights(order).editing !== 'full') return null;
  await kind.enterStore?.(order);
  return partsOf(order);
}
