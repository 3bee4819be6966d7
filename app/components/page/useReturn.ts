import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Runs the task whenever the user comes back to the screen. */
export function useReturn(task: () => void) {
  const isFocused = useIsFocused();
  const wasFocused = useRef(true);
  useEffect(() => {
    if (isFocused && !wasFocused.current) task();
    wasFocused.current = isFocused;
  }, [isFocused]);
}
