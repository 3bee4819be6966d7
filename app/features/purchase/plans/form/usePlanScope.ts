import { ask } from 'app/components/form/openTries';
import { dispatch } from 'app/state/model';
import { hasId, isSameId } from 'framework/core/ids';
import { Toast } from 'framework/ui-kit/Toast';
import { useEffect, useRef, useState } from 'react';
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
  /** Counts the choices of a month: only the newest counts. */
  const choices = useRef(0);
  /** The month that the groups and the goods belong to. */
  const settled = useRef(month);
  const latestTeams = useRef(teamIds);
  latestTeams.current = teamIds;
  const [isLoading, setLoading] = useState(false);
  // Who has left isn't asked any more.
  useEffect(
    () => () => {
      choices.current += 1;
    },
    [],
  );

  /** Each year has its own contracts. What the new one doesn't cover stays until the user agrees. */
  const changeMonth = async (next: string) => {
    choices.current += 1;
    const choice = choices.current;
    const isNewest = () => choice === choices.current;
    setMonth(next);
    const year = yearOf(next);
    const isOtherYear = year !== yearOf(settled.current);
    setLoading(isOtherYear);
    if (isOtherYear) {
      const { dealerId: purchaserId = 0 } = company;
      const covered = await dispatch(plans.getPlanProductTeam({ purchaserId, planYearTime: next }))
        .catch((failure) => {
          if (isNewest()) setMonth(settled.current);
          throw failure;
        })
        .finally(() => isNewest() && setLoading(false));
      if (!isNewest()) return;
      const isCovered = (teamId: number) => covered.some(({ id }) => isSameId(id, teamId));
      const lost = groups.filter(({ id }) => hasId(latestTeams.current, id) && !isCovered(id));
      const words = `${year}年的合同不包含${lost.map(({ name }) => name).join('、')}`;
      const isAgreed =
        !lost.length || (await ask(words, '更换月份将移除这些产品组及其商品', '保留原月份', '更换月份'));
      if (!isAgreed) return setMonth(settled.current);
      setGroups(covered);
      setTeamIds((ids) => ids.filter(isCovered));
      keepGoods(isCovered);
    }
    settled.current = next;
  };

  const changeTeams = (ids: readonly number[]) => {
    if (!month) return Toast.info('请先选择计划月份');
    setTeamIds(groups.map(({ id }) => id).filter((id) => hasId(ids, id)));
    keepGoods((id) => hasId(ids, id));
  };
  const noGroups = !groups.length && `${month && `${yearOf(month)}年`}还没有有效的合同，不能制定计划`;
  return { month, changeMonth, isLoading, groups, noGroups, teamIds, changeTeams };
}
