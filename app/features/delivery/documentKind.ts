import type { List } from 'app/components/lists/defineList';
import type { Filter } from 'app/components/lists/filters';
import { type Code, type CodeDesc, codeTable } from 'app/components/record/codes';
import type { FactGrid } from 'app/components/record/FactGrid';
import type { RecordRow } from 'app/components/record/RecordSection';
import type { GoodsLine } from 'app/features/goods/parts/GoodsLine';
import type { ReceiverCard } from 'app/features/order/sections/CustomerInfoCard';
import { dayOf, type Moment, momentOf } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import type { GoodsReturn, Sales, Shipment } from './deliveryService';

type Facts = ComponentProps<typeof FactGrid>['facts'];
type Rows = readonly (RecordRow | false)[];

/** Goods of a document; `isGift` marks what was given away. */
type DocumentGoods = Omit<ComponentProps<typeof GoodsLine>, 'extra'> & { isGift?: boolean };

/** What there is to tell of a kind of document, for its list and its page. */
export interface DocumentKind<Row extends Shipment | GoodsReturn, Query extends object> {
  name: string;
  list: List<Row, Query>;
  load: (key: string) => Promise<Row>;
  /** The member that one is asked for by. */
  key: keyof Row & string;
  open: (row: Row) => void;
  serialOf: (row: Row) => string;
  statuses: Statuses;
  /** On the card in the list. */
  facts: (row: Row) => Facts;
  /** What it comes to, in yuan. */
  feeOf?: (row: Row) => string | number;
  /** On its page: the document itself, and the order that it belongs to. */
  head: (row: Row, status: RecordRow) => Rows;
  order: (row: Row) => Rows | undefined;
  receiver?: (row: Row) => ComponentProps<typeof ReceiverCard>;
  goods: (row: Row) => readonly DocumentGoods[];
}

interface Statuses {
  /** The card in the list has colours of its own. */
  onCard: (code: Code) => CodeDesc;
  onPage: (code: Code) => CodeDesc;
  cancelled: number;
  tabs: { text: string; query: { status: number | string } }[];
}

/** Goods wait, have moved in part or all of them, or never will. */
export function statuses(direction: '出库' | '入库', cancelled: number): Statuses {
  const table: [code: number, text: string, onCard: string, onPage: string][] = [
    [0, `待${direction}`, theme.brown, theme.green],
    [10, `部分${direction}`, theme.green, theme.brown],
    [20, `全部${direction}`, theme.green, theme.brown],
    [cancelled, '已取消', theme.color_text_primary, '#A52A2A'],
  ];
  return {
    cancelled,
    onCard: codeTable(Object.fromEntries(table.map(([code, text, color]) => [code, { text, color }]))),
    onPage: codeTable(Object.fromEntries(table.map(([code, text, , color]) => [code, { text, color }]))),
    tabs: [
      { text: '全部', query: { status: '' } },
      ...table.map(([status, text]) => ({ text, query: { status } })),
    ],
  };
}

/** What the two kinds of sale are called. */
export const saleNames: Record<Sales, string> = { store: '零售', dealer: '批发' };

/** Who is named on a document: a store or dealers, each by its label and member. */
export type Parties<Row> = readonly (readonly [label: string, member: keyof Row])[];

export const partyRows = <Row>(row: Row, parties: Parties<Row>, colon: ':' | '：') =>
  parties.map(([label, member]) => ({ label: label + colon, value: row[member] as string | undefined }));

/** A moment to the second; of what is known by its day, the day. */
export const momentText = (moment?: Moment | null) =>
  (String(moment).length > 10 ? momentOf(moment) : dayOf(moment)) ?? '';

export const created: Filter<'createStartAt' | 'createEndAt'> = {
  kind: 'range',
  keys: ['createStartAt', 'createEndAt'],
  label: '创建时间',
  bothOrNone: true,
};
