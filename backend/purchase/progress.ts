/*
 * Answers how much of the current year's contract task the user's dealer accounts have reached, by
 * product group. Task figures come from the contracts, and the other side is added up from
 * shipments priced by their orders. The two meet in one row for each group that has a task.
 */
import type { CompanyDetail } from 'app/features/home/companyListService';
import dayjs from 'dayjs';
import { sum } from 'framework/core/decimal';
import { type Api, ok, type User } from '../api';
import { companiesOf } from '../areas/users';
import { now } from '../clock';
import { dealerGoodsById, productTeams } from '../seed/dealerGoods';
import { DEALER_TENANT } from '../seed/people';
import { tasksOf } from './contracts';
import { feeOf } from './orderRecord';
import type { PurchaseRecords } from './records';

/** What was shipped to an account in a year, in yuan by product group. */
function invoiced({ shipments, orders }: PurchaseRecords, companyId: number, year: number) {
  // Shipment lines hold just a line id and a quantity, so goods and price come from the order
  // line. Lines without a matching order line or known goods are left out.
  const fees = new Map<number, number>();
  for (const shipment of shipments) {
    if (shipment.companyId !== companyId || dayjs(shipment.createdAt).year() !== year) continue;
    const order = orders.find(({ id }) => id === shipment.orderId);
    for (const { lineId, quantity } of shipment.lines) {
      const row = order?.lines.find(({ id }) => id === lineId);
      const team = row && dealerGoodsById.get(row.itemId)?.productGroup;
      if (team) fees.set(team, sum([fees.get(team), feeOf(row, quantity)]).toNumber());
    }
  }
  return fees;
}

/** How far the user's accounts have come with their year's task. */
function taskProgress(records: PurchaseRecords, user: User): CompanyDetail[] {
  // The year follows the backend's clock, which can differ from the machine's.
  const effectYear = dayjs(now()).year();
  return companiesOf(user)
    .filter(({ tenantId }) => tenantId === DEALER_TENANT)
    .map(({ id, companyName }) => {
      const invoices = invoiced(records, id, effectYear);
      // Sorted on a copy by product group id. Groups shipped without a task get no row, and a task
      // without shipments shows 0. Monthly figures adding up to 30 become 300000, to match the
      // invoiced yuan.
      const tasks = [...tasksOf(records, id, effectYear)].sort(([one], [other]) => one - other);
      return {
        dealerId: id,
        dealerName: companyName,
        touchCompanyId: id,
        effectYear,
        productTeamTaskProgressVos: tasks.map(([team, months]) => ({
          productGroupId: team,
          productGroupName: productTeams.find((one) => one.id === team)?.name ?? '',
          contractPrice: sum(months).times(10_000).toNumber(),
          invoicePrice: invoices.get(team) ?? 0,
        })),
      };
    });
}

export const addProgress = (api: Api) =>
  api.get('/api/lumetra/mobile/dealer/taskProgress', ({ state, user }) =>
    ok(taskProgress(state.purchase, user)),
  );
