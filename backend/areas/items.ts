/*
 * Answers the item queries of a store: category lists, goods by category, a keyword search and
 * gifts. Where a request carries `ids`, soldBy first narrows the categories to those product
 * groups. Lists of goods and gifts end in pageOf, which cuts the page and adds its totals. The
 * data comes from the seed catalogue and is only read.
 */
import type { FastifyInstance } from 'fastify';
import { type Api, data } from '../api';
import { page } from '../rows';
import { categories, type Goods, gifts, goods } from '../seed/catalogue';
import { draw } from '../seed/pictures';
import { serveDrawings } from './files';

const GOODS = '/api/vorn/korlo/dms';

/** The categories of a store's product groups; `ids` are the groups, joined by commas. */
const soldBy = (ids = '') => categories.filter(({ group }) => ids.split(',').includes(String(group)));

/**
 * The three texts are joined before the search, and an empty keyword matches everything.
 */
const matches = ({ name, model, itemCode }: Goods, keyword = '') =>
  `${name} ${model} ${itemCode}`.toLowerCase().includes(keyword.trim().toLowerCase());

function pageOf(rows: Goods[], query: Record<string, string>) {
  // A missing, zero or unreadable pageSize counts as 10: 21 rows make 3 pages, no rows make 0.
  const totalPage = Math.ceil(rows.length / (Number(query.pageSize) || 10));
  return { ...page(rows, query), totalPage, empty: !rows.length };
}

export function addItems(api: Api, server: FastifyInstance) {
  api.get(`${GOODS}/categories`, ({ query }) =>
    data(soldBy(query.ids).map(({ id, name }) => ({ id, name }))),
  );
  // A child's id is built from its category and place: the third series of category 12 becomes
  // 1202.
  api.get(`${GOODS}/intention/categories`, ({ query }) =>
    data(
      soldBy(query.ids).map(({ id, name, series }) => ({
        id,
        name,
        children: series.map((kind, place) => ({ id: id * 100 + place, name: kind })),
      })),
    ),
  );
  api.get(`${GOODS}/v2/items/:categoryId`, ({ params, query }) => {
    // A category outside the given groups yields an empty page, not a refusal.
    const sold = soldBy(query.ids).some(({ id }) => String(id) === params.categoryId);
    return pageOf(
      sold ? goods.filter(({ categoryId }) => String(categoryId) === params.categoryId) : [],
      query,
    );
  });
  api.get(`${GOODS}/v2/paging`, ({ query }) => {
    const sold = soldBy(query.ids).map(({ id }) => id);
    return pageOf(
      goods.filter((one) => sold.includes(one.categoryId) && matches(one, query.keyword)),
      query,
    );
  });
  api.get(`${GOODS}/v2/present/paging`, ({ query }) =>
    pageOf(
      gifts.filter((one) => matches(one, query.keyword)),
      query,
    ),
  );

  serveDrawings(server, '/pictures/goods', draw);
}
