/*
 * Gives the follow-up codes of potential customers their names, texts and colours.
 */
import { codeTable } from 'app/components/record/codes';
import { theme } from 'framework/ui-kit/theme';

/**
 * `mayEdit` refuses a customer with this code, whatever the user's role.
 */
export const GIVEN_UP = -1;
const NEW = 0;
export const VALID = 1;
export const FOLLOWED = 2;

/** How far a potential customer has come. */
export const followStatus = codeTable({
  [GIVEN_UP]: { text: '无效', color: theme.error },
  [NEW]: { text: '初始化', color: theme.gray },
  [VALID]: { text: '有效', color: theme.green },
  [FOLLOWED]: { text: '跟进中', color: theme.green },
  3: { text: '已成交', color: theme.green },
});
