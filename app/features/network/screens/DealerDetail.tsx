/*
 * Shows one account's file: the route's subDealerId goes to dealerDetail.getDetail through load,
 * and accountFile describes the layout.
 */
import { dispatch } from 'app/state/model';
import { dealerDetail } from '../dealers';
import { accountFile } from '../files/accountFile';
import { FilePage } from '../files/FilePage';
import type { NetworkRoutes } from '../routes';

export default function DealerDetail({ params: { subDealerId } }: { params: NetworkRoutes['DealerDetail'] }) {
  return <FilePage table={accountFile} load={() => dispatch(dealerDetail.getDetail(subDealerId))} />;
}
