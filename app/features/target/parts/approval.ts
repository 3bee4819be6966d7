import { codeTable } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';

/** Whether the store's owner has approved a personal plan. */
export const approval = codeTable({
  0: { text: '未审批', color: theme.gray },
  1: { text: '已审批', color: theme.green },
});
