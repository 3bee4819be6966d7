import { useIsFocused } from '@react-navigation/native';
import { defineModel } from 'app/state/model';
import { useEffect, useState } from 'react';

type AccountId = number | string;

interface Workplace {
  id: AccountId;
  enter: () => Promise<unknown>;
}

/**
 * The dealer account that the user has entered, and the one that the backend was last told to act for: calls that name none
 * are about that one.
 */
export const workplace = defineModel('workplace', {} as { entered?: Workplace; actsFor?: AccountId }, {
  setEntered: (_state, entered?: Workplace) => ({ entered }),
  setActsFor: (_state, actsFor: AccountId) => ({ actsFor }),
});

/**
 * The account that was open when the screen was. Should another one be entered over it, this one is entered again as soon as the
 * screen shows; the step that it yields does so before something is sent.
 */
export function useWorkplace() {
  const [mine] = useState(() => workplace.getState().entered);
  const isFocused = useIsFocused();
  const comeBack = async () => {
    const { entered, actsFor } = workplace.getState();
    if (mine && [entered?.id, actsFor].some((id) => String(id) !== String(mine.id))) await mine.enter();
  };
  useEffect(() => {
    // Why it didn't work the user has been told; the next save tries again.
    if (isFocused) comeBack().catch(() => {});
  }, [isFocused]);
  return comeBack;
}
