import { dispatch } from 'app/state/model';
import { dealerStoreDetail } from '../networkStores';
import { FilePage } from '../parts/FilePage';
import type { NetworkRoutes } from '../routes';
import { storeFile } from '../storeFile';

export default function DealerStoreDetail({
  params: { storeId },
}: {
  params: NetworkRoutes['DealerStoreDetail'];
}) {
  return <FilePage table={storeFile} load={() => dispatch(dealerStoreDetail.getDetail(storeId))} />;
}
