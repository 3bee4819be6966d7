import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { bodyOf, type Page, resultOf } from 'framework/core/request';

const BPS = '/api/bps';

/** An approval of a plan or an order, found by its number. */
export interface ApprovalProcess {
  processInstId: number | string;
  /** Its title. */
  remarks?: string;
  productGroup?: string;
  bizType?: string;
}

export interface ApprovalLogEntry {
  processInstanceName?: string;
  processInstanceId: number | string;
  workItemId: number | string;
  workItemName: string;
  createdName: string;
  createdBy: number | string;
  /** Nothing while somebody has yet to decide, 1 passed, anything else rejected. */
  approveStatus?: number | null;
  comment?: string | null;
  updatedAt?: Moment | null;
}

/** A step that waits for somebody. */
export interface WorkItem {
  activityInstID: number | string;
  businessId: number | string;
  processDefName: string;
  processInstID: number | string;
  processInstName: string;
  productGroup?: string;
  workItemID: number | string;
  workItemName: string;
  /** A JSON text with "actionUrl" and "url". */
  actionURL?: string;
}

export const getProcesses = async (businessNumber: string) =>
  (await resultOf<ApprovalProcess[] | null>(
    agent.get(`${BPS}/wfProcessExt/findByBusiNumList`).query({ businessNumber }),
  )) ?? [];

export const getProcessLog = async (processInstanceId: number | string) =>
  (
    await bodyOf<Page<ApprovalLogEntry> | null>(
      agent.get(`${BPS}/approve/paging`).query({ processInstanceId, pageNo: 1, pageSize: 200 }),
    )
  )?.data ?? [];

/** The log of a plan's or an order's first approval; empty when there was none. */
export async function getFirstLog(businessNumber: string): Promise<ApprovalLogEntry[]> {
  const id = (await getProcesses(businessNumber))[0]?.processInstId;
  return id ? getProcessLog(id) : [];
}

/** The step that the plan or the order waits for, if it does. */
export const getUndoTask = async (businessNumber: string): Promise<WorkItem | undefined> =>
  (
    await bodyOf<Page<WorkItem> | null>(
      agent
        .get(`${BPS}/queryWorkItem/pagingQueryAllUndoList`)
        .query({ pageNo: 1, pageSize: 10, businessNumber }),
    )
  )?.data?.[0];
