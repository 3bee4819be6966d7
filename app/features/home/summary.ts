import { defineModel, dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
import { getCategorySales, type Sales } from './storeService';

const initial: { productData: readonly Sales[]; refresh: boolean } = { productData: [], refresh: false };

const base = defineModel('summary', initial, {
  setProductData: (_state, productData: readonly Sales[]) => ({ productData }),
  /** Whoever shows figures loads them anew when `refresh` changes, whatever its value. */
  setRefresh: ({ refresh }) => ({ refresh: !refresh }),
});

/** How the goods categories sell. */
export const summary = withEffects(base, {
  getProductData: newest(
    async () => (await getCategorySales()) ?? [],
    (rows) => dispatch(base.setProductData(rows)),
  ),
});
