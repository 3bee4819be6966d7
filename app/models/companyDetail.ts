import type { CompanyDetail } from '../services/companyListService';
import { defineModel } from './model';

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
