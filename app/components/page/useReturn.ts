import { useIsFocused } from '@react-navigation/native';
import { router } from 'app/router/router';
import { useEffect, useRef } from 'react';

/** Runs the task whenever the user comes back to the screen, and when a change that he didn't wait for is done then. */
export function useReturn(task: () => void) {
  const isFocused = useIsFocused();
  const wasFocused = useRef(true);
  const latest = useRef(task);
  latest.current = task;
  useEffect(() => {
    if (isFocused && !wasFocused.current) task();
    wasFocused.current = isFocused;
    return isFocused ? router.onLateChange(() => latest.current()) : undefined;
  }, [isFocused]);
}
