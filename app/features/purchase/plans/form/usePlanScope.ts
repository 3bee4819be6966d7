import { dispatch } from 'app/state/model';
import { hasId, isSameId } from 'framework/core/ids';
import { Toast } from 'framework/ui-kit/Toast';
import { useRef, useState } from 'react';
import type { Tenant } from '../../tenant';
import type { ProductTeam } from '../planTypes';

export interface PlanScopeStart {
  /** "YYYY-MM"; empty until one is chosen. */
  month: string;
  /** The product groups that the dealer's contracts cover. */
  groups: readonly ProductTeam[];
  teamIds: readonly number[];
}

const yearOf = (month: string) => month.slice(0, 4);

/** The month and the product groups that a plan is for. The goods of a group that leaves it leave too. */
export function usePlanScope(
  { plans, company }: Tenant,
  start: PlanScopeStart,
  keepGoods: (isKept: (teamId: number) => boolean) => void,
) {
  const [month, setMonth] = useState(start.month);
  const [groups, setGroups] = useState(start.groups);
  const [teamIds, setTeamIds] = useState(start.teamIds);
  const wantedYear = useRef(yearOf(month));

  /** Each year has its own contracts. */
  const changeMonth = async (next: string) => {
    setMonth(next);
    const year = yearOf(next);
    if (year === wantedYear.current) return;
    wantedYear.current = year;
    const { dealerId: purchaserId = 0 } = company;
    const covered = await dispatch(plans.getPlanProductTeam({ purchaserId, planYearTime: next })).catch(
      (failure) => {
        // The next choice of a month asks again.
        if (year === wantedYear.current) wantedYear.current = '';
        throw failure;
      },
    );
    if (year !== wantedYear.current) return;
    const isCovered = (teamId: number) => covered.some(({ id }) => isSameId(id, teamId));
    setGroups(covered);
    setTeamIds((ids) => ids.filter(isCovered));
    keepGoods(isCovered);
  };

  const changeTeams = (ids: readonly number[]) => {
    if (!month) return Toast.info('请先选择计划月份');
    setTeamIds(groups.map(({ id }) => id).filter((id) => hasId(ids, id)));
    keepGoods((id) => hasId(ids, id));
  };
  return { month, changeMonth, groups, teamIds, changeTeams };
}
