/*
 * Ties the names of the target pages to their parameters and to the code that draws them. The plan
 * pages share four components: kindScreen pairs a component's loader with a loader of the plan
 * kind, which the component takes as a prop. Pages are imported through functions, so a module is
 * loaded when its function is called rather than with this table.
 */
import type { StoreRole } from 'app/features/user/userService';
import { kindScreen } from 'app/router/kindScreen';
import type { Screens } from 'app/router/screen';
import type { PlanKind } from './targets';

export interface TargetRoutes {
  TargetCreateMenu: { role?: StoreRole } | undefined;
  TargetManageMenu: { role?: StoreRole } | undefined;
  StoreWeekTargetCreate: undefined;
  StoreMonthTargetCreate: undefined;
  PersonalWeekTargetCreate: undefined;
  PersonalMonthTargetCreate: undefined;
  StoreWeekTargetList: undefined;
  StoreMonthTargetList: undefined;
  PersonalWeekTargetList: undefined;
  PersonalMonthTargetList: undefined;
  StoreMemberWeekTargetList: undefined;
  StoreMemberMonthTargetList: undefined;
  ResourceDataBoard: undefined;
  ChannelResourceBoard: undefined;
}

/**
 * Merges these names into the router's own Routes, so that they are known to its types as well; a
 * new page needs its entry above and a screen below.
 */
declare module 'app/router/routes' {
  interface Routes extends TargetRoutes {}
}

const form = () => import('./screens/TargetForm');
const storeBoard = () => import('./screens/StoreTargetBoard');
const personalBoard = () => import('./screens/PersonalTargetBoard');
const approval = () => import('./screens/TargetApproval');

/**
 * Without isPersonal the kind is the store's. The member lists take the personal kinds, though
 * their page reads only the span.
 */
const storeWeek = async (): Promise<PlanKind> => ({ span: 'week' });
const storeMonth = async (): Promise<PlanKind> => ({ span: 'month' });
const personalWeek = async (): Promise<PlanKind> => ({ span: 'week', isPersonal: true });
const personalMonth = async (): Promise<PlanKind> => ({ span: 'month', isPersonal: true });

export const targetScreens: Screens<TargetRoutes> = {
  TargetCreateMenu: () => import('./screens/TargetCreateMenu'),
  TargetManageMenu: () => import('./screens/TargetManageMenu'),
  StoreWeekTargetCreate: kindScreen(form, storeWeek),
  StoreMonthTargetCreate: kindScreen(form, storeMonth),
  PersonalWeekTargetCreate: kindScreen(form, personalWeek),
  PersonalMonthTargetCreate: kindScreen(form, personalMonth),
  StoreWeekTargetList: kindScreen(storeBoard, storeWeek),
  StoreMonthTargetList: kindScreen(storeBoard, storeMonth),
  PersonalWeekTargetList: kindScreen(personalBoard, personalWeek),
  PersonalMonthTargetList: kindScreen(personalBoard, personalMonth),
  StoreMemberWeekTargetList: kindScreen(approval, personalWeek),
  StoreMemberMonthTargetList: kindScreen(approval, personalMonth),
  // Both names open the same page.
  ResourceDataBoard: () => import('./screens/ResourceDataBoard'),
  ChannelResourceBoard: () => import('./screens/ResourceDataBoard'),
};
