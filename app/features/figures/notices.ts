/*
 * Turns a notice's extras into the category page's id and name.
 */
import { idIn, type Notices, textIn } from 'app/router/noticeParams';
import type { FiguresRoutes } from './routes';

export const figuresNotices: Notices<FiguresRoutes> = {
  CategoryDetail: ({ id, name }) => ({ id: idIn(id), name: textIn(name) }),
};
