import { RecordBody } from 'app/components/page/RecordBody';
import { item } from 'app/features/goods/item';
import { router } from 'app/router/router';
import type { RouteName } from 'app/router/routes';
import { dispatch } from 'app/state/model';
import { useEffect, useState } from 'react';
import { editingOf } from '../rights';
import { EditorFrame, NOT_EDITABLE } from './EditorFrame';
import { OrderForm, type OrderFormProps } from './OrderForm';

interface OrderFormPageProps extends OrderFormProps {
  /** The order begins with the combos that were chosen for it. */
  keepCombos?: boolean;
  /** Why this user can't place an order here. */
  refusal?: string;
}

/** Places an order or changes one whose goods may still change. */
export function OrderFormPage({ keepCombos, refusal, ...props }: OrderFormPageProps) {
  const { source, origin } = props;
  /** Whether the order may be edited, once that is known. */
  const [isOpen, setIsOpen] = useState<boolean>();
  useFormBeneath(source.routes.full);

  return (
    <EditorFrame
      title={origin.orderId ? '编辑订单' : '创建订单'}
      refusal={refusal ?? (isOpen === false && NOT_EDITABLE)}
    >
      <RecordBody load={() => prepare(source, origin, keepCombos).then(setIsOpen)}>
        {isOpen && <OrderForm {...props} />}
      </RecordBody>
    </EditorFrame>
  );
}

/** A form that was left half-filled for a notification finds its goods again after this one. */
function useFormBeneath(route: RouteName) {
  const [chosen] = useState(item.getState);
  useEffect(
    () => () => {
      if (router.isOpen(route)) dispatch(item.setChosen(chosen));
    },
    [],
  );
}

/** Puts what the order begins with into the models; yields false when it may not be changed. */
async function prepare(
  { model, rights }: OrderFormProps['source'],
  { orderId, oppoId }: OrderFormProps['origin'],
  keepCombos = false,
): Promise<boolean> {
  if (orderId) {
    const order = await dispatch(model.getOrderDetail(orderId));
    const { items, acts, gift } = order;
    dispatch(item.setChosen({ hasChoose: items ?? [], choosedCampain: acts ?? [], giftChoose: gift ?? [] }));
    return rights(order).edit && editingOf(order) === 'full';
  }
  dispatch(item.setGiftChoose([]));
  // A lead has brought its customer, goods and combos along.
  if (oppoId) return true;
  dispatch(model.setDetail({}));
  dispatch(item.setChosen(keepCombos ? { hasChoose: [] } : { hasChoose: [], choosedCampain: [] }));
  return true;
}
