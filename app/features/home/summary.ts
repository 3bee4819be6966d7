import { defineModel, dispatch, withEffects } from 'app/state/model';
import { type CategorySales, getCategorySales } from './storeService';

const initial: { productData: readonly CategorySales[] } = { productData: [] };

const base = defineModel('summary', initial, {
  setProductData: (_state, productData: readonly CategorySales[]) => ({ productData }),
});

/** How the goods categories sell. */
export const summary = withEffects(base, {
  async getProductData() {
    const rows = (await getCategorySales()) ?? [];
    dispatch(base.setProductData(rows));
    return rows;
  },
});
