/*
 * Builds one list model for each of three kinds of filed record, from a description of how that
 * kind is fetched, saved and compared. The list and its helpers share a small activity model, and
 * the activity held there decides which records a fetch asks for. The first page settles that
 * activity and later pages reuse it, so page 1 has to come first. Screens get the list's own
 * effects together with save, lookup by id and the tests for whether records may be filed or
 * corrected.
 */
import { defineList } from 'app/components/lists/defineList';
import { codeTable } from 'app/components/record/codes';
import { currentStoreId } from 'app/features/home/currentStore';
import type { StoreKey } from 'app/features/home/storeRoleKeys';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { allRows, type Page, type PageQuery, Refusal } from 'framework/core/request';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { CHANNEL, ENABLED, isRunning } from './activities';
import {
  type Activity,
  type AnyDraft,
  type AnyRecord,
  type CommonDraft,
  type CommonRecord,
  getActivities,
  getCommonRecords,
  getInspections,
  getVisits,
  type InspectionDraft,
  type InspectionRecord,
  type RecordId,
  type RecordQuery,
  saveRecord,
  saveVisit,
  type VisitDraft,
  type VisitRecord,
} from './collectionService';
import { answersOf } from './inspection';

interface RecordKind<Row, Draft> {
  namespace: string;
  /** What a reviewer's no is called. */
  rejected: number;
  /** Who has it may file and correct records. */
  key: StoreKey;
  /** The one enabled activity of this type takes the records; otherwise the user chooses an activity. */
  only?: { activityType: number; missing: string };
  fetch: (query: RecordQuery & PageQuery) => Promise<Page<Row>>;
  save: (draft: Draft) => Promise<unknown>;
  /** Whether a record says what a draft does. */
  isSame: (row: Row, draft: Draft) => boolean;
}

/** The records that the store has filed for an activity, by how they were judged. */
function defineRecords<Row extends AnyRecord, Draft extends AnyDraft>(kind: RecordKind<Row, Draft>) {
  const { namespace, rejected, key, only, save, isSame } = kind;

  // Each hold replaces the state whole, so holding undefined clears the activity.
  const activity = defineModel(`${namespace}Activity`, {} as { held?: Activity }, {
    hold: (_state, held?: Activity) => ({ held }),
  });

  // With `only`, the activity is looked up afresh and held for later pages; without it, a screen
  // must have held one before. A lookup that finds nothing also clears what was held.
  async function findActivity() {
    if (!only) return activity.getState().held;
    const { activityType } = only;
    const query = { activityChannel: CHANNEL, activityType, status: ENABLED, pageNo: 1, pageSize: 1 };
    const found = (await getActivities(query)).data?.[0];
    // isOpen and isOpenFor compare the status strictly with ENABLED, so the one asked for in the
    // query is written onto the row.
    const held = found && { ...found, status: ENABLED };
    dispatch(activity.hold(held));
    return held;
  }

  const list = defineList<Row, RecordQuery>({
    namespace,
    pageSize: 6,
    keyOf: ({ id }) => id,
    tabs: [
      { text: '全部' },
      { text: '待审核', query: { status: 0 } },
      { text: '已审核', query: { status: 1 } },
      { text: '已驳回', query: { status: rejected } },
    ],
    // With `only`, the activity isn't known until the fetch has found it, so the id is left out
    // here and added there.
    always: () => ({
      activityId: only ? undefined : activity.getState().held?.id,
      storeId: currentStoreId(),
    }),
    async fetch(query) {
      // Looking up on page 1 alone keeps all pages of one listing on the same activity.
      const its = query.pageNo === 1 ? await findActivity() : activity.getState().held;
      if (its) return kind.fetch({ ...query, activityId: its.id });
      if (only) Toast.info(only.missing);
      // Without an activity there is nothing to ask for, and the list gets a page with no rows.
      return {};
    },
  });

  /** All that a store has filed for an activity. */
  const getAll = ({ activityId, storeId }: Pick<AnyDraft, 'activityId' | 'storeId'>) =>
    allRows((page) => kind.fetch({ activityId, storeId, ...page }));

  return {
    ...withEffects(list, {
      save,
      getAll,
      // The record is searched among all that the store filed for the activity, so the cost grows
      // with their number. An unknown id ends in a Refusal, never in undefined.
      async getRecord({ id, ...of }: { id: RecordId } & Pick<AnyDraft, 'activityId' | 'storeId'>) {
        const all = await getAll(of);
        const found = all.find((row) => isSameId(row.id, id));
        if (!found) throw new Refusal('没有找到该记录');
        return found;
      },
    }),
    activity,
    isSame,
    status: codeTable({
      0: { text: '待审核', color: theme.green },
      1: { text: '已审核', color: theme.brown },
      [rejected]: { text: '已驳回', color: theme.red },
    }),
    // The code differs by kind, 2 for common records and -1 for the others, so compare through
    // this and not with a number.
    isRejected: ({ status }: AnyRecord) => status === rejected,
    key,
    /** Whether the activity takes new records now. */
    isOpen: (its: Activity | undefined) => its?.status === ENABLED && (!!only || isRunning(its)),
    /** Until a record is approved it can be corrected. */
    isOpenFor: ({ status }: AnyRecord, its: Activity | undefined) =>
      its?.status === ENABLED && [0, rejected].includes(status),
  };
}

/**
 * Derived from what defineRecords returns, so a member added there reaches this type by itself.
 */
export type Records<Row extends AnyRecord = AnyRecord, Draft extends AnyDraft = AnyDraft> = ReturnType<
  typeof defineRecords<Row, Draft>
>;

export const commonRecords = defineRecords<CommonRecord, CommonDraft>({
  namespace: 'dataCollectionDetail',
  rejected: 2,
  key: 'data-collection-Detail-create',
  fetch: getCommonRecords,
  save: saveRecord,
  isSame: (row, draft) => row.scenePicJson === draft.scenePicJson,
});

export const visits = defineRecords<VisitRecord, VisitDraft>({
  namespace: 'saleServiceRecords',
  rejected: -1,
  key: 'data-collection-Detail-create',
  only: { activityType: 2, missing: '查询不到销服的活动信息，请联系管理员' },
  fetch: getVisits,
  save: saveVisit,
  isSame: (row, draft) => row.serPicJson === draft.serPicJson,
});

export const inspections = defineRecords<InspectionRecord, InspectionDraft>({
  namespace: 'storeDataCollection',
  rejected: -1,
  key: 'store-data-create',
  only: { activityType: 3, missing: '查询不到门店终端资料收集的活动信息，请联系管理员' },
  fetch: getInspections,
  save: saveRecord,
  // Compares just the name and the answers that the draft holds; further keys in the row don't
  // count. A missing answer equals an empty one: a draft with `{ a: undefined }` matches a row
  // without `a`, as both sides become ''.
  isSame(row, { name, extraJson }) {
    const answers = answersOf(row.extraJson);
    return (
      row.name === name &&
      Object.entries(extraJson).every(([key, text = '']) => (answers[key] ?? '') === text)
    );
  },
});
