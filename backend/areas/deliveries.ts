/*
 * Derives shipments and returns from the orders each time they are asked for; neither is stored.
 * The routes take the orders in the open account's reach, turn each into at most one shipment and
 * at most one return, and then filter and page the result or pick one document. Because of this,
 * moving an order is all it takes to change its shipment. Other code uses the same derivation to
 * show returned quantities on wholesale orders, and `sendOrder` moves an order on through its
 * dispatch.
 */
import type { GoodsReturn, Sales, Shipment } from 'app/features/delivery/deliveryService';
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { RetailOrder, SalesOrder } from 'app/features/order/orderTypes';
import { sum } from 'framework/core/decimal';
import { type Api, type Call, data, ok, refused, type User } from '../api';
import { now } from '../clock';
import { isOneOf, isWithin, page, pick } from '../rows';
import { people } from '../seed/people';
import type { State } from '../state';
import { dealerStores, needPermission } from './companies';
import { type Move, move, type WholesaleRecord } from './orderRecord';
import { comboOf, lineFee } from './orderRules';

const SHIPMENTS = '/api/misc_trade_center/mobile/dealer/shipment';
const SALES = '/api/parvenza/mobile/backDealer';
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const CANCELLED = -17;
const FINISHED = 110;
/**
 * Values of `stkOutStat`: 18 means that everything is still in stock, 17 that a part has gone. The
 * shipment code reads any other value as everything gone.
 */
const PARTLY_OUT = 17;
const IN_STOCK = 18;

type Order = RetailOrder | WholesaleRecord;

/** What the open account's stores sell, and what it sells to sub-dealers itself. */
export const salesOf = {
  // A store order belongs to the account through its store, a wholesale order directly through its
  // `dealerId`. Both return the state's own objects, which callers rely on when they move or
  // replace an order.
  store(state: State, user: User) {
    const ids = dealerStores(state, user).map(({ storeBasicDto }) => storeBasicDto.id);
    return state.orders.filter(({ storeId }) => ids.includes(storeId));
  },
  dealer: (state: State, { companyId }: User) =>
    state.wholesaleOrders.filter(({ dealerId }) => dealerId === companyId),
} satisfies Record<Sales, (state: State, user: User) => Order[]>;

/**
 * Goods from combos and gifts don't carry all the fields of an ordinary line, so only the name and
 * the quantity are certain.
 */
type Packed = Partial<RetailOrderLine> & { name: string; quantity: number; isGift?: boolean };

/** Everything that is packed for an order: its goods, those of its combos, and its gifts. */
const linesOf = ({ items = [], acts = [], gift = [] }: SalesOrder): Packed[] => [
  ...items,
  ...acts.flatMap((act) => {
    // Each article of a combo is packed once per combo: with a `comboCount` of 2, every article
    // gets the quantity 2. Its outgoing quantity is cleared so that the shipment works it out from
    // the order's stock status.
    const { comboCount = 1, actItems = [] } = comboOf(act) ?? {};
    return actItems.map((item) => ({ ...item, quantity: comboCount, stockOutedQuantity: undefined }));
  }),
  ...gift.map((line) => ({ ...line, isGift: true })),
];

/** What shipments and returns both tell of a line. */
const packed = ['image', 'itemCode', 'warehouseName', 'quantity', 'isGift'] as const;

const count = (pieces: number[]) => sum(pieces).toNumber();

/** Deals pieces out to the lines, the first ones first. */
function dealOut(lines: { quantity: number }[], pieces: number) {
  // For quantities 2 and 3 with 4 pieces to deal, the lines get 2 and 2. Pieces beyond the total
  // are left over, so no line gets more than its quantity.
  let left = pieces;
  return lines.map(({ quantity }) => {
    const dealt = Math.min(quantity, left);
    left -= dealt;
    return dealt;
  });
}

/**
 * 20 is done, 10 is partly done and 0 is not begun. Completeness is tested first, so a document
 * with no pieces at all counts as done.
 */
const progress = (done: number, all: number) => (done >= all ? 20 : done ? 10 : 0);

