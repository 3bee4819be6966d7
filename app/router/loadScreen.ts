import { screens } from './routes';
import type { ScreenModule } from './screen';

const loaded = new Map<string, ScreenModule<never>>();

export const loadedScreen = (name: string) => loaded.get(name);

/** Loads a screen's code once; after a failure the next call tries again. */
export async function loadScreen(name: string): Promise<ScreenModule<never>> {
  const known = loaded.get(name);
  if (known) return known;
  const load = screens[name];
  if (!load) throw new Error(`no screen "${name}"`);
  const module = await load();
  loaded.set(name, module);
  return module;
}
