import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import type { Option } from 'framework/ui-kit/option';
import { staff } from './staff';

/** Owners and clerks bring the store customers; managers only look on. */
const SELLERS = [10, 30];

/** Those who sell in the store, as `ClerkFilter` offers them; none where nobody may choose. */
export const useClerkOptions = (storeId: number | string | undefined, mayChoose: boolean) =>
  useRecord(async (): Promise<Option<number | ''>[]> => {
    if (!mayChoose) return [];
    const clerks = await dispatch(staff.getActiveStaff({ storeId, types: SELLERS }));
    return clerks.map(({ userId, name }) => ({ label: name, value: userId }));
  });
