import { useRef, useState } from 'react';

/** Runs the task once at a time: a second tap while it runs is dropped. */
export function useOneRun<Args extends unknown[]>(task: (...args: Args) => Promise<unknown>) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);
  const run = async (...args: Args) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await task(...args);
    } finally {
      running.current = false;
      setBusy(false);
    }
  };
  return { run, busy };
}
