/*
 * Hands the picked clerk, with the record ids from the route and the opened store's id, to the
 * route's onSubmit, and words the success message from the route's noun and the clerk's name.
 */
import { sendChange } from 'app/components/form/sendChange';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { ClerkPicker } from 'app/features/staff/parts/ClerkPicker';
import { phrase } from 'framework/core/phrase';
import { useState } from 'react';
import type { AssignParams } from '../routes';

/** Chooses the clerk who is to look after records of the store's book. */
export default function ClerkChoice({ params: { ids, what, onSubmit } }: { params: AssignParams }) {
  const { storeId } = useOpenedStore();
  // Built once per mount by the state initializer, so a later render with another onSubmit keeps
  // the first sender.
  const [assign] = useState(() => sendChange({ send: onSubmit }));
  return (
    <ClerkPicker
      title="选择分配人"
      role="radio"
      emptyText="门店还没有店员"
      missing="请选择分配人"
      savingText="分配中"
      send={async ([clerk]) => clerk && assign({ storeId, ids, userId: clerk.userId, userName: clerk.name })}
      done={([clerk]) => phrase`${what}已分配给${clerk?.name}`}
    />
  );
}
