import type { CompanyDetail } from 'app/features/home/companyListService';
import type { Amount } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import type { DealerGoods } from './purchaseItemService';
import { lineId, type PurchaseLine } from './purchaseLine';

type Company = Pick<Partial<CompanyDetail>, 'coopType'>;

const isFactorySupplied = ({ coopType }: Company) => String(coopType) === '3';

/** What a plan reckons a piece at. */
export const planPrice = ({ price, zhigongPrice, factoryPrice }: DealerGoods, company: Company): Amount =>
  (Number(price) ? price : isFactorySupplied(company) ? zhigongPrice : factoryPrice) || 0;

/** What the catalogue says to somebody who orders a piece. */
export const cataloguePrice = ({ zhigongPrice, retailPrice }: DealerGoods, company: Company): Amount =>
  (isFactorySupplied(company) ? zhigongPrice : retailPrice) || 0;

/** Goods of the catalogue as a line, of which there are no pieces yet. */
export const lineOfGoods = (
  goods: DealerGoods,
  price: Amount,
  units: Readonly<Record<string, string>>,
): PurchaseLine => ({
  key: goods.id,
  itemId: goods.id,
  itemCode: goods.code,
  name: goods.itemName,
  model: goods.specification,
  image: goods.image || goods.itemImg,
  productTeamId: goods.productGroup,
  productTeamName: goods.productGroupName,
  unit: goods.unit,
  unitName: units[goods.basicUnit ?? ''] ?? goods.basicUnit,
  quantity: 0,
  price,
});

type Lines = Readonly<Record<string, PurchaseLine>>;

/** By which a cart knows the goods of a line: it may hold them on a line with another number. */
export function keyInCart(line: Pick<PurchaseLine, 'key' | 'itemId'>, list: Lines) {
  const own = lineId(line);
  const held = list[own] ?? Object.values(list).findLast(({ itemId }) => isSameId(itemId, line.itemId));
  return held ? lineId(held) : own;
}

export const keyOfGoods = ({ id }: DealerGoods, list: Lines = {}) => keyInCart({ key: id, itemId: id }, list);

/** What a picker hands back: the lines that it changed or added, and without pieces those that it dropped. */
export function pickedLines<Line extends PurchaseLine>(held: readonly Line[], cart: readonly Line[]): Line[] {
  const ids = new Set(cart.map(lineId));
  const dropped = held.filter((line) => !ids.has(lineId(line)));
  return [
    ...dropped.map((line) => ({ ...line, quantity: 0 })),
    ...cart.filter((line) => !held.includes(line)),
  ];
}
