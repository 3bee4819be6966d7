import type { Screens } from 'app/router/screen';

export interface TargetRoutes {
  ResourceDataBoard: undefined;
  ChannelResourceBoard: undefined;
}

declare module 'app/router/routes' {
  interface Routes extends TargetRoutes {}
}

export const targetScreens: Screens<TargetRoutes> = {
  ResourceDataBoard: () => import('./board/ResourceDataBoard'),
  ChannelResourceBoard: () => import('./board/ResourceDataBoard'),
};
