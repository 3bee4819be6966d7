import { type Notices, onlyFromForm, recordIn } from 'app/router/noticeParams';
import type { StationLetter } from './message/messageService';
import type { MessageDetailParams, SessionRoutes } from './routes';

export const sessionNotices: Notices<SessionRoutes> = {
  ChangePassword: ({ needLogout, needOrigonPassword }) => ({
    needLogout: needLogout === true,
    needOrigonPassword: needOrigonPassword === true,
  }),
  AddressMap: onlyFromForm('地址'),
  MessageDetail: (extra) => ({
    ...recordIn<MessageDetailParams>(extra, { extraInfo: {} }),
    detail: recordIn<StationLetter>(extra.detail, { extraInfo: {} }),
  }),
};
