import { dispatch } from 'app/state/model';
import { subDealerFile } from '../dealerFile';
import { dealerDetail } from '../dealers';
import { FilePage } from '../parts/FilePage';
import type { NetworkRoutes } from '../routes';

export default function SubDealerDetail({
  params: { subDealerId },
}: {
  params: NetworkRoutes['SubDealerDetail'];
}) {
  return <FilePage table={subDealerFile} load={() => dispatch(dealerDetail.getDetail(subDealerId))} />;
}
