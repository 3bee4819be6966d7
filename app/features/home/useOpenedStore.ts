import { useState } from 'react';
import { currentStore } from './currentStore';
import type { StoreKey } from './storeRoleKeys';

/**
 * The store that the user was in when the screen opened, and what he may do there. Whatever the screen sends is about
 * this one: another store may be entered while the screen is open.
 */
export function useOpenedStore() {
  const [{ detail, role, roleKey }] = useState(currentStore.getState);
  const store = detail.storeBasicDto;
  return { detail, role, roleKey, store, storeId: store.id, may: (key: StoreKey) => roleKey.includes(key) };
}

export type OpenedStore = ReturnType<typeof useOpenedStore>;
