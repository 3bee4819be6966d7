import { isRefused, refusalText } from 'app/state/failure';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { useCallback, useEffect, useRef, useState } from 'react';

interface Held<T> {
  record?: T;
  busy: boolean;
  failed: boolean;
  /** Why it failed, when another try won't help. */
  refusal?: string;
}

/** What asking anew has shown of the record; "unknown" when no answer came. */
export type News = 'same' | 'changed' | 'gone' | 'unknown';

/** A record as a page shows it. */
export interface PageRecord<T> extends Held<T> {
  /** Loads the record anew. What shows meanwhile is gone when that fails: it is no longer true. */
  reload: () => Promise<News | void>;
  /** Looks whether the record has changed. What shows stays when that fails, unless it is gone. */
  refresh: () => Promise<News | void>;
}

/**
 * The record that a page asked for. The page keeps it for itself: no other screen and no late reply puts
 * another one in its place. `load` reports its own failures. A page that began with a record goes on showing it when
 * `load`, which gets what shows, no longer finds any.
 */
export function useRecord<T>(load: (held?: T) => Promise<T | undefined>, initial?: T) {
  const [held, setHeld] = useState<Held<T>>({ record: initial, busy: initial === undefined, failed: false });
  const latest = useRef(load);
  latest.current = load;
  const run = useRef(0);
  const known = useRef(initial);

  const ask = async (keeps: boolean): Promise<News> => {
    run.current += 1;
    const mine = run.current;
    setHeld(({ record }) => ({ record, busy: true, failed: false }));
    try {
      const record = await latest.current(known.current);
      const isGone = record === undefined && initial !== undefined;
      const isSame = isDeepEqual(record, known.current);
      if (mine === run.current) {
        if (!isGone) known.current = record;
        setHeld({ record: known.current, busy: false, failed: false });
      }
      if (isGone) return 'gone';
      return isSame ? 'same' : 'changed';
    } catch (failure) {
      const news = isRefused(failure) ? 'gone' : 'unknown';
      if (mine !== run.current) return news;
      setHeld(({ record }) =>
        keeps && record !== undefined && !isRefused(failure)
          ? { record, busy: false, failed: false }
          : { busy: false, failed: true, refusal: refusalText(failure) },
      );
      return news;
    }
  };
  const reload = useCallback(() => ask(false), []);
  const refresh = useCallback(() => ask(true), []);
  /** Loads another record, for which nothing that shows is true. */
  const begin = useCallback(() => {
    setHeld({ busy: true, failed: false });
    return ask(false);
  }, []);
  /** Shows what was changed here. What is still on its way is older. */
  const change = useCallback((changes: Partial<T>) => {
    run.current += 1;
    known.current = { ...(known.current as T), ...changes };
    setHeld({ record: known.current, busy: false, failed: false });
  }, []);

  useEffect(() => {
    if (initial === undefined) reload();
  }, []);

  return { ...held, reload, refresh, begin, change };
}

/**
 * A record that a list or a notification has handed over. It shows at once, while the page asks whether others have changed
 * it since: an editor that began with the old one would take that back.
 */
export function useHandedRecord<T>(load: (held?: T) => Promise<T | undefined>, handed: T | undefined) {
  const record = useRecord(load, handed);
  useEffect(() => {
    if (handed !== undefined) void record.refresh();
  }, []);
  return record;
}
