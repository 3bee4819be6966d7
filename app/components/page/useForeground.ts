import { router } from 'app/router/router';
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** Runs the task whenever the user comes back to the app from another one. */
export function useForeground(task: () => void) {
  const latest = useRef(task);
  latest.current = task;
  useEffect(() => {
    let last = AppState.currentState;
    const state = AppState.addEventListener('change', (next) => {
      if (next === 'active' && last !== 'active' && router.isSignedIn()) latest.current();
      last = next;
    });
    return () => state.remove();
  }, []);
}
