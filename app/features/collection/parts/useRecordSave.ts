import { createOnce } from 'app/components/form/createOnce';
import { useSave } from 'app/components/form/useSave';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useState } from 'react';
import type { AnyDraft, AnyRecord } from '../collectionService';
import type { Records } from '../records';

/** Files a form's record once, however often it has to be sent, and leaves the form. */
export function useRecordSave<Row extends AnyRecord, Draft extends AnyDraft>(records: Records<Row, Draft>) {
  const [send] = useState(() =>
    createOnce(
      (sent: Draft) => dispatch(records.findSent(sent)),
      (draft: Draft) => dispatch(records.save(draft)),
    ),
  );
  const { save, isSaving } = useSave(() => router.pop());
  return {
    isSaving,
    save: (draft: Draft, done = draft.id ? '修改成功' : '创建成功') => save(() => send(draft), done),
  };
}
