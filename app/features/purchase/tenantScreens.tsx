import type { Entry, ScreenModule } from 'app/router/screen';
import { type ComponentType, useState } from 'react';
import type { Tenant } from './tenant';
import { dealerRoutes, kitchenRoutes } from './tenantRoutes';

/** A screen that both tenants have. It is told whose it is. */
interface TenantScreen<Params> {
  default: ComponentType<{ tenant: Tenant; params: Params }>;
  onEnter?: (entry: Entry<Params>, tenant: Tenant) => void;
}

type Name = keyof typeof dealerRoutes & keyof typeof kitchenRoutes;
// biome-ignore lint/suspicious/noExplicitAny: each screen has its own parameters.
type Load = () => Promise<TenantScreen<any>>;

/** Each screen under the route names of both tenants. */
export const tenantScreens = (screens: Record<Name, Load>) =>
  Object.fromEntries(
    Object.entries(screens).flatMap(([name, load]) => [
      [dealerRoutes[name as Name], screenOf(load, 'dealer')],
      [kitchenRoutes[name as Name], screenOf(load, 'kitchen')],
    ]),
  );

const screenOf = (load: Load, whose: Tenant['name']) => async (): Promise<ScreenModule<object>> => {
  // The tenants' models come with their first screen.
  const [{ default: Screen, onEnter }, tenants] = await Promise.all([load(), import('./tenant')]);
  const open = () => tenants.openedFor(tenants[whose]);
  return {
    default: function Opened({ params }) {
      const [tenant] = useState(open);
      return <Screen tenant={tenant} params={params} />;
    },
    onEnter: onEnter && ((entry) => onEnter(entry, open())),
  };
};
