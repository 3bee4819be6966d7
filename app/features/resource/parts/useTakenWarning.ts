import { router } from 'app/router/router';
import { useRef } from 'react';
import { explain } from './Help';

interface Key {
  /** The record's own: nobody else's. */
  own: string | undefined;
  isTaken: (key: string) => Promise<boolean>;
  /** What the user reads then. */
  warning: string;
  isSaving: boolean;
}

/**
 * Warns when the name or number that was typed is in the book already; it can be saved all the same, and the warning
 * still comes when the save was quicker.
 */
export function useTakenWarning({ own, isTaken, warning, isSaving }: Key) {
  const latest = useRef(own);
  const sent = useRef({ isSaving, key: own });
  // From now on the book may have it by this very record.
  sent.current = { isSaving, key: isSaving ? latest.current : sent.current.key };

  return async (key: string) => {
    latest.current = key;
    if (isSaving || key === own || key === sent.current.key) return;
    const isHere = router.here();
    if (!(await isTaken(key)) || latest.current !== key) return;
    if (isHere() || sent.current.isSaving) explain(warning);
  };
}
