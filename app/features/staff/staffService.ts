import { agent } from 'framework/core/agent';
import { bodyOf, type Page, type PageQuery } from 'framework/core/request';

const CLERKS = '/api/admin/mobile/clerk';

export interface StoreClerk {
  /** The clerk's user id. */
  id: number;
  name: string;
  mobile: string;
  headUrl?: string;
  /** Whether the clerk is active; a frozen one can't work. */
  status?: boolean;
  joinDate?: string;
}

export const getClerks = (query: PageQuery & { storeId?: number | string }) =>
  bodyOf<Page<StoreClerk>>(agent.get(`${CLERKS}/view`).query(query));
