/*
 * Finds the goods a dealer may plan or order and works out what they cost. A price goes from
 * referencePrice, which depends on the kind of dealer, through priceOf, which applies the
 * account's terms, to prices, which adds the fee of each line asked for. Orders compare the price
 * they are sent with priceOf again, so a change there also decides which orders are accepted. The
 * goods, terms and addresses come from seed data and are only read here.
 */
import type { DealerGoods } from 'app/features/purchase/lines/purchaseItemService';
import type { ItemPrice, ItemPriceQuery } from 'app/features/purchase/orders/purchaseOrderTypes';
import type Big from 'big.js';
import { decimal } from 'framework/core/decimal';
import { accountOf, type Company, idsIn } from '../account';
import { type Api, data, ok, refused } from '../api';
import { page } from '../rows';
import {
  type DealerItem,
  dealerCategories,
  dealerGoods,
  productTeams,
  shipToParties,
  terms,
  uses,
} from '../seed/dealerGoods';

/**
 * The path of the price call; the other calls here live under paths of their own.
 */
const ORDERS = '/api/misc_trade_center/mobile/dealer/purchase_order';
const PLAN = 'dealers-plan-create';
const ORDER = 'dealers-order-create';

const FACTORY_SUPPLIED = '3';
/** The goods that only the smart kitchen sells, as lists ask for them and by product group. */
const KITCHEN_ONLY = '4';
const kitchenTeams = [3, 4];
/**
 * By type of order: type 20 may only hold product group 5 and type 40 only group 6, whatever is
 * under contract. Types that aren't listed here fall back to the contracted groups.
 */
const promotionTeams: Record<number, number> = { 20: 5, 40: 6 };

/** What a plan reckons a piece at. */
export const referencePrice = ({ coopType }: Company, item: DealerItem) =>
  decimal(coopType === FACTORY_SUPPLIED ? item.zhigongPrice : item.factoryPrice);

/** What a piece costs the account. Goods that nobody has priced yet can't be bought. */
export function priceOf(company: Company, item: DealerItem): Big | undefined {
  // The terms are a percentage of the reference: 200 at terms of 95 gives 190, and an account
  // without terms pays the full 100. The result is rounded to two places before it is multiplied
  // by a quantity.
  const reference = referencePrice(company, item);
  if (reference.eq(0)) return undefined;
  return reference
    .times(terms[company.id] ?? 100)
    .div(100)
    .round(2);
}

export const teamNames = (ids: readonly number[]) =>
  productTeams
    .filter(({ id }) => ids.includes(id))
    .map(({ name }) => name)
    .join('、');

/** The product groups of a type of order that needs no plan. */
export const teamsOfType = (type: number, contracted: readonly number[]) =>
  productTeams.filter(({ id }) =>
    promotionTeams[type] ? id === promotionTeams[type] : contracted.includes(id),
  );

/**
 * Zero and fractions pass; NaN, infinite and negative numbers don't.
 */
const isCount = (count: number) => Number.isFinite(count) && count >= 0;

function prices(company: Company, { itemPriceQueryList, receiverCode }: ItemPriceQuery): ItemPrice[] {
  // The address must be one of the account's own; an account without addresses gets no prices at
  // all.
  if (!shipToParties[company.id]?.some(({ shiptoCode }) => shiptoCode === receiverCode))
    throw refused('送达方不存在');
  return (itemPriceQueryList ?? []).flatMap(({ itemCode, itemId, quantity, free }) => {
    if (!isCount(Number(quantity))) throw refused('商品数量有误');
    const item = dealerGoods.find(({ code }) => code === itemCode);
    const price = item && priceOf(company, item);
    // Unknown and unpriced goods drop out of the answer without an error, so it may hold fewer
    // lines than were asked for. A Big is an object and thus truthy, so a price isn't dropped here
    // for being small.
    if (!price) return [];
    // Free goods keep their price and only their fee is 0. Otherwise 3 pieces at 12.35 cost 37.05.
    const fee = free ? 0 : price.times(quantity).round(2).toNumber();
    // The line's number comes back as it was sent: one line's goods may stand on another one too.
    return [{ itemId, id: itemId, price: price.toNumber(), fee, free: !!free }];
  });
}

/**
 * The product group must always match; the other filters count only when they are sent. The
 * keyword may stand in the name, the code or the specification, in upper or lower case.
 */
function matches(item: DealerItem, query: Record<string, string>) {
  const keyword = (query.keyword ?? '').trim().toLowerCase();
  return (
    idsIn(query.productGroups).includes(item.productGroup) &&
    (!query.statuses || idsIn(query.statuses).includes(item.status)) &&
    (!query.categoryId || item.categoryId === Number(query.categoryId)) &&
    (query.type !== KITCHEN_ONLY || kitchenTeams.includes(item.productGroup)) &&
    [item.name, item.code, item.specification].some((text) => text.toLowerCase().includes(keyword))
  );
}

const shown = ({ categoryId: _, status: __, name, ...row }: DealerItem): DealerGoods => ({
  ...row,
  itemName: name,
});

export function addGoods(api: Api) {
  api.get('/api/vorn/category/findByProductTeam', ({ user, query }) => {
    accountOf({ user }, PLAN);
    const teams = idsIn(query.teamIds);
    return data(
      dealerCategories.filter(({ group }) => teams.includes(group)).map(({ id, name }) => ({ id, name })),
    );
  });

  api.get('/api/vorn/korlo/plan/items/paging', ({ user, query }) => {
    accountOf({ user }, PLAN, query.dealerId);
    const found = dealerGoods.filter((item) => matches(item, query));
    // 25 goods at 10 to a page make 3 pages. A missing or zero page size counts as 10, which also
    // avoids dividing by zero.
    const totalPage = Math.ceil(found.length / (Number(query.pageSize) || 10));
    return { ...page(found, query, shown), totalPage, empty: !found.length };
  });

  api.post<ItemPriceQuery>(`${ORDERS}/price`, ({ user, body }) => {
    const company = accountOf({ user }, ORDER, body.companyId);
    return data({ itemPriceList: prices(company, body) });
  });
  api.get('/api/admin/dealer/sap/shipto', ({ user, query }) =>
    data(shipToParties[accountOf({ user }, ORDER, query.companyId).id] ?? []),
  );
  // Another dealer's code gets an empty list rather than an error.
  api.get('/api/misc_trade_center/dealer/purchase_order/get/use/v2', ({ user, query }) =>
    ok(accountOf({ user }, ORDER).outId === query.dealerCode ? uses : []),
  );
}
