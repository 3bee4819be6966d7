/*
 * Lists the statuses of contracts, shipments and purchase orders, and derives from such a table
 * what screens show: the tabs of a list, a lookup by code, and a colour by name. Because all of
 * these read the same entries, a changed name or code reaches each of them.
 */
import { codeTable } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';

interface StatusEntry {
  /**
   * Also the key by which `statusColor` searches, so it has to match the text in the records
   * exactly.
   */
  name: string;
  /** The code that records carry and lists are filtered by; empty for all. */
  value: string;
  /**
   * The entries for all have none, as they stand for no single status.
   */
  color?: string;
  /** Has no tab of its own in the list. */
  hidden?: boolean;
}

export const contractStatusTable: readonly StatusEntry[] = [
  { name: '全部', value: '' },
  { name: '未发布', value: 'drafted', color: '#a52a2a' },
  { name: '未生效', value: 'published', color: theme.blue },
  { name: '生效中', value: 'in_force', color: theme.green },
  { name: '已终止', value: 'agree_stop', color: theme.red },
  { name: '已过期', value: 'overdue', color: theme.gray },
];

export const shipmentStatusTable: readonly StatusEntry[] = [
  { name: '全部', value: '' },
  { name: '待入库', value: '100', color: theme.orange },
  { name: '部分入库', value: '110', color: theme.blue },
  { name: '全部入库', value: '120', color: theme.green },
];

/**
 * The tabs keep this order, from 全部 to 全部发货. The five hidden entries get no tab, but `statusColor`
 * still finds them: 已驳回 gives red.
 */
export const purchaseOrderStatusTable: readonly StatusEntry[] = [
  { name: '全部', value: '' },
  { name: '待提交', value: '10', color: theme.blue },
  { name: '审核中', value: '20', color: theme.orange },
  { name: '待发货', value: '40', color: theme.green },
  { name: '部分发货', value: '50', color: theme.green },
  { name: '全部发货', value: '60', color: theme.green },
  { name: '变更待提交', value: '11', color: theme.blue, hidden: true },
  { name: '已驳回', value: '30', color: theme.red, hidden: true },
  { name: '已取消', value: '70', color: theme.red, hidden: true },
  { name: '变更审核中', value: '21', color: theme.orange, hidden: true },
  { name: '变更驳回', value: '22', color: theme.red, hidden: true },
];

/** A list's tabs: one for each status that has its own. */
export const statusTabs = (table: readonly StatusEntry[]) =>
  table
    .filter(({ hidden }) => !hidden)
    .map(({ name, value }) => ({ text: name, query: value ? { status: value } : undefined }));

/**
 * Hidden entries are kept, and the one for all lands under the empty key. If two entries shared a
 * code, the later would win.
 */
const byCode = (table: readonly StatusEntry[]) =>
  codeTable(Object.fromEntries(table.map(({ name, value, color }) => [value, { text: name, color }])));

export const contractStatus = byCode(contractStatusTable);

/** For records that carry the status as text. */
export const statusColor = (table: readonly StatusEntry[], name?: string) =>
  table.find((entry) => entry.name === name)?.color;
