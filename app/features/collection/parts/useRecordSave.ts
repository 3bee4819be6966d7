import { sendChange } from 'app/components/form/sendChange';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { useSave } from 'app/components/form/useSave';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useState } from 'react';
import type { AnyDraft, AnyRecord } from '../collectionService';
import type { Records } from '../records';

const file = <Row extends AnyRecord, Draft extends AnyDraft>(records: Records<Row, Draft>) =>
  sendOnce({
    send: (draft: Draft) => dispatch(records.save(draft)),
    ...amongNew((draft: Draft) => dispatch(records.getAll(draft)), records.isSame),
    change: ({ id }, draft) => dispatch(records.save({ ...draft, id })),
  });

/** Files a form's record once, however often it has to be sent, and leaves the form. */
export function useRecordSave<Row extends AnyRecord, Draft extends AnyDraft>(records: Records<Row, Draft>) {
  const [fileOnce] = useState(() => file(records));
  const [change] = useState(() => sendChange({ send: (draft: Draft) => dispatch(records.save(draft)) }));
  const { save, isSaving } = useSave(() => router.pop());
  return {
    isSaving,
    save: (draft: Draft, done = draft.id ? '修改成功' : '创建成功') =>
      save<unknown>(() => (draft.id ? change(draft) : fileOnce(draft)), done),
  };
}
