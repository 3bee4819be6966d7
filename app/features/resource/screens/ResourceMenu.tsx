/*
 * Offers one entry for each kind of resource, pairing the kind's form label with its adding route,
 * or shows a refusal if the store key is lacking.
 */
import { MenuPage } from 'app/components/page/MenuPage';
import { hasStoreKey } from 'app/features/home/currentStore';
import { resourceForms } from '../resourceForms';
import { addRoutes } from '../routes';

/**
 * The order here is the order of the menu entries.
 */
const kinds = [2, 3, 4, 1] as const;

/** Chooses what kind of channel resource to take down. */
export default function ResourceMenu() {
  return (
    <MenuPage
      title="选择新增的渠道资源类型"
      refusal={!hasStoreKey('channel_resources_create') && '您没有新增渠道资源的权限'}
      entries={kinds.map((kind) => ({ text: resourceForms[kind].label, to: addRoutes[kind] }))}
    />
  );
}
