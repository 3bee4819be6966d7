/*
 * Reads goods, gifts and categories from the backend with GET requests. The `item` effects and the
 * paged models call these functions, which add paging fields to the filters where the answer is a
 * page.
 */
import type { StoreId } from 'app/features/home/storeService';
import { agent } from 'framework/core/agent';
import { withLists } from 'framework/core/lists';
import { bodyOf, type Page, type PageQuery, path } from 'framework/core/request';
import type { GoodsRow } from './goodsTypes';

const GOODS = '/api/vorn/korlo/dms';

export interface Category {
  id: number;
  name: string;
}

export interface CategoryTree extends Category {
  children?: Category[];
}

/** `ids` are the store's business categories. */
export interface CategoryGoodsQuery {
  categoryId: number;
  storeId?: StoreId;
  ids?: string;
}

export interface GoodsQuery {
  ids?: string;
  storeId?: StoreId;
  storeType?: number | string;
  keyword?: string;
  status?: string;
}

export interface GiftQuery {
  present: number;
  keyword?: string;
  status?: string;
  storeId?: StoreId;
  storeType?: number | string;
  isShowOnApp?: number;
  selectWarehouseOnApp?: number;
}

/**
 * The body is passed on as it comes; the `item` effect of the same name puts an empty list in
 * place of a missing one.
 */
export const getItemCategoryByOp = (query: { ids?: string }) =>
  bodyOf<Category[]>(agent.get(`${GOODS}/categories`).query(query));

/** The categories in which a lead may be interested. */
export async function getCategories(ids?: string) {
  const tree = await bodyOf<CategoryTree[] | null>(agent.get(`${GOODS}/intention/categories`).query({ ids }));
  // A null body becomes an empty list here, so callers can map over the result without a check.
  return (tree ?? []).map((category) => withLists(category, 'children'));
}

/**
 * `categoryId` is part of the path and is taken out of the query; the store filters and the paging
 * fields stay in it.
 */
export const getItemCategoryListByPage = ({ categoryId, ...query }: CategoryGoodsQuery & PageQuery) =>
  bodyOf<Page<GoodsRow>>(agent.get(path`/api/vorn/korlo/dms/v2/items/${categoryId}`).query(query));

export const getItemList = (query: GoodsQuery & PageQuery) =>
  bodyOf<Page<GoodsRow>>(agent.get(`${GOODS}/v2/paging`).query(query));

export const getGiftList = (query: GiftQuery & PageQuery) =>
  bodyOf<Page<GoodsRow>>(agent.get(`${GOODS}/v2/present/paging`).query(query));
