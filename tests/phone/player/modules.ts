import type { System } from './bridge';
import { WINDOW } from './screen';

type Module = Record<string, unknown>;

/** The modules that the host shell brings along. Without a stand-in the app has to do without them. */
const isHosts = /^(Korlo|ESManager|PushEventManager|ZOKA|MapBridge|ToastManager)/;

const constants = (values: object) => ({ getConstants: () => values });

/** What the device keeps; it outlives the app. */
const createStorage = (kept: Map<string, string>) => ({
  legacy_multiGet: async (keys: string[]) => keys.map((key) => [key, kept.get(key) ?? null]),
  async legacy_multiSet(pairs: [string, string][]) {
    for (const [key, text] of pairs) kept.set(key, text);
  },
  async legacy_multiRemove(keys: string[]) {
    for (const key of keys) kept.delete(key);
  },
});

/**
 * The native modules by name. `more` are those that other files play; every other module of React Native or of a
 * package is there, takes every call and yields nothing.
 */
export function createModules(
  system: System,
  kept: Map<string, string>,
  tell: (message: string) => void,
  more: Record<string, Module>,
) {
  const modules: Record<string, Module> = {
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 86, patch: 0 },
      osVersion: '17',
      Version: 34,
    }),
    DeviceInfo: constants({ Dimensions: { window: WINDOW, screen: WINDOW } }),
    I18nManager: constants({ isRTL: false }),
    AppState: constants({ initialAppState: 'active' }),
    SourceCode: constants({ scriptURL: 'file://bundle' }),
    NativeMicrotasksCxx: { queueMicrotask },
    AccessibilityInfo: { isReduceMotionEnabled: (answer: (isReduced: boolean) => void) => answer(false) },
    RNAsyncStorage: createStorage(kept),
    ...(system === 'ios' && { ToastManager: { SHORT: 0, show: tell } }),
    ...more,
  };
  const nativeModule = (name: string) =>
    isHosts.test(name) || name === 'BlobModule'
      ? modules[name]
      : new Proxy(modules[name] ?? {}, {
          get: (known, call: string) => known[call] ?? (call === 'getConstants' ? () => ({}) : () => {}),
        });
  return new Proxy({}, { get: (_, name: string) => nativeModule(name) });
}
