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
  const company = user.getState().baseInfo.companyList?.find(({ id }) => id === row.dealerId);
  const detail = { ...row, outId: company?.outId, coopType: company?.coopType };

  if (row.touchCompanyId) await dispatch(funcList.changeCompany(row.touchCompanyId));
  const permissions = await dispatch(user.getUserRoleAndPermission());
  if (!permissions.length) return Toast._info('该用户没有该户头的操作权限');

  if (router.current()?.name !== 'CompanyList') return;
  const home = { companyId: row.dealerId, reloadBack: true };
  if (row.tenantId === KITCHEN_TENANT) {
    dispatch(qxPurchaseConfig.getPurchaseConfig());
    dispatch(smartKitchen.setCompanyDetail(detail));
    router.navigate('HomeNavigatorSmartCompany', home);
  } else {
    dispatch(purchaseConfig.getPurchaseConfig());
    dispatch(companyDetail.setCompanyDetail(detail));
    router.navigate('HomeNavigatorCompany', home);
  }
}
