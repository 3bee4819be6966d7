import { dispatch } from 'app/state/model';
import { dealerDetail } from '../dealers';
import { FilePage } from '../parts/FilePage';
import type { NetworkRoutes } from '../routes';
import { subDealerFile } from '../subDealerFile';

export default function SubDealerDetail({
  params: { subDealerId },
}: {
  params: NetworkRoutes['SubDealerDetail'];
}) {
  return <FilePage table={subDealerFile} load={() => dispatch(dealerDetail.getDetail(subDealerId))} />;
}
