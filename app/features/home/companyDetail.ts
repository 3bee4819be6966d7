import { defineModel, dispatch, withEffects } from 'app/state/model';
import { type CompanyDetail, getCompanyList } from './companyListService';

/** A dealer account that was opened; its record is empty until then. */
export const defineCompanyDetail = (namespace: string) =>
  defineModel(
    namespace,
    { detail: {} as Partial<CompanyDetail> },
    {
      setCompanyDetail: (_state, detail: CompanyDetail) => ({ detail }),
    },
  );

const base = defineCompanyDetail('companyDetail');

export const companyDetail = withEffects(base, {
  /** How far the account has come with its task by now. */
  async refreshTasks() {
    const rows = await getCompanyList();
    const { detail } = base.getState();
    const row = rows?.find(({ dealerId }) => dealerId === detail.dealerId);
    if (!row) return;
    const { productTeamTaskProgressVos } = row;
    dispatch(base.setCompanyDetail({ ...row, ...detail, productTeamTaskProgressVos }));
  },
});
