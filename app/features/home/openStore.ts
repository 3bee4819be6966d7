import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { currentStore } from './currentStore';
import type { StoreId } from './storeService';

/** Opens a store's home, once its owner has said where it is. Nothing happens for those without a role there. */
export async function openStore(id: StoreId) {
  const isHere = router.here();
  const detail = await dispatch(currentStore.enter({ id }));
  if (!detail || !isHere()) return;
  const isOwner = currentStore.getState().role === 'shopower';
  if (isOwner && !detail.storeBasicDto.addressInfo)
    router.navigate('AddressSetting', { from: 'StoreList', reloadBack: true });
  else router.navigate('HomeNavigatorStore', { storeId: id, reloadBack: true });
}
