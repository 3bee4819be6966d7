import type { ScreenModule } from './screen';

type Module = ScreenModule<object>;

let screens: Readonly<Record<string, () => Promise<Module>>> = {};

/** The app root hands over every feature's table. */
export function provideScreens(tables: Record<string, () => Promise<unknown>>) {
  screens = tables as typeof screens;
}

export const screenNames = () => Object.keys(screens);
export const isScreen = (name: string) => Object.hasOwn(screens, name);

const loaded = new Map<string, Module>();
const waiting = new Map<string, (module: Module) => void>();

export const loadedScreen = (name: string) => loaded.get(name);

/** Loads a screen's code once; after a failure the next call tries again. */
export async function loadScreen(name: string): Promise<void> {
  const load = screens[name];
  if (!load) throw new Error(`no screen "${name}"`);
  const module = await load();
  loaded.set(name, module);
  waiting.get(name)?.(module);
  waiting.delete(name);
}

/** Loads the code of all screens, one after the other: the user finds every screen ready. */
export async function loadAllScreens() {
  for (const name of screenNames()) {
    await new Promise((resolve) => setTimeout(resolve, 50));
    if (!loaded.has(name)) await loadScreen(name);
  }
}

/** Runs the step once the screen's code is there, which the screen itself sees to. A later step replaces it. */
export function whenLoaded(name: string, step: (module: Module) => void) {
  const module = loaded.get(name);
  if (module) step(module);
  else waiting.set(name, step);
}
