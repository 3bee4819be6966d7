import { defineList } from 'app/components/lists/defineList';
import { currentUserId } from 'app/features/user/user';
import { withEffects } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { allRows, Refusal } from 'framework/core/request';
import { type Assignment, ofStore, PAGE_SIZE } from './book';
import { nameOf } from './resourceFacts';
import {
  approveResource,
  assignResources,
  getResources,
  isFree,
  type Resource,
  type ResourceDraft,
  type ResourceQuery,
  saveResource,
} from './resourceService';
import type { ResourceKind } from './resourceTypes';

export const auditOptions = [
  { value: '', label: '所有' },
  { value: 0, label: '未审批' },
  { value: 1, label: '已审批' },
];

const names = ['companyName', 'name', 'mobile'] as const;

/** Whether a draft is about this one, as far as names and numbers tell. */
export const isAlike = (resource: Partial<Record<(typeof names)[number], string>>, draft: ResourceDraft) =>
  names.every((name) => (resource[name] ?? '') === (draft[name] ?? ''));

/** Those who bring the store customers, one kind at a time. */
export const resources = withEffects(
  defineList<Resource, ResourceQuery>({
    namespace: 'channelList',
    pageSize: PAGE_SIZE,
    keyOf: ({ id }) => id,
    fetch: getResources,
    always: () => ({ ...ofStore(), kind: 2, name: '', auditStatus: '' }),
    tabs: [
      { text: '家装/设计公司', query: { kind: 2 } },
      { text: '异业', query: { kind: 3 } },
      { text: '三工', query: { kind: 4 } },
      { text: '老客户', query: { kind: 1 } },
    ],
    filters: [
      { kind: 'choice', key: 'userId', label: '当前员工', options: [] },
      { kind: 'choice', key: 'auditStatus', label: '审批状态', options: auditOptions },
    ],
    search: { key: 'name', placeholder: '请输入名称搜索' },
  }),
  {
    /** Those that are named like a draft, of the clerk who looks after it. */
    async findLike({
      kind,
      draft,
      userId = currentUserId(),
    }: {
      kind: ResourceKind;
      draft: ResourceDraft;
      userId?: number;
    }) {
      const name = String(draft.companyName ?? draft.name);
      const query = { storeId: draft.storeId, userId, kind, name };
      return allRows((page) => getResources({ ...query, ...page }));
    },
    /** The resource as it is now: most often still under its name. */
    async findAgain(resource: Resource) {
      const { id, kind, storeId } = resource;
      for (const name of [nameOf(resource), '']) {
        const query = { ...ofStore(), storeId, kind, name };
        const alike = await allRows((page) => getResources({ ...query, ...page }));
        const found = alike.find((one) => isSameId(one.id, id));
        if (found) return found;
      }
      throw new Refusal('没有找到该资源');
    },
    save: ({ kind, draft }: { kind: ResourceKind; draft: ResourceDraft }) => saveResource(kind, draft),
    /** Whether there is one with this name or number already. Nobody is told when that can't be found out. */
    isTaken: ({ kind, key }: { kind: ResourceKind; key: string }) =>
      isFree(kind, key).then(
        (free) => free === false,
        () => false,
      ),
    approve: ({ kind, id }: { kind: ResourceKind; id: number }) => approveResource(kind, id),
    assign: ({ kind, assignment }: { kind: ResourceKind; assignment: Assignment }) =>
      assignResources(kind, assignment),
  },
);