/** An order is given to the warehouse once it is approved; its shipment follows it from there. */
function shipmentsOf(order: Order): Shipment[] {
  const { createdAt, stkOutStat = IN_STOCK } = order;
  // An order that is neither approved nor touched by the warehouse has no shipment. Once goods
  // have gone out, the shipment stays, whatever the approval says. The empty array makes `flatMap`
  // skip the order.
  if (!order.auditStatus && stkOutStat === IN_STOCK) return [];
  const lines = linesOf(order);
  const all = count(lines.map(({ quantity }) => quantity));
  const hasLeft = stkOutStat !== IN_STOCK;
  // With 5 pieces, a partly sent order has 2 of them out, dealt to the first lines.
  const dealt = dealOut(lines, hasLeft ? (stkOutStat === PARTLY_OUT ? Math.floor(all / 2) : all) : 0);
  // A quantity recorded on the line wins over the dealt one, even when it is 0.
  const out = lines.map(({ stockOutedQuantity }, place) => stockOutedQuantity ?? dealt[place] ?? 0);
  // Goods go to the buyer unless another receiver was given. That receiver's doorplate is used
  // even when it is missing, so the buyer's doorplate never ends up behind someone else's address.
  const other = order.receiverInfoType === 1 ? order.submittedReceiverInfoDto : undefined;
  // The serial swaps the first two characters of the order's serial for FH, so it stays the same
  // each time the shipment is derived, and the detail route can find it again.
  return [
    {
      orderSerial: `FH${order.orderSerial.slice(2)}`,
      shopOrderSerial: order.orderSerial,
      shipTypeName: order.deliveryType === 1 ? '自提出库' : '销售出库',
      status: order.status === CANCELLED ? -10 : progress(count(out), all),
      auditStatus: hasLeft ? 1 : 0,
      isClosed: order.isClosed ?? 0,
      expectDate: order.deliveryStrAt,
      operator: people.dealer.realName,
      remark: order.remark,
      createdAt: createdAt + MINUTE,
      tradeDate: order.tradeDate,
      createdDate: createdAt,
      ...('storeName' in order
        ? { storeName: order.storeName, clerkName: order.clerkName }
        : { supplierName: order.dealerName, purchaserName: order.purchaserDealerName }),
      receiveName: other?.receiverName ?? order.purchaserName,
      receivePhone: other?.receiverContract ?? order.purchaserContract,
      receiveProvince: other?.receiverProvince ?? order.province,
      receiveCity: other?.receiverCity ?? order.city,
      receiveRegion: other?.receiverRegion ?? order.region,
      receiveAddress: other?.receiverAddress ?? order.address,
      receiveDoorplate: other ? other.receiverDoorplate : order.doorplate,
      shipmentItems: lines.map((line, place) => ({
        ...pick(line, packed),
        itemName: line.name,
        itemModel: line.model,
        stockOutedQuantity: out[place],
      })),
    },
  ];
}

const reasons = ['客户改换型号', '外壳磕碰', '安装尺寸不符', '客户不再需要'];

/** Every third finished order brought something back: the returns stand at every stage. */
function returnsOf(order: Order): GoodsReturn[] {
  const { id, createdAt } = order;
  // Only finished orders whose id divides by 3 have a return, so the same order gives the same
  // return on each request.
  if (order.status !== FINISHED || id % 3) return [];
  // The ids 3, 6, 9 and 12 give the stages 1, 2, 3 and 0. Stage 0 awaits approval, 1 has half of
  // the pieces back, 2 has them all, and 3 is a return that was called off.
  const stage = (id / 3) % 4;
  const sold = linesOf(order);
  // One piece, or all of them where only a part has arrived yet.
  const lines = stage === 1 ? sold : sold.slice(0, 1).map((line) => ({ ...line, quantity: 1 }));
  const all = count(lines.map(({ quantity }) => quantity));
  // In stage 1 with 5 pieces, 2 have arrived and the status is 10. With a single piece the half
  // rounds down to 0, and the status is 0.
  const arrived = dealOut(lines, [0, Math.floor(all / 2), all, 0][stage] ?? 0);
  // The return is dated six days after the order, but never later than now. It takes over the
  // order's id, by which the detail route finds it. Lines without a price count as 0 in the fee.
  return [
    {
      id,
      returnOrderCode: `TH${order.orderSerial.slice(2)}`,
      shopOrderSerial: order.orderSerial,
      orderSerial: order.orderSerial,
      shopOrderCreateAt: createdAt,
      status: stage === 3 ? -1 : progress(count(arrived), all),
      auditStatus: stage ? 1 : 0,
      isClosed: 0,
      remark: reasons[id % reasons.length],
      createdAt: Math.min(createdAt + 6 * DAY, now()),
      quantity: all,
      stockedQuantity: count(arrived),
      fee: sum(lines.map((line) => lineFee({ retailPrice: 0, ...line }))).toNumber(),
      ...('storeName' in order
        ? { storeName: order.storeName, clerkName: order.clerkName }
        : {
            storeName: order.purchaserDealerName,
            dealerName: order.dealerName,
            purchaserDealerName: order.purchaserDealerName,
          }),
      shopReturnItems: lines.map((line, place) => ({
        ...pick(line, [...packed, 'name', 'model', 'retailPrice']),
        stockedQuantity: arrived[place],
      })),
    },
  ];
}

