import { isRefused } from 'app/state/failure';

/**
 * The sending of a form's record. The backend would make a new one again each time, also when only its answer
 * was lost: `find` looks for what was sent then, and the record is sent on as the one with that id.
 */
export function createOnce<Id, Draft extends { id?: Id }, Reply>(
  find: (sent: Draft) => Promise<Id | undefined>,
  send: (draft: Draft) => Promise<Reply>,
) {
  let unsure: { sent: Draft } | undefined;
  let made: Id | undefined;
  return async (draft: Draft) => {
    if (unsure && draft.id === undefined) made ??= await find(unsure.sent);
    try {
      return await send({ ...draft, id: draft.id ?? made });
    } catch (failure) {
      unsure = isRefused(failure) ? undefined : { sent: draft };
      throw failure;
    }
  };
}
