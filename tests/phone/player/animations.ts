/*
 * Plays native animations with timers instead of frames. A started animation is entered in
 * `running` under its id, and its timer or a stop takes it out again and tells the app where the
 * node stands.
 */
import type { Timers } from './timers';

interface Ending {
  finished: boolean;
  value?: number;
  offset?: number;
}

interface Course {
  frames?: number[];
  toValue: number;
  iterations?: number;
}

/** Animations of the native side last as long as there, and show nothing between their ends. */
export function createAnimations(timers: Timers) {
  const values = new Map<number, { value: number; offset: number }>();
  /** How each running one ends; those that go on for ever keep nobody waiting. */
  const running = new Map<number, { end: (finished: boolean) => void; isEndless: boolean }>();
  // For an unknown tag the value lands in a throwaway object, so no node comes into being.
  const set = (tag: number, value: number) => Object.assign(values.get(tag) ?? {}, { value });

  return {
    isRunning: () => [...running.values()].some(({ isEndless }) => !isEndless),
    module: {
      createAnimatedNode: (tag: number, { value = 0, offset = 0 }) => values.set(tag, { value, offset }),
      setAnimatedNodeValue: set,
      getValue: (tag: number, tell: (value?: number) => void) => tell(values.get(tag)?.value),
      startAnimatingNode(id: number, tag: number, course: Course, ended: (ending: Ending) => void) {
        const { frames, toValue, iterations = 1 } = course;
        const isEndless = iterations < 0;
        const end = (finished: boolean) => {
          // The timer still fires after a stop; `delete` then yields false, and the app is not
          // told twice.
          if (!running.delete(id)) return;
          if (finished) set(tag, toValue);
          ended({ finished, ...values.get(tag) });
        };
        running.set(id, { end, isEndless });
        // 30 frames last 501 ms; without `frames` 18 are assumed, about 300 ms.
        if (!isEndless) timers.setTimeout(() => end(true), (frames?.length ?? 18) * 16.7);
      },
      stopAnimation: (id: number) => running.get(id)?.end(false),
    },
  };
}

export type Animations = ReturnType<typeof createAnimations>;
