/*
 * Keeps the staff of stores. A clerk is no record of its own but a person in `state.users` with
 * one job for a store, so freezing, deleting and the joining date concern the job, while name,
 * phone and profile belong to the person. Changes to an existing clerk find both through
 * `clerkFor`, which checks the user's right first; creating checks it through `storeFor`. An
 * update that names no store is the user's change to their own profile.
 */
import type { PersonProfile } from 'app/features/user/userService';
import dayjs from 'dayjs';
import { type Api, data, refuse, Stop, type User } from '../api';
import { now } from '../clock';
import { isOneOf, page } from '../rows';
import { PASSWORD, roleCodes } from '../seed/people';
import type { State } from '../state';
import { roleIn, storeFor } from './stores';
import { type Job, newPerson, nextUserId, type Person } from './users';

const CLERK = '/api/admin/mobile/clerk';

interface SentClerk extends PersonProfile {
  name?: string;
  mobile?: string;
  joinDate?: string;
  storeId?: number | string;
}

/**
 * Only these members of a body reach a profile; whatever else is sent is dropped by `profileOf`.
 */
const profileFields: readonly (keyof PersonProfile)[] = [
  'gender',
  'idNumber',
  'idCopyFront',
  'idCopyBack',
  'birthday',
  'province',
  'provinceId',
  'city',
  'cityId',
  'region',
  'regionId',
  'address',
  'longitude',
  'latitude',
  'adCode',
  'emergencyContact',
  'emergencyContactType',
  'emergencyContactMobile',
];
/**
 * A field that was not sent is left out rather than set to undefined, so `Object.assign` in
 * `update` keeps its old value. A field sent empty does overwrite it.
 */
const profileOf = (sent: SentClerk): PersonProfile =>
  Object.fromEntries(profileFields.flatMap((field) => (field in sent ? [[field, sent[field]]] : [])));

/**
 * Store ids in paths and queries are text, so both sides are compared as text.
 */
const jobAt = ({ jobs }: Person, storeId: unknown) =>
  jobs.find((job) => String(job.storeId) === String(storeId));

/** Colleagues see who works with them; the rest is for those who look after the staff. */
const clerkRecord = (
  { userId, realName, phone, avatarUrl, profile }: Person,
  job: Job,
  isWhole: boolean,
) => ({
  ...(isWhole && profile),
  id: userId,
  userId,
  name: realName,
  mobile: phone,
  headUrl: avatarUrl,
  status: !job.isFrozen,
  joinDate: job.joinDate,
});

/**
 * Decides whether the list shows profiles, and whether the search by mobile finds a clerk at all.
 */
const looksAfter = (user: User, storeId: unknown) => ['shopower', 'admin'].includes(roleIn(user, storeId));

/** A clerk of the store with the clerk's job there, for the store's owner. */
function clerkFor(state: State, user: User, id: unknown, storeId: unknown) {
  storeFor(state, user, storeId, 'staff_edit');
  const clerk = state.users.find(({ userId }) => String(userId) === String(id));
  // An unknown person and one without a job in this store both end up without a job, and so get
  // the same 404.
  const job = clerk && jobAt(clerk, storeId);
  if (!job) throw new Stop(404, { message: '店员不存在' });
  return { clerk, job };
}

/**
 * Gives the first thing that is wrong, or undefined when all is well. A missing mobile or identity
 * number counts as empty text and fails its pattern.
 */
const refusalOf = ({ name, mobile = '', idNumber = '' }: SentClerk) => {
  if (!name) return '请输入员工姓名';
  if (!/^1\d{10}$/.test(mobile)) return '请输入以1开头11位手机号码';
  return /^\d{17}[\dxX]$/.test(idNumber) ? undefined : '员工身份证号格式错误';
};

