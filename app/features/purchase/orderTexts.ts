import type { CodeDesc } from 'app/components/record/codes';
import dayjs from 'dayjs';
import { theme } from 'framework/ui-kit/theme';
import type { PurchaseOrderChange, PurchaseOrderRecord } from './purchaseOrderTypes';

export const orderTypes = [
  { value: 10, label: '常规' },
  { value: 20, label: '广宣品' },
  { value: 30, label: '淘汰品' },
  { value: 40, label: '星灯' },
];

/** An order of sold-off goods is kept as a regular one with a type of its own below. */
export function orderTypeName({ type, subType }: PurchaseOrderRecord) {
  const value = type === 10 && Number(subType) === 20 ? 30 : type;
  return orderTypes.find((one) => one.value === value)?.label ?? '常规';
}

/** Only regular orders belong to a month's plan. */
export const isPlanned = ({ type, subType }: PurchaseOrderRecord) => type === 10 && subType === 0;

/** The back office has taken the order. */
export const isSynced = ({ synStatus }: PurchaseOrderRecord) => synStatus === '01' || synStatus === '03';

export function syncState(order: PurchaseOrderRecord): CodeDesc {
  if (!order.synStatus) return { text: '-' };
  return isSynced(order) ? { text: '成功', color: theme.green } : { text: '失败', color: theme.red };
}

export const changeRows = ({ updatedAt, createdName, reason }: PurchaseOrderChange) => [
  { label: '变更时间：', value: dayjs(updatedAt).format('YYYY.MM.DD HH:mm:ss') },
  { label: '变  更  人：', value: createdName },
  { label: '变更原因：', value: reason },
];
