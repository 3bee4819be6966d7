import { useEffect, useRef } from 'react';
import { type PageRecord, useRecord } from './useRecord';

/** What belongs to `needs`: loaded anew whenever one of them is another. `load` reports its own failures. */
export function useLoaded<T>(load: () => Promise<T>, needs: readonly unknown[]): PageRecord<T> {
  const record = useRecord(load);
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) isFirst.current = false;
    else record.reload();
  }, needs);
  return record;
}
