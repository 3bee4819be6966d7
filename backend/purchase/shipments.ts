/*
 * Books what head office ships on an order and what the dealer takes into stock from it, and
 * serves the mobile calls that show both. A stock-in points to its shipment and a shipment to its
 * order, while the pieces carry only a line's id and a quantity, so price and goods are looked up
 * through the order at each reading. How far a shipment is stocked is likewise counted from the
 * stock-ins instead of being stored. Only the order's own status is written back, by ship.
 */
import type { ShipmentRecord, StockNote } from 'app/features/supply/shipmentService';
import dayjs from 'dayjs';
import { sum } from 'framework/core/decimal';
import { accountOf, ownOf } from '../account';
import { type Api, ok } from '../api';
import { now } from '../clock';
import { isOneOf, isWithin, uncountedPage } from '../rows';
import { dealerGoodsById } from '../seed/dealerGoods';
import { feeOf, type Order, type OrderRow, OrderStatus, shippedOf } from './orderRecord';
import { companyOf } from './planRecord';
import { nextId, type PurchaseRecords } from './records';

const SHIPMENTS = '/api/misc_trade_center/mobile/dealer/shipment';
const RIGHT = 'shipment-order-list';

/** Pieces of an order's line. */
interface Pieces {
  /**
   * Id of the order's line, not of the goods; one order's pieces can't be read against another
   * order.
   */
  lineId: number;
  quantity: number;
}

export interface Shipment {
  id: number;
  /**
   * The shipment's own serial ("FH…"), by which the calls find it; the purchase order's serial is
   * read through orderId.
   */
  orderSerial: string;
  companyId: number;
  orderId: number;
  createdAt: number;
  lines: Pieces[];
  /**
   * Present only when the order's shipmentType is 2.
   */
  expressCode?: string;
}

export interface StockIn {
  stockNo: string;
  companyId: number;
  shipmentId: number;
  createdAt: number;
  remark: string;
  warehouseName: string;
  lines: Pieces[];
}

/** How far a placed order has been shipped. */
export function placedStatus(records: PurchaseRecords, { id, lines }: Order) {
  const shipped = shippedOf(records, id);
  if (!shipped.size) return OrderStatus.placed;
  // A line that is missing from the map counts as 0. With 5 and 3 ordered and 5 and 2 shipped, the
  // second line keeps the order at partShipped; more than ordered counts as complete too.
  const isComplete = lines.every((row) => (shipped.get(row.id) ?? 0) >= row.quantity);
  return isComplete ? OrderStatus.shipped : OrderStatus.partShipped;
}

/** Ships pieces of a placed order. */
export function ship(records: PurchaseRecords, order: Order, lines: Pieces[]): Shipment {
  // Taken first because the serial and the express code are both built from it: id 12 on 5 March
  // 2024 gives FH2024030512 and, if sent by express, SD7300000444 (12 * 37 = 444).
  const id = nextId(records);
  const shipment = {
    id,
    orderSerial: `FH${dayjs(now()).format('YYYYMMDD')}${id}`,
    companyId: order.companyId,
    orderId: order.id,
    createdAt: now(),
    lines: lines.filter(({ quantity }) => quantity > 0),
    ...(order.shipmentType === 2 && { expressCode: `SD${7_300_000_000 + id * 37}` }),
  };
  // The push comes before the status, since placedStatus works from the records and has to find
  // the new pieces there.
  records.shipments.push(shipment);
  order.status = placedStatus(records, order);
  return shipment;
}

/** Takes pieces of a shipment into the dealer's stock. */
export function stockIn(
  records: PurchaseRecords,
  shipment: Shipment,
  lines: Pieces[],
  warehouseName: string,
) {
  // The number comes from the same counter as the shipments' ids, so stock-in numbers have gaps.
  // The lines are kept as given; pieces of quantity 0 aren't dropped here as they are in ship.
  records.stockIns.push({
    stockNo: `RK${dayjs(now()).format('YYYYMMDD')}${nextId(records)}`,
    companyId: shipment.companyId,
    shipmentId: shipment.id,
    createdAt: now(),
    remark: '采购入库',
    warehouseName,
    lines,
  });
}

/**
 * Without a line's id it adds up all pieces. The test is for undefined and not for a falsy value,
 * so an id of 0 would still mean one line.
 */
const count = (pieces: readonly Pieces[], lineId?: number) =>
  sum(
    pieces.filter((one) => lineId === undefined || one.lineId === lineId).map(({ quantity }) => quantity),
  ).toNumber();

/**
 * The order matters: shipmentRecord picks by position, from nothing stocked to all. The list call
 * turns the name back into its code to compare it with the status asked for.
 */
const statuses = [
  { code: '100', name: '待入库' },
  { code: '110', name: '部分入库' },
  { code: '120', name: '全部入库' },
] as const;

