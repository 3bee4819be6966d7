import { createAnimations } from './animations';
import { createBridge, type System } from './bridge';
import { runBundle } from './engine';
import { createFinger } from './finger';
import { createGestures } from './gestures';
import { createKeyboard } from './keyboard';
import { createModules } from './modules';
import { showPictures } from './pictures';
import { createMeasures, createRenderer } from './renderer';
import { createRequests } from './requests';
import { createScreen, ROOT } from './screen';
import { createScrolling } from './scrolling';
import { createSight } from './sight';
import { createTimers } from './timers';
import { createUser } from './user';
import { textOf } from './view';

interface PhoneOptions {
  system: System;
  bundle: string;
  /** The address of the practice backend. */
  backend: string;
  /** By how many milliseconds its clock is ahead. */
  ahead: number;
  /** What the app has kept on the device. */
  kept: Map<string, string>;
  /** Stand-ins for modules of the host shell. */
  host: Record<string, object>;
}

/**
 * A phone without a phone: runs a host shell's bundle in Node and plays the native side of it. React Native's own code,
 * the layout, touches, the keyboard, requests and what the device keeps are as on a phone; texts are measured roughly,
 * and nothing is painted.
 */
export async function startPhone({ system, bundle, backend, ahead, kept, host }: PhoneOptions) {
  /** What no journey may leave behind: errors, and texts that were rewritten while they were typed. */
  const faults: string[] = [];
  const messages: string[] = [];
  const timers = createTimers();
  const bridge = createBridge(system);
  const screen = await createScreen(bridge, timers);
  const keyboard = createKeyboard(bridge, screen, timers, (fault) => faults.push(fault));
  const scrolling = createScrolling(bridge, screen, keyboard, timers);
  const finger = createFinger(bridge, screen, keyboard);
  const sight = createSight(screen, keyboard, finger);
  const animations = createAnimations(timers);
  const gestures = createGestures(bridge, screen);
  showPictures(bridge, screen, timers);

  // On Android the app draws its short messages by itself.
  const heard = new Set<number>();
  screen.watch((view) => {
    if (!view.props.accessibilityLiveRegion || heard.has(view.tag)) return;
    heard.add(view.tag);
    messages.push(textOf(view));
  });

  const measures = createMeasures(screen);
  const renderer: Record<string, unknown> = {
    ...createRenderer(bridge, screen, timers, { ...keyboard.commands, ...scrolling.commands }),
    ...measures,
    setIsJSResponder: finger.setIsJSResponder,
  };
  const modules = createModules(system, kept, (message) => messages.push(message), {
    NativeDOMCxx: measures,
    NativeAnimatedModule: animations.module,
    NativeAnimatedTurboModule: animations.module,
    RNGestureHandlerModule: gestures.module,
    Networking: createRequests(bridge, backend).module,
    ...host,
  });
  const native = {
    RN$Bridgeless: true,
    RN$registerCallableModule: bridge.register,
    RN$handleException: (error: Error) => faults.push(error.stack ?? error.message) > 0,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: (name: string) => name !== 'DebuggingOverlay',
    nativeFabricUIManager: new Proxy(renderer, { get: (known, call: string) => known[call] ?? (() => {}) }),
    nativeModuleProxy: modules,
    nativeLoggingHook: (text: string, level: number) => level >= 3 && faults.push(text),
  };
  runBundle(bundle, native, timers, ahead);
  bridge.start('korlo-mobile', ROOT);
  return {
    ...createUser({ bridge, screen, keyboard, scrolling, animations, gestures, finger, sight, messages }),
    faults,
    switchOff: timers.switchOff,
  };
}

export type Phone = Awaited<ReturnType<typeof startPhone>>;