function create(state: State, user: User, sent: SentClerk) {
  const storeId = storeFor(state, user, sent.storeId, 'staff_edit').storeBasicDto.id ?? 0;
  const refusal = refusalOf(sent);
  if (refusal) return refuse(refusal);
  const { name = '', mobile = '', joinDate = dayjs(now()).format('YYYY-MM-DD') } = sent;
  // The number decides between three cases. Nobody has it: a new person is made. Its holder works
  // here already, or has another identity number: refused. Its holder has the same identity
  // number: the existing account gets one more job.
  const known = state.users.find(({ phone }) => phone === mobile);
  if (known && jobAt(known, storeId)) return refuse('该手机号已是本店店员');
  // Somebody who has an account keeps it as it is, and works here too.
  if (known && known.profile.idNumber !== sent.idNumber) return refuse('该手机号已由他人使用');
  const id = nextUserId(state);
  const clerk = known ?? {
    ...newPerson({ userId: id, phone: mobile, realName: name, password: PASSWORD }, []),
    profile: profileOf(sent),
  };
  clerk.jobs.push({ storeId, role: 'clerk', joinDate });
  // The job above was added to the person either way; only a new one still has to join the list.
  if (!known) state.users.push(clerk);
  return data({ id: clerk.userId });
}

function update(state: State, user: User, id: string | undefined, sent: SentClerk) {
  const { name = '', mobile = '', joinDate, storeId } = sent;
  if (!storeId) {
    if (id !== String(user.userId)) return refuse('只能修改自己的资料');
    Object.assign(user.profile, profileOf(sent));
    // An empty or missing name keeps the present one.
    user.realName = name || user.realName;
    return data(true);
  }
  const { clerk, job } = clerkFor(state, user, id, storeId);
  if (job.isFrozen) return refuse('该店员已冻结，不能修改');
  const refusal = refusalOf(sent);
  if (refusal) return refuse(refusal);
  // Compared by object, so the clerk's own unchanged number is no clash.
  if (state.users.some((other) => other !== clerk && other.phone === mobile))
    return refuse('该手机号已由他人使用');
  // Name, phone and profile change for every store the person works in; the joining date below
  // only for this one.
  Object.assign(clerk, { realName: name, phone: mobile });
  Object.assign(clerk.profile, profileOf(sent));
  if (joinDate) job.joinDate = joinDate;
  return data(true);
}

export function addClerks(api: Api) {
  api.get(`${CLERK}/view`, ({ state, user, query }) => {
    storeFor(state, user, query.storeId);
    const isWhole = looksAfter(user, query.storeId);
    // An empty list makes `flatMap` skip the person: no job here, a role that wasn't asked for, or
    // a frozen job when only status 1 is wanted.
    const rows = state.users.flatMap((clerk) => {
      const job = jobAt(clerk, query.storeId);
      if (!job || !isOneOf(query.types, roleCodes[job.role])) return [];
      return job.isFrozen && query.status === '1' ? [] : [clerkRecord(clerk, job, isWhole)];
    });
    return page(rows, query);
  });

  api.get(`${CLERK}/:mobile/detail_by_mobile`, ({ state, user, params }) => {
    const clerk = state.users.find(({ phone }) => phone === params.mobile);
    // One shared store that the user looks after is enough to see the whole record, whose status
    // and joining date then come from that job. Without one, the reply is the same as for an
    // unknown number.
    const job = clerk?.jobs.find(({ storeId }) => looksAfter(user, storeId));
    if (!clerk || !job) throw new Stop(404, { message: '店员不存在' });
    return data(clerkRecord(clerk, job, true));
  });

  api.post<SentClerk>(`${CLERK}/create`, ({ state, user, body }) => create(state, user, body));
  api.put<SentClerk>(`${CLERK}/:id/update`, ({ state, user, params, body }) =>
    update(state, user, params.id, body),
  );
  api.put(`${CLERK}/:id/:storeId/change`, ({ state, user, params, query }) => {
    const { job } = clerkFor(state, user, params.id, params.storeId);
    if (job.role === 'shopower') return refuse('不能冻结店主');
    // The query's value is text: 'true' freezes, anything else releases.
    job.isFrozen = query.freeze === 'true';
    return data(true);
  });
  api.delete(`${CLERK}/:id/delete`, ({ state, user, params, query }) => {
    const { clerk, job } = clerkFor(state, user, params.id, query.storeId);
    if (job.role === 'shopower') return refuse('不能删除店主');
    // The person and their jobs elsewhere stay. Creating the clerk again with the same phone and
    // identity number gives the account a new job here.
    clerk.jobs = clerk.jobs.filter((other) => other !== job);
    return data(true);
  });
}
