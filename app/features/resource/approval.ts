import { theme } from 'framework/ui-kit/theme';

/** Whether the store's owner has approved what a clerk filed. */
export const approval = (auditStatus: number) =>
  auditStatus === 1 ? { text: '已审批', color: theme.green } : { text: '未审批', color: theme.gray };
