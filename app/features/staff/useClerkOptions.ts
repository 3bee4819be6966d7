import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { staff } from './staff';

/** Owners and clerks bring the store customers; managers only look on. */
const SELLERS = [10, 30];

/** Those who sell in the store, as a picker offers them by their user ids; none where nobody may choose. */
export function useClerkOptions(storeId: number | string | undefined, mayChoose: boolean) {
  const { record = [] } = useRecord(async () =>
    mayChoose ? await dispatch(staff.getActiveStaff({ storeId, types: SELLERS })) : [],
  );
  return record.map(({ userId, name }) => ({ label: name, value: userId }));
}
