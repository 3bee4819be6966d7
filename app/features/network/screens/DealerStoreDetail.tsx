/*
 * Shows one store's file: load dispatches getDetail with the route's storeId, and storeFile gives
 * FilePage the layout for the result.
 */
import { dispatch } from 'app/state/model';
import { FilePage } from '../files/FilePage';
import { storeFile } from '../files/storeFile';
import { dealerStoreDetail } from '../networkStores';
import type { NetworkRoutes } from '../routes';

export default function DealerStoreDetail({
  params: { storeId },
}: {
  params: NetworkRoutes['DealerStoreDetail'];
}) {
  return <FilePage table={storeFile} load={() => dispatch(dealerStoreDetail.getDetail(storeId))} />;
}
