import { dispatch } from 'app/state/model';
import { accountFile } from '../accountFile';
import { dealerDetail } from '../dealers';
import { FilePage } from '../parts/FilePage';
import type { NetworkRoutes } from '../routes';

export default function DealerDetail({ params: { subDealerId } }: { params: NetworkRoutes['DealerDetail'] }) {
  return <FilePage table={accountFile} load={() => dispatch(dealerDetail.getDetail(subDealerId))} />;
}
