/*
 * Joins `sendOnce`, which decides between filing and changing, with `useSave`, which runs the save
 * and leaves the form by `router.pop`.
 */
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { useSave } from 'app/components/form/useSave';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useState } from 'react';
import type { AnyDraft, AnyRecord } from '../collectionService';
import type { Records } from '../records';

const sender = <Row extends AnyRecord, Draft extends AnyDraft>(records: Records<Row, Draft>, opened?: Row) =>
  sendOnce({
    opened,
    send: (draft: Draft) => dispatch(records.save(draft)),
    ...amongNew((draft: Draft) => dispatch(records.getAll(draft)), records.isSame),
    // The id of the record already filed comes after the spread, so it wins over the draft's own.
    change: ({ id }, draft) => dispatch(records.save({ ...draft, id })),
  });

/** Files a form's record once, or changes the one that it was opened with, and leaves the form. */
export function useRecordSave<Row extends AnyRecord, Draft extends AnyDraft>(
  records: Records<Row, Draft>,
  opened?: Row,
) {
  // Made once per form, so that repeated attempts go through the same sender.
  const [send] = useState(() => sender(records, opened));
  const { save, isSaving } = useSave(() => router.pop());
  return {
    isSaving,
    save: (draft: Draft, done = draft.id ? '修改成功' : '创建成功') => save(() => send(draft), done),
  };
}
