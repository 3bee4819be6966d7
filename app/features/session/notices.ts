/*
 * Turns the untyped values of a notification into route parameters for the screens it may open.
 * Flags hold only for exactly true, so the text 'true' gives false; coordinates and records go
 * through the shared readers.
 */
import { idIn, type Notices, recordIn } from 'app/router/noticeParams';
import type { StationLetter } from './message/messageService';
import type { MessageDetailParams, SessionRoutes } from './routes';

export const sessionNotices: Notices<SessionRoutes> = {
  ChangePassword: ({ needLogout, needOrigonPassword }) => ({
    needLogout: needLogout === true,
    needOrigonPassword: needOrigonPassword === true,
  }),
  AddressMap: ({ longitude, latitude, fromOthers }) => ({
    longitude: idIn(longitude),
    latitude: idIn(latitude),
    fromOthers: fromOthers === true,
  }),
  MessageDetail: (extra) => ({
    ...recordIn<MessageDetailParams>(extra, { extraInfo: {} }),
    detail: recordIn<StationLetter>(extra.detail, { extraInfo: {} }),
  }),
};
