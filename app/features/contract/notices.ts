/*
 * Turns the parameters of a notice into those the contract's detail screen needs.
 */
import { idIn, missing, type Notices } from 'app/router/noticeParams';
import type { ContractRoutes } from './routes';

export const contractNotices: Notices<ContractRoutes> = {
  ContractDetail: ({ id }) => ({ id: idIn(id) ?? missing('合同') }),
};
