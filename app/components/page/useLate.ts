import { useEffect, useState } from 'react';

const APPEAR_MS = 250;
const LINGER_MS = 100;

/** Follows `waiting` late: quick loads show nothing, and those that follow each other look like one. */
export function useLate(waiting: boolean): boolean {
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(waiting), waiting ? APPEAR_MS : LINGER_MS);
    return () => clearTimeout(timer);
  }, [waiting]);
  return late;
}
