import { workplace } from 'app/components/page/workplace';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Toast } from 'framework/ui-kit/Toast';
import { companyDetail } from './companyDetail';
import { KITCHEN_TENANT } from './companyList';
import type { CompanyDetail } from './companyListService';
import { funcList } from './funcList';
import { purchaseConfig, qxPurchaseConfig } from './purchaseConfig';
import { smartKitchen } from './smartKitchen';

const isOfKitchen = ({ tenantId }: CompanyDetail) => isSameId(tenantId, KITCHEN_TENANT);

/** Has the backend act for the account, and the phone hold what belongs to it. Yields what the user may do there. */
async function enterCompany(detail: CompanyDetail) {
  const { touchCompanyId: id } = detail;
  if (id) await dispatch(funcList.changeCompany(id));
  // The record on the phone is that of the account which the backend acts for, also when the user has gone on.
  dispatch((isOfKitchen(detail) ? smartKitchen : companyDetail).setCompanyDetail(detail));
  dispatch(workplace.setEntered(id ? { id, enter: () => enterCompany(detail) } : undefined));
  const config = isOfKitchen(detail) ? qxPurchaseConfig : purchaseConfig;
  dispatch(config.setConfig({}));
  dispatch(config.getPurchaseConfig());
  return dispatch(user.getUserRoleAndPermission());
}

/** Opens a dealer account in the home of its tenant, with the permissions that the user has in it. */
export async function openCompany(row: CompanyDetail) {
  const isHere = router.here();
  const company = user.getState().baseInfo.companyList?.find(({ id }) => isSameId(id, row.dealerId));
  const permissions = await enterCompany({ ...row, outId: company?.outId, coopType: company?.coopType });
  if (!isHere()) return;
  if (!permissions.length) return Toast.message('该用户没有该户头的操作权限');

  router.navigate(isOfKitchen(row) ? 'HomeNavigatorSmartCompany' : 'HomeNavigatorCompany', {
    companyId: row.dealerId,
    reloadBack: true,
  });
}
