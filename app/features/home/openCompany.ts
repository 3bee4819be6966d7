import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Toast } from 'framework/ui-kit/Toast';
import { companyDetail } from './companyDetail';
import { KITCHEN_TENANT } from './companyList';
import type { CompanyDetail } from './companyListService';
import { funcList } from './funcList';
import { purchaseConfig, qxPurchaseConfig } from './purchaseConfig';
import { smartKitchen } from './smartKitchen';

/** Opens a dealer account in the home of its tenant, with the permissions that the user has in it. */
export async function openCompany(row: CompanyDetail) {
  const isHere = router.here();
  const company = user.getState().baseInfo.companyList?.find(({ id }) => id === row.dealerId);
  const detail = { ...row, outId: company?.outId, coopType: company?.coopType };
  const isKitchen = row.tenantId === KITCHEN_TENANT;

  if (row.touchCompanyId) await dispatch(funcList.changeCompany(row.touchCompanyId));
  // The record on the phone is that of the account which the backend acts for, also when the user has gone on.
  dispatch((isKitchen ? smartKitchen : companyDetail).setCompanyDetail(detail));
  const config = isKitchen ? qxPurchaseConfig : purchaseConfig;
  dispatch(config.setConfig({}));
  dispatch(config.getPurchaseConfig());
  const permissions = await dispatch(user.getUserRoleAndPermission());
  if (!isHere()) return;
  if (!permissions.length) return Toast.message('该用户没有该户头的操作权限');

  router.navigate(isKitchen ? 'HomeNavigatorSmartCompany' : 'HomeNavigatorCompany', {
    companyId: row.dealerId,
    reloadBack: true,
  });
}
