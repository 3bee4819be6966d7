/*
 * Offers one route through which a test or a demonstration decides in place of the head office.
 * The request's kind picks a judge from the table, and that judge changes the current state by
 * itself, so this code knows nothing of the records.
 */
import type { FastifyInstance } from 'fastify';
import { type Api, ok, refuse } from './api';
import { judgeCollected } from './areas/collection';
import { sendOrder } from './areas/deliveries';
import { judgeSample } from './areas/samples';
import { judgeDebtCheck } from './finance/debtChecks';
import { judgeOrder } from './purchase/orders';
import { judgePlan } from './purchase/plans';
import type { State } from './state';

export interface Decision {
  kind: string;
  id: number | string;
  verdict: 'approve' | 'reject';
  reason?: string;
}

type Judge = (state: State, id: number, passes: boolean, reason?: string) => void;

/** How the head office decides about each kind of record that waits for it. */
const judges: Record<string, Judge> = {
  plan: judgePlan,
  purchaseOrder: judgeOrder,
  purchaseChange: judgeOrder,
  delivery: sendOrder,
  sample: judgeSample,
  reconciliation: judgeDebtCheck,
  collection: judgeCollected,
};

/** Plays the head office, for tests and demonstrations. */
export function addOffice(_api: Api, server: FastifyInstance, getState: () => State) {
  // The state is asked for at each call, so a decision still reaches the right one after it has
  // been replaced.
  server.post('/_practice/office', async (request) => {
    const { kind, id, verdict, reason } = (request.body ?? {}) as Decision;
    // Only the table's own keys count; a kind such as "toString" would otherwise find an inherited
    // function.
    const judge = Object.hasOwn(judges, kind) ? judges[kind] : undefined;
    if (!judge || !['approve', 'reject'].includes(verdict)) return refuse('unknown kind or verdict');
    judge(getState(), Number(id), verdict === 'approve', reason);
    return ok(true);
  });
}
