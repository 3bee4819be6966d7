import { codeTable } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';

/** How the head office judged a report. */
export const auditStatus = codeTable({
  0: { text: '未审批', color: theme.gray },
  1: { text: '审批通过', color: theme.green },
  '-1': { text: '驳回修改', color: theme.red },
});
