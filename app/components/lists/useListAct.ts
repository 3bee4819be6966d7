import { dispatch } from 'app/state/model';
import type { PagedModel } from 'app/state/pagedModel';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { useAct } from '../page/useAct';
import type { News } from '../record/useRecord';

/** `useAct` for the buttons of a list's rows, which load anew in their place. */
export function useListAct<Row, Query extends object>(
  list: Pick<PagedModel<Row, Query>, 'getState' | 'refresh'>,
  /** Takes the place of that when the change is done. */
  reload?: () => Promise<unknown>,
) {
  const refresh = async (): Promise<News> => {
    const before = list.getState().list;
    try {
      await dispatch(list.refresh());
    } catch {
      return 'unknown';
    }
    return isDeepEqual(before, list.getState().list) ? 'same' : 'changed';
  };
  return useAct({ reload: reload ?? refresh, refresh });
}
