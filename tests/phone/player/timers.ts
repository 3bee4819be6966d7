type Task = (...args: never[]) => void;

/** Timers of the app and of what stands in for the native side. They end when the phone is switched off. */
export function createTimers() {
  const started = new Set<NodeJS.Timeout>();
  let isOn = true;
  const keep = (timer: NodeJS.Timeout) => {
    if (isOn) started.add(timer);
    else clearTimeout(timer);
    return timer;
  };
  return {
    setTimeout: (task: Task, delay?: number, ...args: never[]) => keep(setTimeout(task, delay, ...args)),
    setInterval: (task: Task, delay?: number, ...args: never[]) => keep(setInterval(task, delay, ...args)),
    switchOff() {
      isOn = false;
      for (const timer of started) clearTimeout(timer);
    },
  };
}

export type Timers = ReturnType<typeof createTimers>;
