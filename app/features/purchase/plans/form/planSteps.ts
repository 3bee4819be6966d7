import { agent } from 'framework/core/agent';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import { confirmedOf, Refusal } from 'framework/core/request';
import type { ApprovalLogEntry } from '../../approvalService';
import type { MonthlyPlan, PlanDraft, PlanSavePayload } from '../planTypes';

/** What the form of a plan sends. */
export interface PlanSending {
  draft: PlanDraft;
  /** Submits the plan for approval; otherwise it is kept as a draft. */
  check: boolean;
  /** Why an approved plan changes. */
  reason?: string;
  /** The plan that the form was opened with. */
  plan?: MonthlyPlan;
  /** What the form's tries to make a new plan have come to. */
  creation: PlanCreation;
  /** The plan that holds just this, if there is one. */
  find: (draft: PlanDraft) => Promise<number | undefined>;
}

export interface PlanCreation {
  id?: number;
  /** What the plan holds, should the backend have got it. */
  sent?: PlanSavePayload;
}

/** How a plan is written on from where it stands. */
export interface PlanStep {
  /** The button on the plan's page that leads here; without one it is the header's icon. */
  button?: string;
  /** For the user alone who took the last step of the plan's approval. */
  ownOnly?: boolean;
  /** Month and product groups stay as they are. */
  goodsOnly?: boolean;
  /** The plan can be kept as a draft. */
  hasDraft?: boolean;
  /** Asks why the plan changes. */
  needsReason?: boolean;
  /** What the user reads when it is done. */
  done: string;
  send: (sending: PlanSending) => Promise<unknown>;
  /** Takes back the change that was rejected. */
  withdraw?: (plan: MonthlyPlan) => Promise<unknown>;
}

/** A tenant's steps: that of a new plan, and those of a plan by its status. */
export interface PlanSteps {
  new: PlanStep;
  of: Readonly<Record<string, PlanStep>>;
}

/** The way on from a plan for this user, if there is one. */
export function stepOf(
  { of }: PlanSteps,
  { statusDesc }: MonthlyPlan,
  log: readonly ApprovalLogEntry[],
  userId: number | string | undefined,
): PlanStep | undefined {
  const step = Object.hasOwn(of, statusDesc) ? of[statusDesc] : undefined;
  const last = log.at(-1)?.createdBy;
  const isOwn = userId !== undefined && String(last) === String(userId);
  return step?.ownOnly && !isOwn ? undefined : step;
}

/** Sends it to the backend; done only when that says so. */
export const sendPlan = (url: string, body: object) =>
  confirmedOf<number | null>(agent.post(url).send(body), '提交失败，请稍后重试');

/**
 * Makes a new plan, once however often it is tried: the backend would make another one each time, also when
 * only its answer was lost. `save` writes on the plan that is there, should the draft have changed since.
 */
export async function createPlan(
  url: string,
  { draft, check, creation, find }: PlanSending,
  save: (id: number) => Promise<unknown>,
): Promise<number | undefined> {
  const payload = { check, ...draft };
  if (creation.sent && !creation.id) creation.id = await find(creation.sent);
  if (!creation.id) {
    creation.sent = payload;
    try {
      creation.id = (await sendPlan(url, payload)) ?? undefined;
    } catch (failure) {
      if (failure instanceof Refusal) creation.sent = undefined;
      throw failure;
    }
  } else if (!isDeepEqual(creation.sent, payload)) {
    await save(creation.id);
    creation.sent = payload;
  }
  return creation.id;
}
