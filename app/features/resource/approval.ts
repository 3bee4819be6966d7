import { theme } from 'framework/ui-kit/theme';

/** Whether the store's owner has approved a record of the book. */
export const approval = (auditStatus: number) =>
  auditStatus === 1 ? { text: '已审批', color: theme.green } : { text: '未审批', color: theme.gray };
