/*
 * Runs the app's bundle in a fresh Node context that is made to look like a phone's engine. The
 * scope gets the native side's objects, a scheduler and timers; then built-ins are removed and the
 * clock is moved, and the bundle comes last. Deferred work goes through the given `timers`, so
 * their owner can keep track of it.
 */
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import type { Timers } from './timers';

/** What Node has and a phone's engine, Hermes, lacks. */
const lacking = `
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale'])
    delete Intl[name];
  for (const name of ['union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf'])
    delete Set.prototype[name];
  for (const name of ['SharedArrayBuffer', 'FinalizationRegistry', 'WebAssembly', 'Iterator', 'console'])
    delete globalThis[name];
  for (const [owner, name] of [[Array, 'fromAsync'], [Object, 'groupBy'], [Map, 'groupBy'], [Promise, 'withResolvers']])
    delete owner[name];`;

/** The phone's clock runs ahead of the computer's. */
const clock = (ahead: number) => `
  Date = class extends Date {
    constructor(...moment) {
      super(...(moment.length ? moment : [Date.now()]));
    }
    static now() {
      return super.now() + ${ahead};
    }
  };`;

/** Runs the bundle as a phone's JavaScript engine does, with what the native side puts into its global scope. */
export function runBundle(bundle: string, native: object, timers: Timers, ahead: number) {
  // Not moved by `ahead`: just `Date` is, so measured durations stay comparable with the test's
  // own.
  const now = () => performance.now();
  const scope = vm.createContext({
    ...native,
    nativePerformanceNow: now,
    nativeRuntimeScheduler: {
      // The priority is ignored, and tasks go to the timers without a delay. The returned object
      // is what `unstable_cancelCallback` gets back to clear the timer.
      unstable_scheduleCallback: (_priority: number, task: () => void) => ({
        timer: timers.setTimeout(task),
      }),
      unstable_cancelCallback: (task?: { timer: NodeJS.Timeout }) => clearTimeout(task?.timer),
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_now: now,
      unstable_getCurrentPriorityLevel: () => 3,
    },
    setTimeout: timers.setTimeout,
    setInterval: timers.setInterval,
    setImmediate: (task: () => void) => timers.setTimeout(task),
    clearTimeout,
    clearInterval: clearTimeout,
    clearImmediate: clearTimeout,
    requestAnimationFrame: (draw: (now: number) => void) => timers.setTimeout(() => draw(now()), 16),
    cancelAnimationFrame: clearTimeout,
    btoa,
    atob,
    TextEncoder,
  });
  scope.global = scope;
  // Has to run before the bundle, which may look for built-ins or keep a reference to `Date` as it
  // loads. The context has its own built-ins, so Node's stay whole for the tests.
  vm.runInContext(lacking + clock(ahead), scope);
  vm.runInContext(readFileSync(bundle, 'utf8'), scope, { filename: bundle });
}
