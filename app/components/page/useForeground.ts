import { router } from 'app/router/router';
import { today } from 'framework/core/day';
import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

/** A phone or a laptop that sleeps lets a long timer sleep too. */
const LOOK_MS = 30_000;

/** Runs the task whenever the user comes back to the app from another one, and when a day begins while he is here. */
export function useForeground(task: () => void) {
  const latest = useRef(task);
  latest.current = task;
  useEffect(() => {
    let last = AppState.currentState;
    let day = today();
    const run = () => {
      day = today();
      if (router.isSignedIn()) latest.current();
    };
    const state = AppState.addEventListener('change', (next) => {
      if (next === 'active' && last !== 'active') run();
      last = next;
    });
    const timer = setInterval(() => {
      if (last === 'active' && day !== today()) run();
    }, LOOK_MS);
    return () => {
      state.remove();
      clearInterval(timer);
    };
  }, []);
}
