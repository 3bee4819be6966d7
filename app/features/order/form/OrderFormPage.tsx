import { EditorFrame } from 'app/components/page/EditorFrame';
import { RecordBody } from 'app/components/page/RecordBody';
import { useRecord } from 'app/components/record/useRecord';
import { currentStore, type StoreAccess } from 'app/features/home/currentStore';
import { dispatch } from 'app/state/model';
import type { OrderKind } from '../orderKind';
import { OrderForm } from './OrderForm';
import { NOT_EDITABLE, type OrderOrigin, type OrderParts, partsOf } from './orderForm';

interface OrderFormPageProps {
  kind: OrderKind;
  origin: OrderOrigin;
  /** What a new order begins with: a lead's customer and goods, or a campaign's combo. */
  start?: Partial<OrderParts>;
  /** Why this user can't place an order here. */
  refusal?: string;
}

interface Opened {
  start: OrderParts;
  store?: StoreAccess;
}

/** Places an order or changes one whose goods may still change. */
export function OrderFormPage({ kind, origin, start, refusal }: OrderFormPageProps) {
  const { orderId } = origin;
  // A new order is the store's that the user has entered.
  const blank = () => ({ start: { ...nothing, ...start }, store: currentStore.getState() });
  const opened = useRecord<Opened | null>(() => load(kind, origin), orderId ? undefined : blank());
  return (
    <EditorFrame
      title={orderId ? '编辑订单' : '创建订单'}
      refusal={refusal ?? (opened.record === null && NOT_EDITABLE)}
    >
      <RecordBody of={opened}>
        {(loaded) => loaded && <OrderForm kind={kind} origin={origin} {...loaded} />}
      </RecordBody>
    </EditorFrame>
  );
}

const nothing: OrderParts = { order: {}, items: [], combos: [], gifts: [] };

/** The order as it stands; null when it may not be changed. */
async function load({ model, storeOf, rights }: OrderKind, { orderId }: OrderOrigin): Promise<Opened | null> {
  const order = await dispatch(model.getOrderDetail(orderId ?? ''));
  const store = await storeOf?.(order);
  return rights(order, store).editing === 'full' ? { start: partsOf(order), store } : null;
}
