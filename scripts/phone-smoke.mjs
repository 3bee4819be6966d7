// Starts a phone's bundle against stand-ins for the native side, without any browser, and waits for the
// login screen: node scripts/phone-smoke.mjs build/android.bundle
import { readFileSync } from 'node:fs';
import vm from 'node:vm';

const EXPECTED = '登录手机号';
const PATIENCE = 15_000;
const size = { width: 375, height: 740, scale: 2, fontScale: 1 };

function fail(error) {
  console.error(error?.stack ?? error);
  process.exit(1);
}
process.on('uncaughtException', fail);
// The pending timer also keeps the process alive, so a screen that never comes ends as a failure
// and not as a quiet exit with code 0.
setTimeout(() => fail(`"${EXPECTED}" has not been drawn`), PATIENCE);

/** What native modules answer; every other call is taken and yields nothing. The host's own modules are absent. */
const host = /^(Korlo|ESManager|PushEventManager|ZOKA|MapBridge|ToastManager)/;
const constants = {
  PlatformConstants: { reactNativeVersion: { major: 0, minor: 86, patch: 0 }, osVersion: '17', Version: 34 },
  DeviceInfo: { Dimensions: { window: size, screen: size } },
  I18nManager: { isRTL: false },
};
/**
 * These answer under their name in whichever module they are called. The storage one returns each
 * key with null, as if nothing had been saved.
 */
const answers = {
  queueMicrotask,
  linkRootNode: () => ({}),
  legacy_multiGet: async (keys) => keys.map((key) => [key, null]),
};
const nativeModule = (name) =>
  new Proxy(
    { getConstants: () => constants[name] ?? {} },
    { get: (known, call) => known[call] ?? answers[call] ?? (() => {}) },
  );

/** The renderer's side: it keeps the tree and reads it whenever a drawing is complete. */
const isLogin = ({ props, children }) =>
  props?.text?.includes(EXPECTED) || props?.placeholder === EXPECTED || children.some(isLogin);
/**
 * New props are laid over the old ones, so a prop that isn't passed keeps its value. The old node
 * stays as it was.
 */
const clone = (node, props, children) => ({ ...node, props: { ...node.props, ...props }, children });
const renderer = {
  createNode(_tag, name, _root, props, instance) {
    // The provider may hold back its children until it is told the insets. The timer lets
    // createNode return before the event about its node is sent.
    if (name === 'RNCSafeAreaProvider') setTimeout(tellInsets, 0, instance);
    return { props, children: [] };
  },
  // The list of children is copied because appendChild pushes into it, which would change the old
  // node too.
  cloneNode: (node) => clone(node, {}, [...node.children]),
  cloneNodeWithNewProps: (node, props) => clone(node, props, [...node.children]),
  cloneNodeWithNewChildren: (node, children = []) => clone(node, {}, children),
  // The props come last, with the children before them if there are any; without them the node
  // ends up empty.
  cloneNodeWithNewChildrenAndProps: (node, ...rest) => clone(node, rest.at(-1), rest.at(-2) ?? []),
  createChildSet: () => [],
  // The new length is at least 1, so this yields the parent.
  appendChild: (parent, child) => parent.children.push(child) && parent,
  appendChildToSet: (set, child) => set.push(child),
  // Each finished tree is searched, and the first that holds the login text ends the run with
  // success.
  completeRoot: (_root, set) => set.some(isLogin) && process.exit(0),
  registerEventHandler(handler) {
    renderer.send = handler;
  },
  unstable_DefaultEventPriority: 16,
  unstable_getCurrentEventPriority: () => 16,
};
const insets = { top: 24, right: 0, bottom: 0, left: 0 };
const tellInsets = (instance) =>
  renderer.send(instance, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...size } });

const callable = {};
const phone = vm.createContext({
  RN$Bridgeless: true,
  // Only the factory is kept; the module is made when it is called below.
  RN$registerCallableModule: (name, factory) => {
    callable[name] = factory;
  },
  RN$handleException: fail,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
  nativeModuleProxy: new Proxy({}, { get: (_, name) => (host.test(name) ? undefined : nativeModule(name)) }),
  nativeFabricUIManager: new Proxy(renderer, { get: (known, call) => known[call] ?? (() => {}) }),
  nativePerformanceNow: () => performance.now(),
  nativeRuntimeScheduler: {
    // Priority is ignored: each task gets a timer of its own, and is never asked to yield.
    unstable_scheduleCallback: (_priority, task) => setTimeout(task),
    unstable_cancelCallback: clearTimeout,
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
  },
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
  requestAnimationFrame: (draw) => setTimeout(draw, 16),
  cancelAnimationFrame: clearTimeout,
});
// A new context has globalThis but no global, by which the bundle reaches what is set up above.
phone.global = phone;
vm.runInContext(readFileSync(process.argv[2], 'utf8'), phone, { filename: process.argv[2] });
// The bundle has only registered the app so far; this call starts the drawing. The name must match
// the registered one.
callable.AppRegistry().runApplication('korlo-mobile', { rootTag: 11, initialProps: {} });
