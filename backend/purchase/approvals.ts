import type { ApprovalLogEntry, ApprovalProcess, WorkItem } from 'app/features/purchase/approvalService';
import type { Desk } from '../account';
import { type Api, ok, refused, type User } from '../api';
import { now } from '../clock';
import { page } from '../rows';
import { nextId, type PurchaseRecords } from './records';

const BPS = '/api/bps';
const PASSED = 1;
const REJECTED = 0;

/** Decides for the brand about what dealers plan and order. */
const officer = { userId: 8001, realName: '沈立群' };

/** The way of a plan, an order or a change of one through the head office. */
export interface Approval extends ApprovalProcess {
  processInstId: number;
  companyId: number;
  /** The plan's or the order's. */
  businessId: number;
  businessNumber: string;
  /** What the creator's own step is called. */
  creatorStep: string;
  entries: ApprovalLogEntry[];
}

type ApprovalStart = Pick<
  Approval,
  'businessId' | 'businessNumber' | 'bizType' | 'remarks' | 'productGroup' | 'creatorStep'
>;

const lastOf = ({ entries }: Approval) => entries.at(-1) as ApprovalLogEntry;
/** Whether somebody has yet to act on it. */
export const isOpen = (approval: Approval) => lastOf(approval).approveStatus === null;

/** Whether the head office has yet to decide, or the creator has yet to correct what was rejected. */
export const waitsForOffice = (approval: Approval) =>
  isOpen(approval) && lastOf(approval).createdBy === officer.userId;
export const waitsForCreator = (approval: Approval) => isOpen(approval) && !waitsForOffice(approval);

type Person = Pick<User, 'userId' | 'realName'>;

function addStep(
  records: PurchaseRecords,
  approval: Approval,
  workItemName: string,
  { userId, realName }: Person,
) {
  approval.entries.push({
    processInstanceName: approval.remarks,
    processInstanceId: approval.processInstId,
    workItemId: nextId(records),
    workItemName,
    createdName: realName,
    createdBy: userId,
    approveStatus: null,
    comment: null,
    updatedAt: null,
  });
}

const closeStep = (approval: Approval, approveStatus: number, comment: string) =>
  Object.assign(lastOf(approval), { approveStatus, comment, updatedAt: now() });

/** Opens an approval whose first step its creator has done. */
export function startApproval({ state, user }: Desk, start: ApprovalStart, companyId: number): Approval {
  const records = state.purchase;
  const approval = { ...start, companyId, processInstId: nextId(records), entries: [] };
  addStep(records, approval, start.creatorStep, user);
  closeStep(approval, PASSED, '提交审批');
  records.approvals.push(approval);
  return approval;
}

export const askOffice = (records: PurchaseRecords, approval: Approval) =>
  addStep(records, approval, '营销中心审核', officer);

/** The creator's correction goes back to the head office. */
export function passOn(records: PurchaseRecords, approval: Approval, comment = '同意') {
  closeStep(approval, PASSED, comment);
  askOffice(records, approval);
}

/** The creator gives up what was rejected. */
export const endApproval = (approval: Approval, comment: string) => closeStep(approval, REJECTED, comment);

/** The head office's verdict; what it rejects goes back to its creator. */
export function judge(records: PurchaseRecords, approval: Approval, passes: boolean, reason?: string) {
  closeStep(approval, passes ? PASSED : REJECTED, reason || (passes ? '同意' : '不同意'));
  const [{ createdBy, createdName }] = approval.entries as [ApprovalLogEntry];
  if (!passes)
    addStep(records, approval, approval.creatorStep, { userId: Number(createdBy), realName: createdName });
}

/** The approvals of one of the account's plans or orders, the latest first. */
export const approvalsOf = ({ state, user }: Desk, businessNumber: string | undefined) =>
  state.purchase.approvals
    .filter((one) => one.companyId === user.companyId && one.businessNumber === businessNumber)
    .reverse();

interface StepSent {
  processInstId?: unknown;
  workItemId?: unknown;
}

/** The approval that the user takes up again, when its creator's step waits for them. */
export function creatorsApproval({ state, user }: Desk, businessId: number, sent: StepSent): Approval {
  const approval = state.purchase.approvals.find(
    ({ processInstId, entries }) =>
      String(processInstId) === String(sent.processInstId) &&
      entries.some(({ workItemId }) => String(workItemId) === String(sent.workItemId)),
  );
  if (approval?.businessId !== businessId || approval.companyId !== user.companyId)
    throw refused('审批流程不存在');
  if (!waitsForCreator(approval)) throw refused('该流程已处理，请刷新后查看');
  if (lastOf(approval).createdBy !== user.userId) throw refused('只有提交人可以重新提交');
  return approval;
}

function workItemOf(approval: Approval): WorkItem {
  const { workItemId, workItemName } = lastOf(approval);
  return {
    activityInstID: Number(workItemId) + 1_000_000,
    businessId: approval.businessId,
    processDefName: approval.bizType ?? '',
    processInstID: approval.processInstId,
    processInstName: approval.remarks ?? '',
    productGroup: approval.productGroup,
    workItemID: workItemId,
    workItemName,
    actionURL: JSON.stringify({ actionUrl: '/bps/approve', url: `/approve/${approval.processInstId}` }),
  };
}

/** What waits for the user of a plan or an order. */
export const openWorkItems = (desk: Desk, businessNumber: string | undefined) =>
  approvalsOf(desk, businessNumber)
    .filter((approval) => waitsForCreator(approval) && lastOf(approval).createdBy === desk.user.userId)
    .map(workItemOf);

export function addApprovals(api: Api) {
  api.get(`${BPS}/wfProcessExt/findByBusiNumList`, ({ state, user, query }) =>
    ok(
      approvalsOf({ state, user }, query.businessNumber).map(
        ({ processInstId, remarks, productGroup, bizType }) => ({
          processInstId,
          remarks,
          productGroup,
          bizType,
        }),
      ),
    ),
  );

  api.get(`${BPS}/approve/paging`, ({ state, user, query }) => {
    const found = state.purchase.approvals.find(
      ({ processInstId, companyId }) =>
        companyId === user.companyId && String(processInstId) === query.processInstanceId,
    );
    const entries = found?.entries ?? [];
    return page(entries, query);
  });

  api.get(`${BPS}/queryWorkItem/pagingQueryAllUndoList`, ({ state, user, query }) => {
    const items = openWorkItems({ state, user }, query.businessNumber);
    return { ...page(items, query), empty: !items.length };
  });
}
