import { useEffect, useRef } from 'react';
import { type PageRecord, useRecord } from './useRecord';

/**
 * What belongs to `needs`: when one of them is another, what was loaded for them is gone at once, and the new comes in
 * its place. What shows stays while it is loaded anew for another `reason`. `load` reports its own failures.
 */
export function useLoaded<T>(
  load: () => Promise<T>,
  needs: readonly unknown[],
  reason?: unknown,
): PageRecord<T> {
  const { begin, ...loaded } = useRecord(load);
  const before = useRef({ needs, reason });
  const isOther = needs.some((need, place) => need !== before.current.needs[place]);
  useEffect(() => {
    if (!isOther && before.current.reason === reason) return;
    before.current = { needs, reason };
    if (isOther) begin();
    else loaded.reload();
  }, [...needs, reason]);
  return isOther ? { ...loaded, record: undefined, busy: true, failed: false } : loaded;
}
