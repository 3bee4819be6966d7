import type { Screens } from '../../router/screen';
import type { StationLetter } from '../../services/messageService';

export interface MessageRoutes {
  Message: undefined;
  MessageDetail: MessageDetailParams;
  MessageSearch: undefined;
}

export interface MessageDetailParams extends Partial<StationLetter> {
  /** A message of the loaded list; of a push notification, whose other fields are the message. */
  msgId?: StationLetter['id'];
  isPush?: boolean;
  /** A message that the search found. */
  detail?: StationLetter;
  from?: 'search';
  /** The search's own route, which is left too once the message is deleted. */
  screenKey?: string;
}

export const messageScreens: Screens<MessageRoutes> = {
  Message: () => import('./Message'),
  MessageDetail: () => import('./MessageDetail'),
  MessageSearch: () => import('./MessageSearch'),
};
