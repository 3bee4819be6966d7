import { dispatch } from 'app/state/model';
import type { Amount } from 'framework/core/decimal';
import { useEffect, useState } from 'react';
import type { Tenant } from '../../tenant';

const none: Readonly<Record<string, Amount>> = {};

/** What the product groups are to buy in a month ("YYYY-MM"), in units of 10,000 yuan by the groups' ids. */
export function useMonthTasks({ plans, company }: Tenant, month: string, teamIds: readonly number[]) {
  const [held, setHeld] = useState({ month, tasks: none });
  useEffect(() => {
    if (!month || !teamIds.length) return;
    let isWanted = true;
    const [effectYear = '', effectMonth = ''] = month.split('-');
    const { dealerId: supplierId = 0 } = company;
    dispatch(plans.getPlanMoney({ effectYear, effectMonth, productGroupId: teamIds, supplierId })).then(
      (tasks) => isWanted && setHeld({ month, tasks }),
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [month, teamIds.join()]);
  return held.month === month ? held.tasks : none;
}
