import { dispatch } from 'app/state/model';
import { memberFile } from '../memberFile';
import { FilePage } from '../parts/FilePage';
import type { NetworkRoutes } from '../routes';
import { dealerStoreMemberDetail } from '../storeMembers';

export default function DealerStoreMemberDetail({
  params: { id },
}: {
  params: NetworkRoutes['DealerStoreMemberDetail'];
}) {
  return <FilePage table={memberFile} load={() => dispatch(dealerStoreMemberDetail.getDetail(id))} />;
}
