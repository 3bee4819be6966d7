import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { staff } from './staff';

/** The clerks who work in the store, as a picker offers them; none where nobody may choose. */
export function useClerkOptions(storeId: number | string | undefined, mayChoose: boolean) {
  const { record = [] } = useRecord(async () =>
    mayChoose ? await dispatch(staff.getActiveStaff(storeId)) : [],
  );
  return record.map(({ id, name }) => ({ label: name, value: id }));
}
