import { workplace } from 'app/components/page/workplace';
import { configCenter } from 'app/features/config/configCenter';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { getStore } from 'framework/core/storage';
import { companyList } from './companyList';
import { currentStore, leaveStore } from './currentStore';
import { funcList } from './funcList';

// Each of these leaves all open screens for the chosen side, or yields why the user can't work there. Who has
// gone on to another screen meanwhile stays there.

const disabled = (side: string) => `该账号的${side}功能已被禁用，请联系管理员解除`;

/** The list of stores, or the one store that the user is taken straight into. */
export async function openStoreSide(noRole: string): Promise<string | undefined> {
  const isHere = router.here();
  const [{ currentTenant }, { role, needSkip, skipStoreId }, hasSeenGuide] = await Promise.all([
    dispatch(user.getBaseInfo('store')),
    dispatch(user.getDetailInfo()),
    getStore('notFirst'),
  ]);
  if (!isHere()) return;
  if (!currentTenant?.id) return disabled('门店管理');
  if (!role) return noRole;
  if (!needSkip || !skipStoreId) {
    router.reset(hasSeenGuide ? 'StoreList' : 'FirstGuide');
    return;
  }

  const entered = await dispatch(currentStore.enter({ id: skipStoreId, needSkip: true }));
  if (!isHere()) return;
  if (!entered) return noRole;
  router.reset('HomeNavigatorStore', { storeId: skipStoreId, reloadBack: true, needSkip: true });
}

/**
 * The list of dealer accounts. `dealerId` is the account that the user comes from: it stays the current one, so
 * that its home can be gone back to.
 */
export async function openDealerSide(dealerId?: number): Promise<string | undefined> {
  const isHere = router.here();
  const [{ currentTenant, companyList: own }] = await Promise.all([
    dispatch(user.getBaseInfo('purchase')),
    dispatch(configCenter.getItemBasicUnit()),
    dispatch(configCenter.getDealerCoopType()),
  ]);
  if (!isHere()) return;
  if (!currentTenant?.id) return disabled('经销商端');
  if (dealerId) await dispatch(funcList.changeCompany(dealerId));
  const from = own?.find(({ id }) => isSameId(id, dealerId));
  const companies = await dispatch(companyList.getCompanyList2(from?.tenantId ?? currentTenant.id));
  if (!isHere()) return;
  if (!companies.length) return '该账号下没有可供操作的户头，请使用主账号授权';
  leaveStore();
  dispatch(workplace.setEntered());
  router.reset('CompanyList');
}
