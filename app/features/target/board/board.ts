/*
 * Fetches a period's leads and sales and tags each answer with whose it is, so that a reader can
 * tell one store's figures from a list of clerks' without knowing the query.
 */
import { withEffects } from 'app/state/model';
import {
  type BoardFigures,
  type BoardQuery,
  type ClerkFigures,
  getClerkLeads,
  getClerkSales,
  getStoreLeads,
  getStoreSales,
} from './boardService';

/** The figures of a period: the store's, or those of its clerks one by one. */
export type BoardRecord = { of: 'store'; figures: BoardFigures } | { of: 'clerks'; figures: ClerkFigures[] };

/**
 * A null answer becomes an empty record here and an empty list below, so readers need not handle
 * null.
 */
const ofStore = (figures: BoardFigures | null): BoardRecord => ({ of: 'store', figures: figures ?? {} });
const ofClerks = (figures: ClerkFigures[] | null): BoardRecord => ({ of: 'clerks', figures: figures ?? [] });

export const board = withEffects(
  { namespace: 'resourceBoard' },
  {
    getLeads: async ({ isStore, ...query }: BoardQuery & { isStore: boolean }) =>
      isStore ? ofStore(await getStoreLeads(query)) : ofClerks(await getClerkLeads(query)),
    getSales: async ({ isStore, ...query }: BoardQuery & { isStore: boolean }) =>
      isStore ? ofStore(await getStoreSales(query)) : ofClerks(await getClerkSales(query)),
  },
);
