import { agent } from 'framework/core/agent';
import type { Amount } from 'framework/core/decimal';
import { bodyOf, type Page, type PageQuery } from 'framework/core/request';

/** Goods that a dealer can plan and buy. */
export interface DealerGoods {
  id: number;
  itemName: string;
  code: string;
  specification: string;
  productGroup: number;
  productGroupName?: string;
  /** The code of its unit. */
  basicUnit?: string;
  unit?: string;
  image?: string;
  /** Where some goods have their `image`. */
  itemImg?: string;
  price?: Amount | null;
  /** For dealers that the factory supplies directly. */
  zhigongPrice?: Amount | null;
  /** For all others: in plans, and in orders. */
  factoryPrice?: Amount | null;
  retailPrice?: Amount | null;
  volume?: number;
}

export interface DealerGoodsQuery {
  dealerId: number;
  /** 1 on sale, -2 sold off. */
  statuses: number;
  productGroups: readonly number[];
  categoryId?: number;
  keyword?: string;
  /** 4: goods of the smart kitchen alone. */
  type?: number;
}

export const getCategoriesByTeamIds = async (teamIds: readonly number[]) =>
  (await bodyOf<{ id: number; name: string }[] | null>(
    agent.get('/api/vorn/category/findByProductTeam').query({ teamIds }),
  )) ?? [];

export const getItemsByProductTeamIdsPaging = (query: DealerGoodsQuery & PageQuery) =>
  bodyOf<Page<DealerGoods>>(agent.get('/api/vorn/korlo/plan/items/paging').query(query));
