/*
 * Shows one sub-dealer's file: it loads through the same dealerDetail effect as DealerDetail, but
 * lays the result out with subDealerFile.
 */
import { dispatch } from 'app/state/model';
import { dealerDetail } from '../dealers';
import { FilePage } from '../files/FilePage';
import { subDealerFile } from '../files/subDealerFile';
import type { NetworkRoutes } from '../routes';

export default function SubDealerDetail({
  params: { subDealerId },
}: {
  params: NetworkRoutes['SubDealerDetail'];
}) {
  return <FilePage table={subDealerFile} load={() => dispatch(dealerDetail.getDetail(subDealerId))} />;
}
