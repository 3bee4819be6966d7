import { agent } from 'framework/core/agent';
import { isSameId } from 'framework/core/ids';
import { confirmedOf } from 'framework/core/request';
import type { ApprovalLogEntry } from '../../approvalService';
import type { MonthlyPlan, PlanDraft } from '../planTypes';

/** What the form of a plan sends. */
export interface PlanSending {
  draft: PlanDraft;
  /** Submits the plan for approval; otherwise it is kept as a draft. */
  check: boolean;
  /** Why an approved plan changes. */
  reason?: string;
}

/** Where it is sent. */
export interface PlanTarget {
  /** The plan that is written on; missing until a new one is made. */
  id?: number;
  /** The plan that the form was opened with. */
  plan?: MonthlyPlan;
  /** Told of a new plan that is there before all is done. */
  onMade: (id: number) => void;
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
  /** Asks for a change of a plan that holds, and holds on until the change does. */
  changes?: boolean;
  send: (sending: PlanSending, target: PlanTarget) => Promise<unknown>;
  /** Takes back the change that was rejected. */
  withdraw?: (plan: MonthlyPlan) => Promise<unknown>;
}

/** A tenant's steps: that of a new plan, and those of a plan by its status. */
export interface PlanSteps {
  /** `unsent`: how a new plan stands until it is submitted. */
  new: PlanStep & { unsent: readonly string[] };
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
  const isOwn = isSameId(last, userId);
  return step?.ownOnly && !isOwn ? undefined : step;
}

/** Sends it to the backend; done only when that says so. */
export const sendPlan = (url: string, body: object) =>
  confirmedOf<number | null>(agent.post(url).send(body), '提交失败，请稍后重试');
