/*
 * Sends the requests about potential customers to the store's book. Pages are read through
 * `bookPage` and single answers through `resultOf`. Every change goes through `change`, which has
 * the reply confirmed and supplies the message for a refusal without a reason.
 */
import { agent } from 'framework/core/agent';
import { type PageQuery, resultOf } from 'framework/core/request';
import { type Assignment, BOOK, bookChange, bookPage } from '../book';
import type { FollowRecord, PotentialCustomer } from '../resourceTypes';

const CUSTOMERS = `${BOOK}/intentCustomer`;

/** What the form fills in. */
export type CustomerContent = Omit<
  PotentialCustomer,
  | 'id'
  | 'storeId'
  | 'userId'
  | 'auditStatus'
  | 'followStatus'
  | 'serial'
  | 'buyDate'
  | 'installDate'
  | 'createdAt'
  | 'updatedAt'
>;

/** Without an id a new customer is taken down. */
export type CustomerDraft = CustomerContent & { id?: number; storeId?: number | string };

/** What isn't limited is missing or an empty text. */
export interface CustomerQuery {
  storeId?: number | string;
  userId?: number | string;
  /**
   * 0 is a limit of its own, used by the 待审 tab, so only an empty text or a missing value lifts
   * it.
   */
  auditStatus?: number | '';
  followStatus?: number | '';
  name?: string;
  mobileLike?: string;
  communityName?: string;
  /** "YYYY-MM-DD" */
  createdAtStart?: string;
  createdAtEnd?: string;
}

/**
 * The path is appended as it is and needs its leading slash.
 */
const change = (path: string, body: object, refused: string) =>
  bookChange(agent.post(CUSTOMERS + path).send(body), refused);

export const getCustomers = (query: CustomerQuery & PageQuery) =>
  bookPage<PotentialCustomer>(agent.get(`${CUSTOMERS}/paging`).query(query));

/** False when there is a customer with this number already. */
export const isNewMobile = (mobile: string) =>
  resultOf<boolean | null>(agent.get(`${CUSTOMERS}/check`).query({ mobile }));

/**
 * Only an undefined id creates; any other value, 0 included, updates.
 */
export const saveCustomer = (customer: CustomerDraft) =>
  customer.id === undefined
    ? change('/create', customer, '保存失败！')
    : change('/update', customer, '修改失败！请稍后再试');

export const assignCustomers = (assignment: Assignment) =>
  change('/distribute', assignment, '操作失败，清稍后再试');

export const approveCustomer = (id: number) =>
  change('/audit', { id, auditStatus: 1 }, '审批失败， 请稍后再试');

/**
 * The result may be null; the effect of the same name in `customers` turns that into an empty
 * list.
 */
export const getFollowRecords = (id: number) =>
  resultOf<FollowRecord[] | null>(agent.get(`${CUSTOMERS}/listFollowInfo`).query({ id }));

/**
 * `createFollowing` later looks for exactly this text in `followDesc`, so altering it here would
 * hide a record that was written.
 */
export const followCustomer = (id: number, followDesc: string) =>
  change('/follow', { id, followDesc }, '添加跟进内容失败， 请稍后再试');

/**
 * -1 is the code that `customerStatus` exports as `GIVEN_UP`.
 */
export const endFollowing = (id: number, stopFollowReason: string) =>
  change('/update/followStatus', { id, followStatus: -1, stopFollowReason }, '操作失败， 请稍后再试');
