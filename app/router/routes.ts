import type { HomeRoutes } from './homes';

/**
 * Every route that a screen can be opened under, with its parameters. Each feature's `routes.ts` adds its own:
 * `declare module 'app/router/routes' { interface Routes extends OrderRoutes {} }`
 */
export interface Routes extends HomeRoutes {}

export type RouteName = keyof Routes;
