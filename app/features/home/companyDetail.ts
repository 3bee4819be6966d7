import { defineModel, dispatch, withEffects } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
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

const rowOf = async (id?: number) => (await getCompanyList()).find(({ dealerId }) => isSameId(dealerId, id));

export const companyDetail = withEffects(base, {
  /** The year that the account's contracts are for by now. */
  getEffectYear: async (dealerId: number) => (await rowOf(dealerId))?.effectYear,
  /** How far the account has come with its task by now. */
  async refreshTasks() {
    const row = await rowOf(base.getState().detail.dealerId);
    const { detail } = base.getState();
    if (!row || !isSameId(row.dealerId, detail.dealerId)) return;
    const { productTeamTaskProgressVos, effectYear } = row;
    dispatch(base.setCompanyDetail({ ...row, ...detail, productTeamTaskProgressVos, effectYear }));
  },
});
