import { useIsFocused } from '@react-navigation/native';
import { router } from 'app/router/router';
import { defineModel } from 'app/state/model';
import { type Id, isSameId } from 'framework/core/ids';
import { useEffect, useState } from 'react';

interface Workplace {
  id: Id;
  enter: () => Promise<unknown>;
}

/**
 * The dealer account that the user has entered, and the one that the backend acts for: calls that name none are about that
 * one. It isn't known while it changes, and after a change that failed.
 */
export const workplace = defineModel('workplace', {} as { entered?: Workplace; actsFor?: Id }, {
  setEntered: (_state, entered?: Workplace) => ({ entered }),
  setActsFor: (_state, actsFor?: Id) => ({ actsFor }),
});

/** Whoever leaves the choice of a business without one is back in his account, whatever the backend was told meanwhile. */
export async function backToAccount() {
  const { entered, actsFor } = workplace.getState();
  if (!entered || isSameId(entered.id, actsFor)) return;
  await entered.enter();
  router.changed(() => false);
}

/**
 * The account that was open when the screen was. Should another one be entered over it, this one is entered again as soon as the
 * screen shows; the step that it yields does so before something is sent.
 */
export function useWorkplace() {
  const [mine] = useState(() => workplace.getState().entered);
  const isFocused = useIsFocused();
  const comeBack = async () => {
    const { entered, actsFor } = workplace.getState();
    if (mine && [entered?.id, actsFor].some((id) => !isSameId(id, mine.id))) await mine.enter();
  };
  useEffect(() => {
    // Why it didn't work the user has been told; the next save tries again.
    if (isFocused) comeBack().catch(() => {});
  }, [isFocused]);
  return comeBack;
}
