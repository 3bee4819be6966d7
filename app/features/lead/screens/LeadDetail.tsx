/*
 * Shows one lead and, while it can still be worked on, lets the user edit, share or cancel it or
 * turn it into an order. The lead comes in through the route, is read once by readLead and is then
 * held and renewed by useHandedRecord, whose result goes to LeadPage. A lead that is not workable
 * gets the page alone, without the edit icon or the foot bar. Before an order is opened, the foot
 * bar checks the store and then the lead's campaigns.
 */
import { FootBar } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import type { Act } from 'app/components/page/useAct';
import { useReturn } from 'app/components/page/useReturn';
import { useHandedRecord } from 'app/components/record/useRecord';
import { useOneRun } from 'app/components/useOneRun';
import { campaigns, RUNNING } from 'app/features/campaign/campaigns';
import { configCenter } from 'app/features/config/configCenter';
import { comboOf } from 'app/features/goods/orderLines';
import { closedText, currentStore, currentStoreId } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { Button } from 'framework/ui-kit/Button';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { orderStart } from '../leadForm';
import { isOwnLead, isWorkable } from '../leadRights';
import { readLead } from '../leadService';
import { leads } from '../leads';
import type { Lead } from '../leadTypes';
import { LeadPage } from '../parts/LeadPage';
import type { LeadParams } from '../routes';

/** A lead of the store: it is worked on until it becomes an order. */
export default function LeadDetail({ params }: { params: LeadParams }) {
  // A notification may not say whose the lead is.
  const [opportunity] = useState(() => readLead(params.opportunity, currentStoreId()));
  // While the hook has no record yet, the lead read from the route stands in, so there is
  // something to draw at once. The loader asks for the lead again only if the held one is
  // workable; otherwise it gives back the held one without a request.
  const {
    record: lead = opportunity,
    busy,
    refresh,
    change,
  } = useHandedRecord(
    async (held = opportunity) => (isWorkable(held) ? dispatch(leads.findAgain(held)) : held),
    opportunity,
  );
  // A change in the form may have been done although its answer was lost.
  useReturn(refresh);
  // Stays below all the hooks: a refresh can turn a workable lead into one that isn't, and the
  // number of hooks called must not differ between renders.
  if (!isWorkable(lead)) return <LeadPage lead={lead} />;

  // The form calls this refresh with the draft it sent, after the save has succeeded.
  const edit = () => router.push('OpportunityEdit', { opportunity: lead, refresh: change });
  return (
    <LeadPage
      lead={lead}
      refresh={refresh}
      headerRight={!busy && <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={edit} />}
      foot={(act) => <LeadFoot lead={lead} act={act} />}
    />
  );
}

function LeadFoot({ lead, act }: { lead: Lead; act: Act }) {
  const order = useOneRun(async () => {
    // Taken before the first await, so that it stands for this screen and can tell afterwards
    // whether the user has left it.
    const isHere = router.here();
    // A closed store is reason enough, so the campaigns are asked about only when closedText gives
    // nothing.
    const problem = closedText(currentStore.getState().detail) ?? (await campaignProblem(lead));
    // The empty object is never used: with a problem the run ends before orderStart.
    const regionIds = problem ? {} : await dispatch(configCenter.getRegionIds(lead));
    if (!isHere()) return;
    if (problem) return Toast.info(problem);
    // Replaces this screen, so going back from the new order doesn't lead to the lead's old page.
    router.replace('OrderCreate', { oppoId: lead.id, start: orderStart(lead, regionIds), reloadBack: true });
  });
  const cancel = () =>
    act({
      ask: '确定取消该商机吗？',
      about: lead.name,
      no: '暂不取消',
      yes: '取消商机',
      isFinal: true,
      send: () => dispatch(leads.cancel([lead.id])),
      done: '取消成功',
      removes: true,
    });
  return (
    <FootBar>
      {isOwnLead(lead) && (
        <>
          <Button type="default" size="small" onPress={cancel}>
            取消商机
          </Button>
          <Button
            type="default"
            size="small"
            onPress={() => router.push('OpportunityShare', { opportunity: lead })}
          >
            商机共享
          </Button>
        </>
      )}
      <Button size="small" loading={order.busy} onPress={() => void order.run()}>
        商机转订单
      </Button>
    </FootBar>
  );
}

/** Why the lead's combos can't be ordered now. */
async function campaignProblem({ acts }: Lead): Promise<string | undefined> {
  // A lead without combos has no campaign that could stop it, which saves the request.
  if (!acts.length) return undefined;
  const states = await dispatch(campaigns.checkActivityStates(acts.map(({ activityId }) => activityId)));
  // Everything but RUNNING counts as stopped, so campaigns not yet begun and those already over
  // share one message.
  const stopped = states.filter(({ status }) => status !== RUNNING);
  if (!stopped.length) return undefined;
  const names = stopped.map(({ id }) => {
    const combo = acts.find(({ activityId }) => isSameId(activityId, id));
    return combo && comboOf(combo)?.comboName;
  });
  // With two stopped campaigns of which only one has a combo name, that name alone is shown; with
  // no name at all the general word takes its place.
  return `${names.filter(Boolean).join(',') || '活动'}未开始或已结束`;
}