function shipmentRecord(records: PurchaseRecords, shipment: Shipment) {
  const { id, orderSerial, createdAt, lines } = shipment;
  // The order must still be among the records; its lines are read below without a check.
  const order = records.orders.find((one) => one.id === shipment.orderId) as Order;
  // A shipment may be taken in over several stock-ins, so the pieces of them all are put together.
  const stocked = records.stockIns.filter(({ shipmentId }) => shipmentId === id).flatMap((one) => one.lines);
  const [quantity, stockedQuantity] = [count(lines), count(stocked)];
  // Fullness is tested first. Of 10 pieces shipped, 0 stocked gives '100', 4 give '110' and 10
  // give '120'; a shipment with no pieces at all comes out as '120', since 0 >= 0.
  const { code, name } = statuses[stockedQuantity >= quantity ? 2 : stockedQuantity ? 1 : 0];
  const rows = lines.map((pieces) => ({
    ...pieces,
    row: order.lines.find((one) => one.id === pieces.lineId) as OrderRow,
  }));
  // The fee is worked out from the quantities in this shipment, not from those ordered, so a part
  // shipment shows only its part.
  return {
    id,
    orderSerial,
    statusName: name,
    isClosed: code === '120' ? 1 : 0,
    purchaserName: companyOf(shipment).companyName,
    purchaseOrderSerial: order.orderSerial,
    quantity,
    stockedQuantity,
    createdAt,
    fee: sum(rows.map((one) => feeOf(one.row, one.quantity))).toNumber(),
    shipmentItems: rows.map((one) => {
      // Goods that the catalogue doesn't know leave the texts empty and the image undefined
      // instead of failing the whole list.
      const {
        name: itemName,
        code: itemCode,
        specification,
        image,
      } = dealerGoodsById.get(one.row.itemId) ?? {};
      return {
        image,
        price: one.row.price,
        itemName: itemName ?? '',
        itemModel: specification ?? '',
        itemCode: itemCode ?? '',
        sapLine: one.row.sapLine,
        quantity: one.quantity,
        stockOutedQuantity: count(stocked, one.lineId),
      };
    }),
  } satisfies ShipmentRecord;
}

function stockNote(
  records: PurchaseRecords,
  { stockNo, shipmentId, createdAt, remark, warehouseName, lines }: StockIn,
) {
  // A stock-in holds no goods, so the way leads over its shipment to the order, whose lines give
  // the itemId.
  const shipment = records.shipments.find(({ id }) => id === shipmentId) as Shipment;
  const order = records.orders.find(({ id }) => id === shipment.orderId) as Order;
  return {
    stockNo,
    relevanceNo: shipment.orderSerial,
    createdAt: dayjs(createdAt).format('YYYY-MM-DD HH:mm:ss'),
    remark,
    itemList: lines.map(({ lineId, quantity }) => {
      const row = order.lines.find(({ id }) => id === lineId) as OrderRow;
      const { name, code, specification, image } = dealerGoodsById.get(row.itemId) ?? {};
      return {
        image,
        entityName: name ?? '',
        specification: specification ?? '',
        entityId: code ?? '',
        warehouseName,
        confirmedQuantity: quantity,
      };
    }),
  } satisfies StockNote;
}

export function addShipments(api: Api) {
  // The detail and the menu both find their shipment here, so they ask for the same right and
  // answer with the same message.
  const shipmentFor = (
    records: PurchaseRecords,
    user: Parameters<typeof accountOf>[0]['user'],
    serial?: string,
  ) =>
    ownOf(
      records.shipments,
      accountOf({ user }, RIGHT),
      ({ orderSerial }) => orderSerial === serial,
      '发货单不存在',
    );

  api.get(`${SHIPMENTS}/view_dealer_purchase_stocked_orders`, ({ state, user, query }) => {
    const company = accountOf({ user }, RIGHT);
    // Company and days are tested on the stored shipments, before the costlier records are built.
    // Status, purchaser and purchase serial exist only in the built record, so they are tested
    // after it. The sort works on the new array and leaves the stored order alone; it has to come
    // before the page is cut.
    const found = state.purchase.shipments
      .filter(
        ({ companyId, createdAt }) =>
          companyId === company.id && isWithin(createdAt, query.startAt, query.endAt),
      )
      .map((shipment) => shipmentRecord(state.purchase, shipment))
      .filter(
        (record) =>
          isOneOf(query.status, statuses.find(({ name }) => name === record.statusName)?.code) &&
          record.orderSerial.includes((query.orderSerial ?? '').trim()) &&
          record.purchaserName.includes((query.purchaserName ?? '').trim()) &&
          record.purchaseOrderSerial.includes((query.purchaseOrderSerial ?? '').trim()),
      )
      .sort((one, other) => other.createdAt - one.createdAt);
    return uncountedPage(found, query);
  });
  api.get(`${SHIPMENTS}/view_detail`, ({ state, user, query }) =>
    ok(shipmentRecord(state.purchase, shipmentFor(state.purchase, user, query.orderSerial))),
  );
  api.get(`${SHIPMENTS}/view_menu`, ({ state, user, query }) => {
    const { id } = shipmentFor(state.purchase, user, query.orderSerial);
    // A shipment from which nothing was taken yet gives an empty list of children.
    const notes = state.purchase.stockIns.filter(({ shipmentId }) => shipmentId === id);
    return ok({ children: notes.map(({ stockNo }) => ({ name: stockNo })) });
  });
  api.get('/api/inventory/mobile/v3/stockQuery/detail', ({ state, user, query }) => {
    const company = accountOf({ user }, RIGHT);
    const isMeant = ({ stockNo }: StockIn) => stockNo === query.stockNo;
    return ok(stockNote(state.purchase, ownOf(state.purchase.stockIns, company, isMeant, '入库单不存在')));
  });
}
