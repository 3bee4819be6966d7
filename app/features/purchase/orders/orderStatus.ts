/*
 * Ties each order status code to its label and, for all but the first entry, a theme colour. The
 * `hidden` entries are the changed, rejected and cancelled states.
 */
import type { StatusEntry } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';

/**
 * Codes are text, while an order's `status` is a number, so 40 must become '40' to match strictly.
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
