import { isRefused } from 'app/state/failure';

/**
 * The sending of a form's record. The backend would make a new one again each time, also when only its answer
 * was lost: `find` looks for it then, and it is sent on as the record with that id.
 */
export function createOnce<Id, Draft extends { id?: Id }>(
  find: (draft: Draft) => Promise<Id | undefined>,
  send: (draft: Draft) => Promise<unknown>,
) {
  let isUnsure = false;
  let made: Id | undefined;
  return async (draft: Draft) => {
    if (isUnsure && draft.id === undefined) made ??= await find(draft);
    try {
      return await send({ ...draft, id: draft.id ?? made });
    } catch (failure) {
      isUnsure = !isRefused(failure);
      throw failure;
    }
  };
}
