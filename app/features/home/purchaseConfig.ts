/*
 * Defines one settings model twice under two namespaces, so that neither tenant's settings
 * overwrite the other's.
 */
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
import { getPurchaseConfig, type PurchaseConfig } from './purchaseConfigService';

const initial: PurchaseConfig = { purchasePlanDay: {} };

function definePurchaseConfig(namespace: string) {
  // `setConfig` builds on `initial`, not on the present state: `setConfig({})` clears the former
  // account's settings, and a null deadline becomes an empty one.
  const base = defineModel(namespace, initial, {
    setConfig: (_state, config: Partial<PurchaseConfig>) => ({
      ...initial,
      ...config,
      purchasePlanDay: config.purchasePlanDay ?? {},
    }),
  });
  return withEffects(base, {
    getPurchaseConfig: newest(getPurchaseConfig, (config) => dispatch(base.setConfig(config))),
  });
}

/** The purchase settings of the chosen dealer account, and those of the smart-kitchen tenant's. */
export const purchaseConfig = definePurchaseConfig('purchaseConfig');
export const qxPurchaseConfig = definePurchaseConfig('qxPurchaseConfig');
