import { useEffect, useState } from 'react';

const APPEAR_MS = 250;
const LINGER_MS = 100;

/**
 * Follows `waiting` late: quick loads show nothing, and those that follow each other look like one.
 * `isOver` says whether there is nothing left to wait for since that moment.
 */
export function useLate(waiting: boolean, isOver?: (since: number) => boolean): boolean {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const start = Date.now();
    const timer = setTimeout(() => setLate(waiting && !isOver?.(start)), waiting ? APPEAR_MS : LINGER_MS);
    return () => clearTimeout(timer);
  }, [waiting]);
  return late;
}
