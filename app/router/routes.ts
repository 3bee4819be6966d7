import type { HomeRoutes } from './homes';

/**
 * Every route that a screen can be opened under, with its parameters. Each feature's `routes.ts` adds its own:
 * `declare module 'app/router/routes' { interface Routes extends OrderRoutes {} }`
 */
export interface Routes extends HomeRoutes {
  /** In place of a screen that a notification opens without saying what to show. */
  UnknownRecord: { what: string };
}

export type RouteName = keyof Routes;

/** A screen to open with its parameters, as a table of tiles or of menu entries holds it. */
export type Target = {
  [Name in RouteName]: undefined extends Routes[Name]
    ? { to: Name; params?: Routes[Name] }
    : { to: Name; params: Routes[Name] };
}[RouteName];
