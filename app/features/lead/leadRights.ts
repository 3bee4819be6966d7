import { currentStore, currentStoreId, hasStoreKey } from 'app/features/home/currentStore';
import { currentProfileId } from 'app/features/user/user';
import { isSameId } from 'framework/core/ids';
import type { Lead } from './leadTypes';

/** Clerks cancel and share only the leads that they brought. */
export const isOwnLead = ({ createById }: Lead) =>
  currentStore.getState().role !== 'clerk' || isSameId(createById, currentProfileId());

/** Whether the lead can be worked with, in its own store. */
export const isWorkable = ({ storeId }: Lead) =>
  isSameId(storeId, currentStoreId()) && hasStoreKey('opportunity_edit');
