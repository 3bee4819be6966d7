import { type ShellRoutes, shellScreens } from '../pages/shell/routes';
import type { HomeRoutes } from './homes';
import type { ScreenModule } from './screen';

/** Every route that a screen can be opened under, with its parameters. A feature adds its table here. */
export type Routes = HomeRoutes & ShellRoutes;
export type RouteName = keyof Routes;

export const screens = {
  ...shellScreens,
} as Record<string, () => Promise<ScreenModule<never>>>;
