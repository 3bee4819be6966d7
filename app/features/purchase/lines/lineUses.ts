import { smartKitchen } from 'app/features/home/smartKitchen';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { getUse } from '../orders/purchaseOrderService';
import type { UseOption } from '../orders/purchaseOrderTypes';

const base = defineModel(
  'lineUses',
  { dealerCode: undefined as string | undefined, options: [] as readonly UseOption[] },
  { setOptions: (_state, held: { dealerCode: string; options: UseOption[] }) => held },
);

/** What goods of the smart kitchen can be for. */
export const lineUses = withEffects(base, {
  /** The uses of the opened account; asked for once. */
  async getUse() {
    const { outId: dealerCode = '' } = smartKitchen.getState().detail;
    if (base.getState().dealerCode !== dealerCode)
      dispatch(base.setOptions({ dealerCode, options: await getUse(dealerCode) }));
    return base.getState().options;
  },
});
