/*
 * Names the screens for resources and potential customers, types the parameters each one is opened
 * with and tells how to load it. ResourceRoutes is the common ground: it is merged into the
 * router's Routes, and resourceScreens needs an entry for each of its names. Screens come through
 * dynamic imports, so their modules load when a loader is called and not with this table. One
 * resource form serves eight routes and one customer form two, told apart by the second argument
 * of kindScreen.
 */
import { kindScreen } from 'app/router/kindScreen';
import type { Screens } from 'app/router/screen';
import type { Assignment } from './book';
import type { CustomerContent } from './customers/customerService';
import type { Resource } from './resourceService';
import type { PotentialCustomer, ResourceKind } from './resourceTypes';

export interface AssignParams {
  ids: readonly (number | string)[];
  /** What the records are. */
  what: string;
  onSubmit: (assignment: Assignment) => Promise<unknown>;
}

/** The resource to change, as a list holds it. */
export interface ResourceEditParams {
  data: Resource;
}

export interface CustomerListParams {
  /** An order takes one of the customers. */
  fromOrder?: boolean;
  onSelected?: (customer: PotentialCustomer) => void;
}

export interface CustomerParams {
  item: PotentialCustomer;
  reloadBack?: boolean;
}

export interface CustomerEditParams {
  data: PotentialCustomer;
  /** Takes what was saved. */
  refresh?: (saved: CustomerContent) => void;
}

/**
 * `undefined` stands for a route without parameters. PotentialCustomerList can be opened with them
 * or without.
 */
export interface ResourceRoutes {
  ChannelResourcesCreate: undefined;
  ChannelResourcesList: undefined;
  AddOldCustomer: undefined;
  AddDesignCompany: undefined;
  AddDiffIndustries: undefined;
  AddThreeWork: undefined;
  EditOldCustomer: ResourceEditParams;
  EditDesignCompany: ResourceEditParams;
  EditDiffIndustries: ResourceEditParams;
  EditThreeWork: ResourceEditParams;
  ChannelResourceShareList: AssignParams;
  PotentialCustomerList: CustomerListParams | undefined;
  PotentialCustomerDetail: CustomerParams;
  PotentialCustomerCreate: undefined;
  PotentialCustomerEdit: CustomerEditParams;
}

/**
 * Declaration merging: the path has to be exactly that of the router's module, or the names end up
 * in some other interface.
 */
declare module 'app/router/routes' {
  interface Routes extends ResourceRoutes {}
}

/** The forms of the kinds of channel resources. */
export const addRoutes = {
  1: 'AddOldCustomer',
  2: 'AddDesignCompany',
  3: 'AddDiffIndustries',
  4: 'AddThreeWork',
} as const satisfies Record<ResourceKind, keyof ResourceRoutes>;
/**
 * `satisfies` checks that every kind has a real route, while `as const` keeps the literal names,
 * so editRoutes[1] is typed 'EditOldCustomer' and not just string.
 */
export const editRoutes = {
  1: 'EditOldCustomer',
  2: 'EditDesignCompany',
  3: 'EditDiffIndustries',
  4: 'EditThreeWork',
} as const satisfies Record<ResourceKind, keyof ResourceRoutes>;

/**
 * The table of forms is imported inside the function too, so listing the routes doesn't load it.
 * `edits` is all that differs between adding and changing a resource of the same kind.
 */
const formOf = <Params extends object>(kind: ResourceKind, edits: boolean) =>
  kindScreen<Params>(
    () => import('./screens/ResourceForm'),
    async () => ({ form: (await import('./resourceForms')).resourceForms[kind], edits }),
  );

/**
 * Here the screen needs only the word itself; the function is async because kindScreen takes a
 * loader in this place, as in formOf.
 */
const customerForm = <Params extends object>(kind: 'create' | 'edit') =>
  kindScreen<Params>(
    () => import('./customers/screens/CustomerForm'),
    async () => kind,
  );

/**
 * The type gives each call of formOf and customerForm its Params from the route it stands under,
 * so none has to be written out.
 */
export const resourceScreens: Screens<ResourceRoutes> = {
  ChannelResourcesCreate: () => import('./screens/ResourceMenu'),
  ChannelResourcesList: () => import('./screens/ResourceList'),
  AddOldCustomer: formOf(1, false),
  AddDesignCompany: formOf(2, false),
  AddDiffIndustries: formOf(3, false),
  AddThreeWork: formOf(4, false),
  EditOldCustomer: formOf(1, true),
  EditDesignCompany: formOf(2, true),
  EditDiffIndustries: formOf(3, true),
  EditThreeWork: formOf(4, true),
  ChannelResourceShareList: () => import('./screens/ClerkChoice'),
  PotentialCustomerList: () => import('./customers/screens/CustomerList'),
  PotentialCustomerDetail: () => import('./customers/screens/CustomerDetail'),
  PotentialCustomerCreate: customerForm('create'),
  PotentialCustomerEdit: customerForm('edit'),
};
