import { isRefused } from 'app/state/failure';
import { useCallback, useEffect, useRef, useState } from 'react';

interface Held<T> {
  record?: T;
  busy: boolean;
  failed: boolean;
}

/**
 * The record that a page asked for. The page keeps it for itself: no other screen and no late reply puts
 * another one in its place. `load` reports its own failures.
 */
export function useRecord<T>(load: () => Promise<T>, initial?: T) {
  const [held, setHeld] = useState<Held<T>>({ record: initial, busy: initial === undefined, failed: false });
  const latest = useRef(load);
  latest.current = load;
  const run = useRef(0);

  const ask = async (keeps: boolean) => {
    run.current += 1;
    const mine = run.current;
    setHeld(({ record }) => ({ record, busy: true, failed: false }));
    try {
      const record = await latest.current();
      if (mine === run.current) setHeld({ record, busy: false, failed: false });
    } catch (failure) {
      if (mine !== run.current) return;
      setHeld(({ record }) =>
        keeps && record !== undefined && !isRefused(failure)
          ? { record, busy: false, failed: false }
          : { busy: false, failed: true },
      );
    }
  };
  /** Loads the record anew. What shows meanwhile is gone when that fails: it is no longer true. */
  const reload = useCallback(() => ask(false), []);
  /** Looks whether the record has changed. What shows stays when that fails, unless it is gone. */
  const refresh = useCallback(() => ask(true), []);

  useEffect(() => {
    if (initial === undefined) reload();
  }, []);

  return { ...held, reload, refresh };
}

export type PageRecord<T> = ReturnType<typeof useRecord<T>>;
