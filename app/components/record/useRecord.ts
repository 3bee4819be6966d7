import { isRefused } from 'app/state/failure';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { useCallback, useEffect, useRef, useState } from 'react';

interface Held<T> {
  record?: T;
  busy: boolean;
  failed: boolean;
}

/** What asking anew has shown of the record; "unknown" when no answer came. */
export type News = 'same' | 'changed' | 'gone' | 'unknown';

/**
 * The record that a page asked for. The page keeps it for itself: no other screen and no late reply puts
 * another one in its place. `load` reports its own failures.
 */
export function useRecord<T>(load: () => Promise<T>, initial?: T) {
  const [held, setHeld] = useState<Held<T>>({ record: initial, busy: initial === undefined, failed: false });
  const latest = useRef(load);
  latest.current = load;
  const run = useRef(0);
  const known = useRef(initial);

  const ask = async (keeps: boolean): Promise<News | void> => {
    run.current += 1;
    const mine = run.current;
    setHeld(({ record }) => ({ record, busy: true, failed: false }));
    try {
      const record = await latest.current();
      const isSame = isDeepEqual(record, known.current);
      known.current = record;
      if (mine === run.current) setHeld({ record, busy: false, failed: false });
      return isSame ? 'same' : 'changed';
    } catch (failure) {
      const news = isRefused(failure) ? 'gone' : 'unknown';
      if (mine !== run.current) return news;
      setHeld(({ record }) =>
        keeps && record !== undefined && !isRefused(failure)
          ? { record, busy: false, failed: false }
          : { busy: false, failed: true },
      );
      return news;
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
