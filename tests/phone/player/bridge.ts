import type { View } from './view';

export type System = 'android' | 'ios';

/** What React Native registers for the native side to call. */
interface Callables {
  RCTDeviceEventEmitter(): { emit(event: string, ...data: unknown[]): void };
  AppRegistry(): { runApplication(name: string, start: { rootTag: number; initialProps: object }): void };
}

type ViewEvents = (instance: unknown, event: string, data: object) => void;

/** The way from the native side to the app. The app hands over its ends while it starts. */
export function createBridge(system: System) {
  const callables = {} as Callables;
  let hear: ViewEvents = () => {};
  return {
    system,
    register: (name: keyof Callables, callable: () => never) =>
      Object.assign(callables, { [name]: callable }),
    onViewEvent(handler: ViewEvents) {
      hear = handler;
    },
    start: (name: string, rootTag: number) =>
      callables.AppRegistry().runApplication(name, { rootTag, initialProps: {} }),
    /** An event of the device. */
    emit: (event: string, ...data: unknown[]) => callables.RCTDeviceEventEmitter().emit(event, ...data),
    /** An event of a view. */
    send: ({ tag, instance }: Pick<View, 'tag' | 'instance'>, event: string, data = {}) =>
      hear(instance, event, { target: tag, ...data }),
  };
}

export type Bridge = ReturnType<typeof createBridge>;
