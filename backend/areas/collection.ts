/*
 * Takes in the material that stores send for the head office's activities and lets it be listed,
 * corrected and judged. Two kinds of records share the list `state.collection.records` and the
 * same functions, but have paths of their own. A record starts at status 0, `judgeCollected`
 * accepts or rejects it, and `correct` puts a rejected one back to 0 to be judged anew.
 */
import type { Activity, InspectionDraft } from 'app/features/collection/collectionService';
import { type Api, data, refused, type User } from '../api';
import { now } from '../clock';
import { nextId, page } from '../rows';
import type { CollectedRecord } from '../seed/collection';
import type { State } from '../state';
import { storeFor } from './stores';

const FILES = '/api/vorn/mobile/file';
const COMMON = 1;
const ENABLED = 1;

type Sent = Partial<CollectedRecord> & Pick<InspectionDraft, 'activityId'>;

const activityOf = ({ collection }: State, id: unknown) =>
  collection.activities.find((activity) => String(activity.id) === String(id));

/**
 * Expects a list written as JSON text: '[]' has no photos, '["a"]' has one. A value that is no
 * text counts as none.
 */
const hasPhotos = (text: unknown) => typeof text === 'string' && JSON.parse(text).length > 0;

/** What a store may send for the activity; the rest is the backend's own. */
function contentOf(sent: Sent, { activityType }: Activity) {
  // Taken out so that a body can't set its own id, verdict or author.
  const {
    id: _id,
    status: _status,
    rejectReason: _reason,
    createdBy: _by,
    createdAt: _at,
    ...content
  } = sent;
  // Only activities of the common type insist on a photo.
  if (activityType === COMMON && !hasPhotos(Reflect.get(sent, 'scenePicJson')))
    throw refused('请上传最少一张图片');
  const { extraJson } = content as { extraJson?: unknown };
  // Kept as text, so { a: 1 } becomes '{"a":1}'. When it wasn't sent it stays out, and a
  // correction leaves the stored one alone.
  return extraJson === undefined ? content : { ...content, extraJson: JSON.stringify(extraJson) };
}

function takingRecords(state: State, activityId: unknown): Activity {
  const activity = activityOf(state, activityId);
  // An unknown activity has no status and is refused like a disabled one.
  if (activity?.status !== ENABLED) throw refused('该活动已停用，不能提交资料');
  return activity;
}

function create(state: State, user: User, sent: Sent) {
  storeFor(state, user, sent.storeId, 'collection');
  const activity = takingRecords(state, sent.activityId);
  const { activityStart = 0, activityEnd = 0 } = activity;
  // Both ends still count as inside. A missing bound is 0, so an activity without an end is over.
  if (now() < activityStart || now() > activityEnd) throw refused('不在活动时间内，不能提交资料');
  const { records } = state.collection;
  const record = {
    ...contentOf(sent, activity),
    id: nextId(records),
    status: 0,
    rejectReason: '',
    createdBy: user.realName,
    createdAt: now(),
  } as CollectedRecord;
  records.unshift(record);
  return data(true);
}

function correct(state: State, user: User, sent: Sent) {
  const record = state.collection.records.find(({ id }) => String(id) === String(sent.id));
  if (!record) throw refused('资料不存在');
  // The store and activity are those of the stored record, not those the body names. Unlike in
  // `create`, the activity's dates don't matter; it only has to be enabled.
  storeFor(state, user, record.storeId, 'collection');
  const activity = takingRecords(state, record.activityId);
  if (record.status === 1) throw refused('该资料已审核通过，不能修改');
  const { storeId, activityId } = record;
  // The two ids come after the content, so a body that names others can't move the record.
  Object.assign(record, contentOf(sent, activity), { storeId, activityId, status: 0, rejectReason: '' });
  return data(true);
}

export function judgeCollected(state: State, id: number, passes: boolean, reason = '') {
  const record = state.collection.records.find((one) => one.id === id);
  // Only a waiting record can be judged, so a second verdict is refused, as is an unknown id.
  if (record?.status !== 0) throw refused('该资料不在审核中');
  // The two kinds write a rejection differently: 2 for the common type, -1 for the rest.
  const rejected = activityOf(state, record.activityId)?.activityType === COMMON ? 2 : -1;
  Object.assign(record, { status: passes ? 1 : rejected, rejectReason: passes ? '' : reason });
}

/** What the head office collects from stores. */
export function addCollection(api: Api) {
  api.get(`${FILES}/activity/paging`, ({ state, query }) => {
    const { activityType, status, activityTitleLike = '' } = query;
    // The type must match; a missing or empty status lets all through, and so does an empty title.
    const found = state.collection.activities.filter(
      (activity) =>
        String(activity.activityType) === activityType &&
        (!status || String(activity.status) === status) &&
        activity.activityTitle?.includes(activityTitleLike.trim()),
    );
    return data(page(found, query));
  });

  // Both kinds are created by POST, but corrected by different methods.
  const kinds = [
    { path: 'activity/common', isVisit: false, update: api.put },
    { path: 'activityXf', isVisit: true, update: api.post },
  ];
  for (const { path, isVisit, update } of kinds) {
    api.get(`${FILES}/${path}/paging`, ({ state, user, query }) => {
      const { id } = storeFor(state, user, query.storeId).storeBasicDto;
      // `in` binds tighter than `===`: whether the record has the member at all is compared with
      // `isVisit`, whatever its value.
      const found = state.collection.records.filter(
        (record) =>
          'serPicJson' in record === isVisit &&
          record.storeId === id &&
          String(record.activityId) === query.activityId &&
          (query.status === undefined || String(record.status) === query.status),
      );
      return data(page(found, query));
    });
    api.post<Sent>(`${FILES}/${path}/create`, ({ state, user, body }) => create(state, user, body));
    update<Sent>(`${FILES}/${path}/update`, ({ state, user, body }) => correct(state, user, body));
  }
}
