/*
 * Loads one plan change by its id and draws it through ComparePage, whose child function gets the
 * record and `isDiff`. The one record holds both sides: without `isDiff` the plan and goods before
 * the change are drawn, with it those after, and the former goods go along as `was`.
 */
import { ComparePage } from 'app/components/page/ComparePage';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { PlanInfo, PlanItems } from '../plans/parts/PlanSections';
import { planChange } from '../plans/plans';
import type { PurchaseRoutes } from '../routes';

/** A plan before and after one of its changes. */
export default function ChangeLogDetail({ params: { id } }: { params: PurchaseRoutes['ChangeLogDetail'] }) {
  const change = useRecord(() => dispatch(planChange.getPlanChageLogDetail(id)));
  return (
    <ComparePage title="计划变更详情" sides={['变更前', '变更后']} record={change}>
      {({ fromPurchasePlanVo, fromItemVos, toPurchasePlanVo, toItemVos }, isDiff) => (
        <>
          <PlanInfo plan={isDiff ? toPurchasePlanVo : fromPurchasePlanVo} />
          <PlanItems items={isDiff ? toItemVos : fromItemVos} was={isDiff ? fromItemVos : undefined} />
        </>
      )}
    </ComparePage>
  );
}
