import { currentUserId, user } from 'app/features/user/user';
import { getBaseInfo } from 'app/features/user/userService';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Refusal } from 'framework/core/request';
import { currentStoreId } from './currentStore';
import { changeCompany } from './funcListService';
import { changeStore } from './storeService';

/**
 * Under a new login the backend acts again for the store and the dealer account that the open screens are about.
 * Yields false when they are not this user's, or not any more.
 */
export async function returnToWork(): Promise<boolean> {
  const userId = currentUserId();
  const info = await getBaseInfo();
  if (!isSameId(info?.user?.userId, userId)) return false;

  const storeId = currentStoreId();
  const companyId = user.getState().baseInfo.currentCompany?.id;
  if (storeId && !(await changeStore(storeId))) return false;
  try {
    if (companyId) await changeCompany(companyId);
  } catch (failure) {
    if (!(failure instanceof Refusal)) throw failure;
    // Who works in a store does without.
    if (!storeId) return false;
  }
  await dispatch(user.getBaseInfo());
  return true;
}
