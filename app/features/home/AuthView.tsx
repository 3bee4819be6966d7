import { useModel } from 'app/state/model';
import type { ReactNode } from 'react';
import { currentStore } from './currentStore';
import type { StoreKey } from './storeRoleKeys';

interface Props {
  authKey: StoreKey;
  /** A further condition. */
  onAuth?: boolean | (() => boolean);
  children: ReactNode;
}

/** Shows its content to those whose role in the store holds the key. */
export function AuthView({ authKey, onAuth = true, children }: Props) {
  const allowed = useModel(currentStore, ({ roleKey }) => roleKey.includes(authKey));
  return allowed && (typeof onAuth === 'function' ? onAuth() : onAuth) ? children : null;
}
