/*
 * Shows one store member's file: the route's id is loaded through dealerStoreMemberDetail, and
 * memberFile gives FilePage the layout for the result.
 */
import { dispatch } from 'app/state/model';
import { FilePage } from '../files/FilePage';
import { memberFile } from '../files/memberFile';
import type { NetworkRoutes } from '../routes';
import { dealerStoreMemberDetail } from '../storeMembers';

export default function DealerStoreMemberDetail({
  params: { id },
}: {
  params: NetworkRoutes['DealerStoreMemberDetail'];
}) {
  return <FilePage table={memberFile} load={() => dispatch(dealerStoreMemberDetail.getDetail(id))} />;
}
