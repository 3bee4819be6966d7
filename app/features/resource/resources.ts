import { defineList } from 'app/components/lists/defineList';
import { currentUserId } from 'app/features/user/user';
import { withEffects } from 'app/state/model';
import { type Assignment, ofStore, PAGE_SIZE } from './book';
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

/** Those who bring the store customers, one kind at a time. */
export const resources = withEffects(
  defineList<Resource, ResourceQuery>({
    namespace: 'channelList',
    pageSize: PAGE_SIZE,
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
    /** The resource that was made of a draft, where the reply that said so was lost. */
    async find({ kind, draft }: { kind: ResourceKind; draft: ResourceDraft }) {
      const name = String(draft.companyName ?? draft.name);
      const { data } = await getResources({ ...ofStore(), kind, name, pageNo: 1, pageSize: PAGE_SIZE });
      const isSame = (row: Resource) =>
        Object.entries(row).every(
          ([field, value]) => typeof value !== 'string' || !(field in draft) || value === draft[field],
        );
      return data?.find((row) => row.userId === currentUserId() && isSame(row))?.id;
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
