import type { CodeDesc } from 'app/components/record/codes';
import { momentOf } from 'framework/core/day';
import { theme } from 'framework/ui-kit/theme';
import { typeOf } from './editor/orderTypes';
import type { PurchaseOrderChange, PurchaseOrderRecord } from './purchaseOrderTypes';

export const orderTypeName = (order: PurchaseOrderRecord) => typeOf(order)?.label ?? '常规';

/** Only regular orders belong to a month's plan. */
export const isPlanned = ({ type, subType }: PurchaseOrderRecord) => type === 10 && subType === 0;

/** The back office has taken the order. */
export const isSynced = ({ synStatus }: PurchaseOrderRecord) => synStatus === '01' || synStatus === '03';

/** The back office was told of the order and could not take it. */
export const isSyncFailed = ({ synStatus, synStatusName }: PurchaseOrderRecord) =>
  synStatus === '02' || synStatusName === '订单创建同步失败';

export function syncState(order: PurchaseOrderRecord): CodeDesc {
  if (!order.synStatus) return { text: '-' };
  return isSynced(order) ? { text: '成功', color: theme.green } : { text: '失败', color: theme.red };
}

export const changeRows = ({ updatedAt, createdName, reason }: PurchaseOrderChange) => [
  { label: '变更时间：', value: momentOf(updatedAt) },
  { label: '变  更  人：', value: createdName },
  { label: '变更原因：', value: reason },
];
