import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let reduced = false;
const listeners = new Set<() => void>();

const learn = (now: boolean) => {
  reduced = now;
  for (const tell of listeners) tell();
};
// Known before anything moves: what is drawn for the first time would start its way without it.
AccessibilityInfo.isReduceMotionEnabled().then(learn);
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Whether the user asked the device for less movement. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => reduced);
