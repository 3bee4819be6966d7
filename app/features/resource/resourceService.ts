import { agent } from 'framework/core/agent';
import { readRows } from 'framework/core/lists';
import { type PageQuery, path, resultOf } from 'framework/core/request';
import { type Assignment, BOOK, bookChange, bookPage } from './book';
import type { ResourceKind, ResourceKinds } from './resourceTypes';

/** The resources of one kind. */
export interface ResourceQuery {
  kind: ResourceKind;
  storeId: number | string | undefined;
  /** Part of the name. */
  name: string;
  /** The clerk who looks after them; empty for all. */
  userId: number | string | undefined;
  /** 0 waits for the owner's approval, 1 is approved; empty for both. */
  auditStatus?: number | '';
}

/** A resource with its kind, as the list tells it that it came from: its own members may be missing. */
export type Resource = { [Kind in ResourceKind]: ResourceKinds[Kind] & { kind: Kind } }[ResourceKind];

/** Somebody to talk to, and no company or shop with its people. */
export const isPerson = (resource: Resource): resource is Extract<Resource, { kind: 1 | 4 }> =>
  resource.kind === 1 || resource.kind === 4;

/** What a form sends; without an id a new resource is made. */
export type ResourceDraft = { id?: number; storeId: number | undefined } & Record<string, unknown>;

const words: Record<ResourceKind, string> = {
  1: 'oldCustomer',
  2: 'designCompany',
  3: 'diffIndustry',
  4: 'threeWork',
};

export const getResources = async ({ kind, ...query }: ResourceQuery & PageQuery) =>
  readRows(
    await bookPage<object>(agent.get(BOOK + path`/paging/${kind}`).query(query)),
    (row) => ({ ...row, kind }) as Resource,
  );

export const saveResource = (kind: ResourceKind, draft: ResourceDraft) =>
  bookChange(
    agent.post(`${BOOK}/${words[kind]}/${draft.id === undefined ? 'create' : 'update'}`).send(draft),
    '保存失败！',
  );

/** False when there is a resource of the kind with this name or number. */
export const isFree = (kind: ResourceKind, uniqueKey: string) =>
  resultOf<boolean>(agent.get(BOOK + path`/check/${kind}`).query({ uniqueKey }));

export const approveResource = (type: ResourceKind, id: number) =>
  bookChange(
    agent.post(`${BOOK}/resource/audit`).send({ id, type, auditStatus: 1 }),
    '审批失败， 请稍后再试',
  );

export const assignResources = (type: ResourceKind, assignment: Assignment) =>
  bookChange(agent.post(`${BOOK}/resource/distribute`).send({ ...assignment, type }), '操作失败，清稍后再试');
