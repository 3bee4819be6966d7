import { defineModel } from 'app/state/model';
import type { CompanyDetail } from './companyListService';

/** A dealer account that was opened; its record is empty until then. */
export const defineCompanyDetail = (namespace: string) =>
  defineModel(
    namespace,
    { detail: {} as Partial<CompanyDetail> },
    {
      setCompanyDetail: (_state, detail: CompanyDetail) => ({ detail }),
    },
  );

export const companyDetail = defineCompanyDetail('companyDetail');
