/*
 * Declares the parameters of two screens, adds them to the app-wide routes and loads each screen's
 * module on demand.
 */
import type { Screens } from 'app/router/screen';

export interface FiguresRoutes {
  Summary: undefined;
  /** A goods category. */
  CategoryDetail: { id?: number | string; name?: string } | undefined;
}

declare module 'app/router/routes' {
  interface Routes extends FiguresRoutes {}
}

export const figuresScreens: Screens<FiguresRoutes> = {
  Summary: () => import('./screens/Summary'),
  CategoryDetail: () => import('./screens/CategoryDetail'),
};
