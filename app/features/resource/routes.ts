import type { Screens } from 'app/router/screen';
import type { Assignment } from './book';

export interface AssignParams {
  ids: readonly (number | string)[];
  /** What the records are. */
  what: string;
  onSubmit: (assignment: Assignment) => Promise<unknown>;
}

export interface ResourceRoutes {
  ChannelResourceShareList: AssignParams;
}

declare module 'app/router/routes' {
  interface Routes extends ResourceRoutes {}
}

export const resourceScreens: Screens<ResourceRoutes> = {
  ChannelResourceShareList: () => import('./screens/ClerkChoice'),
};
