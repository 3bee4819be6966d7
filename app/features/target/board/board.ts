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

/** Leads and sales of a period: the store's, or those of its clerks one by one. */
export type BoardRecord =
  | { of: 'store'; leads: BoardFigures; sales: BoardFigures }
  | { of: 'clerks'; leads: ClerkFigures[]; sales: ClerkFigures[] };

export const board = withEffects(
  { namespace: 'resourceBoard' },
  {
    async getOfStore(query: BoardQuery): Promise<BoardRecord> {
      const [leads, sales] = await Promise.all([getStoreLeads(query), getStoreSales(query)]);
      return { of: 'store', leads: leads ?? {}, sales: sales ?? {} };
    },
    async getOfClerks(query: BoardQuery): Promise<BoardRecord> {
      const [leads, sales] = await Promise.all([getClerkLeads(query), getClerkSales(query)]);
      return { of: 'clerks', leads: leads ?? [], sales: sales ?? [] };
    },
  },
);
