import { isRefused } from 'app/state/failure';

/**
 * The sending of a form that makes a new record. The backend would make another one each time, also when only
 * its answer was lost: `find` looks for the record then, and `send` gets the id of what is there already.
 */
export function createOnce<Draft, Id>(
  find: (draft: Draft) => Promise<Id | undefined>,
  send: (draft: Draft, id?: Id) => Promise<unknown>,
) {
  let isUnsure = false;
  let id: Id | undefined;
  return async (draft: Draft) => {
    if (isUnsure) id ??= await find(draft);
    try {
      return await send(draft, id);
    } catch (failure) {
      isUnsure = !isRefused(failure);
      throw failure;
    }
  };
}