/** The order with what its buyer has sent back counted on its lines. */
export function withReturns(order: WholesaleRecord): WholesaleRecord {
  // Returns that were called off have a negative status and don't count.
  const returned = returnsOf(order)
    .filter(({ status }) => status >= 0)
    .flatMap(({ shopReturnItems = [] }) => shopReturnItems);
  // Lines are matched by `itemCode`, and the number is what the return asks for, not what has
  // arrived so far. Lines without a return get 0.
  const counted = (lines: RetailOrderLine[] = []) =>
    lines.map((line) => ({
      ...line,
      returnItemQuantity: returned.find(({ itemCode }) => itemCode === line.itemCode)?.quantity ?? 0,
    }));
  // A copy, so the counted quantities reach the view but not the stored order.
  return { ...order, items: counted(order.items), gift: counted(order.gift) };
}

/** How far the goods have left the stock, and what the warehouse does next. */
const ways: Record<number, Move> = { [IN_STOCK]: 'sendPart', [PARTLY_OUT]: 'send', 16: 'finish' };

/** The warehouse sends a part of an approved order, then the rest, and at last the goods arrive. */
export function sendOrder(state: State, id: number, sends: boolean) {
  const order = [...state.orders, ...state.wholesaleOrders].find((one) => one.id === id);
  // The stock status picks the next move: 18 sends a part, 17 sends the rest, 16 finishes. Any
  // other status has no move and is refused below. An order without a stock status is treated as
  // still in stock.
  const way = ways[order?.stkOutStat ?? IN_STOCK];
  // An unknown id is caught here too, because a missing order has no `auditStatus`.
  if (!order?.auditStatus || order.status < 0 || order.isClosed || !way || !sends)
    throw refused('该订单不能发货');
  move(order, way);
}

const texts = [
  'orderSerial',
  'shopOrderSerial',
  'returnOrderCode',
  'storeName',
  'supplierName',
  'purchaserName',
  'purchaserDealerName',
];

/** The page of documents that the query asks for, the latest first. */
function found(documents: (Shipment | GoodsReturn)[], query: Call['query']) {
  // Filtering makes a new array, so sorting it in place doesn't disturb the caller's.
  const rows = documents
    .filter((row) => {
      // Shipments and returns have different fields; the wider type lets the text filters look up
      // a field by name in either. Each text filter matches a part of the field.
      const known: Record<string, unknown> = { ...row };
      return (
        isOneOf(query.status, row.status) &&
        isOneOf(query.auditStatus, row.auditStatus) &&
        texts.every((key) => !query[key] || String(known[key]).includes(query[key])) &&
        isWithin(row.createdAt, query.createStartAt, query.createEndAt) &&
        isWithin('expectDate' in row ? row.expectDate : undefined, query.tradeStartAt, query.tradeEndAt)
      );
    })
    .sort((one, other) => Number(other.createdAt) - Number(one.createdAt));
  // Goods are only told of documents that are asked for one by one.
  return page(rows, query, (row) => ({ ...row, shipmentItems: undefined, shopReturnItems: undefined }));
}

export function addDeliveries(api: Api) {
  // Registers four routes for each kind of sale. The kind goes into the paths and the names of the
  // rights, so store shipments need `dealer-storeshipment-list` and wholesale ones
  // `dealer-dealershipment-list`.
  for (const sales of ['store', 'dealer'] as const) {
    const shipments = ({ state, user }: Call) => {
      needPermission(user, `dealer-${sales}shipment-list`);
      return salesOf[sales](state, user).flatMap(shipmentsOf);
    };
    const returns = ({ state, user, query: { dealerId } }: Call) => {
      needPermission(user, `dealer-${sales}return-list`);
      // Asking for another dealer's returns gives an empty list, not a refusal.
      if (dealerId && dealerId !== String(user.companyId)) return [];
      return salesOf[sales](state, user).flatMap(returnsOf);
    };
    api.get(`${SHIPMENTS}/view_${sales}_orders`, (call) => found(shipments(call), call.query));
    api.get(`${SHIPMENTS}/view_${sales}_detail`, (call) => {
      // Searches the list the user may see, so the detail has the same right and the same scope as
      // the list.
      const shipment = shipments(call).find(({ orderSerial }) => orderSerial === call.query.orderSerial);
      if (!shipment) throw refused('发货单不存在');
      // The app reads a shipment under `result`, while the return below is sent with `data`.
      return ok(shipment);
    });
    api.get(`${SALES}/${sales}Order/return/paging`, (call) => found(returns(call), call.query));
    api.get(`${SALES}/${sales}Order/return/detail`, (call) => {
      const one = returns(call).find(({ id }) => String(id) === call.query.id);
      if (!one) throw refused('退货单不存在');
      return data(one);
    });
  }
}
