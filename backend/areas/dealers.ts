import { type Api, data } from '../api';
import { dealerClasses, subDealers } from '../seed/dealers';
import { companiesOf } from './users';

export function addDealers(api: Api) {
  api.get('/api/admin/dealer/clsTree', () => data(dealerClasses));
  api.get('/api/dealer_admin/dealer/sub/list', ({ user, query }) =>
    data(
      subDealers
        .filter(({ dealerId, status }) => dealerId === user.companyId && status > 0)
        .filter(({ companyName }) => companyName.includes(query.nameFuzzy ?? ''))
        .map(({ id, companyName }) => ({ id, companyName })),
    ),
  );
  api.get('/api/velmor/usercenter/current_company_list', ({ user }) =>
    data(companiesOf(user).map(({ id, companyName }) => ({ id, companyName }))),
  );
}
