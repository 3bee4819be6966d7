/*
 * Declares the contract screens with their parameters and merges them into the app's route types;
 * each screen is loaded by a dynamic import.
 */
import type { Screens } from 'app/router/screen';

export interface ContractRoutes {
  ContractList: undefined;
  ContractDetail: { id: number | string };
}

declare module 'app/router/routes' {
  interface Routes extends ContractRoutes {}
}

export const contractScreens: Screens<ContractRoutes> = {
  ContractList: () => import('./screens/ContractList'),
  ContractDetail: () => import('./screens/ContractDetail'),
};
