/*
 * Turns the extras of a notice into route parameters: an id that idIn gives as null or undefined
 * goes to missing with its noun.
 */
import { type Extra, idIn, missing, type Notices } from 'app/router/noticeParams';
import type { NetworkRoutes } from './routes';

const dealer = ({ subDealerId }: Extra) => ({ subDealerId: idIn(subDealerId) ?? missing('经销商') });

export const networkNotices: Notices<NetworkRoutes> = {
  SubDealerDetail: dealer,
  DealerDetail: dealer,
  DealerStoreDetail: ({ storeId }) => ({ storeId: idIn(storeId) ?? missing('门店') }),
  DealerStoreMemberDetail: ({ id }) => ({ id: idIn(id) ?? missing('店员') }),
};
