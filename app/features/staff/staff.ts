import { withEffects } from 'app/state/model';
import { getClerks } from './staffService';

/** A store has fewer clerks than this. */
const ALL = { pageNo: 1, pageSize: 100 };

/** The clerks of a store. */
export const staff = withEffects(
  { namespace: 'staff' },
  {
    async getStaffList(storeId?: number | string) {
      const { data } = await getClerks({ ...ALL, storeId });
      return data ?? [];
    },
  },
);
