import { Modal } from 'framework/ui-kit/Modal';
import type { PushNotice } from 'host/push';
import { entrances, homes, isHome } from './homes';
import { isRoute, router } from './router';

function parse(text: string): { url?: unknown; extra?: unknown } | undefined {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Homes, and what leads into them, open by the sign-in and by a switch: a notification can't put them over one. */
const leadsElsewhere = (name: string) =>
  entrances.has(name) || isHome(name) || Object.values(homes).some(([work]) => work === name);

/** Opens the route that a notification names, for a signed-in user. */
export function openPush({ redirect }: PushNotice) {
  if (typeof redirect !== 'string' || !router.isSignedIn()) return;
  const { url, extra } = parse(redirect) ?? {};
  if (typeof url !== 'string' || !isRoute(url) || leadsElsewhere(url)) return;
  Modal.closeAll();
  router.openNotice(url, typeof extra === 'object' && extra ? extra : {});
}
