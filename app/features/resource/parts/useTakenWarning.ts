import { router } from 'app/router/router';
import { useRef } from 'react';
import { explain } from './Help';

interface Key {
  /** The record's own: nobody else's. */
  own: string | undefined;
  isTaken: (key: string) => Promise<boolean>;
  /** What the user reads then. */
  warning: string;
  /** The record is on its way, and known by then. */
  isSaving: boolean;
}

/** Warns when the name or number that was typed is in the book already; it can be saved all the same. */
export function useTakenWarning({ own, isTaken, warning, isSaving }: Key) {
  const latest = useRef('');
  const isSent = useRef(false);
  isSent.current = isSaving;

  return async (key: string) => {
    latest.current = key;
    if (key === own) return;
    const isHere = router.here();
    if (!(await isTaken(key)) || isSent.current || latest.current !== key || !isHere()) return;
    explain(warning);
  };
}
