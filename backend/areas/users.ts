/*
 * Holds the people who can sign in, and handles sign-in, password changes and the question of
 * where somebody may work. Accounts open dealer companies and jobs open stores; `companiesOf` and
 * `jobsOf` leave out what is turned off or frozen, and `isShutOut`, `businesses` and `userInfo`
 * rely on them. `signIn` asks for a captcha after repeated wrong passwords, marks the user's older
 * sessions as ended and adds a new one. A forgotten password and a change by the signed-in user
 * both end in `setPassword`, which removes the user's sessions.
 */
import { randomUUID } from 'node:crypto';
import type { PersonProfile } from 'app/features/user/userService';
import { type Api, ok, refuse, Stop } from '../api';
import { captchaPicture, idCopy } from '../seed/identity';
import {
  companies,
  PASSWORD,
  people,
  SMS_CODE,
  STORE_TENANT,
  type StoreRole,
  storeMembers,
  straightIn,
  tenantNames,
} from '../seed/people';
import { allRights } from '../seed/permissions';
import type { State } from '../state';

/** What somebody may do in a dealer account. One that was turned off lets nobody in. */
export interface Access {
  companyId: number;
  isOn: boolean;
  rights: readonly string[];
  /** The stores whose data they may see, as "STORE_" and the id; all when missing. */
  stores?: readonly (string | number)[];
}

/** What somebody does in a store. */
export interface Job {
  storeId: number;
  role: StoreRole;
  /** "YYYY-MM-DD" */
  joinDate: string;
  /** Keeps the place, and may not work there. */
  isFrozen?: boolean;
}

export interface Person {
  userId: number;
  phone: string;
  realName: string;
  password: string;
  /** Signs in, but has to choose a password before anything else. */
  mustChangePassword: boolean;
  /**
   * Counted since the last sign-in or password change.
   */
  wrongPasswords: number;
  /** Proved by SMS that the phone is theirs, and may set a password once. */
  smsProved: boolean;
  avatarUrl: string;
  /**
   * Empty for somebody without any dealer account, whom `isShutOut` treats differently from one
   * whose accounts were all turned off.
   */
  accounts: Access[];
  /** The dealer account that the user acts for. */
  companyId: number | undefined;
  /** What the profile form edits. */
  profile: PersonProfile;
  /**
   * Frozen jobs stay in this list, so read it through `jobsOf` to get those in force.
   */
  jobs: Job[];
}

/**
 * After three wrong passwords the fourth try needs a captcha.
 */
const TRIES_WITHOUT_CAPTCHA = 3;
/** The practice captcha always shows the same digits, so that tests can read it too. */
const CAPTCHA = '2468';
/**
 * `\w` covers ASCII letters, digits and the underscore, and the anchors make the whole password
 * count: 5 or 17 characters fail.
 */
const passwordForm = /^\w{6,16}$/;

/**
 * Dates and addresses are worked out from the user id, so they come out the same each time: 901
 * joins on 2016-03-01, is born on 1981-05-12 and lives at number 1. What follows the spread
 * replaces the empty `jobs` and `profile` of `newPerson`. It uses constants defined further down,
 * so it must not be called while this module is still loading.
 */
export const seedUsers = (): Person[] =>
  Object.values(people).map(({ userId, phone, realName, gender }) => ({
    ...newPerson({ userId, phone, realName, password: PASSWORD }, accessOf(userId)),
    mustChangePassword: userId === people.newcomer.userId,
    jobs: storeMembers
      .filter((member) => member.userId === userId)
      .map(({ storeId, role }) => ({ storeId, role, joinDate: `20${15 + (userId % 10)}-03-01` })),
    profile: {
      gender,
      birthday: `198${userId % 10}-05-12`,
      idNumber: `330106198${userId % 10}0512${userId}`,
      province: '浙江省',
      city: '杭州市',
      region: '西湖区',
      address: `文三路${userId - 900}号`,
      longitude: 120.1282,
      latitude: 30.2765,
      adCode: '330106',
      emergencyContact: '陈晓明',
      emergencyContactType: '0',
      emergencyContactMobile: '13900000010',
      idCopyFront: idCopy('front', realName),
      idCopyBack: idCopy('back', realName),
    },
  }));

/**
 * `stores` is left out on purpose of its meaning: without it the access covers all stores.
 */
const accessOf = (userId: number): Access[] =>
  companies
    .filter(({ members }) => (members as readonly number[]).includes(userId))
    .map(({ id }) => ({ companyId: id, isOn: true, rights: allRights }));

/** Somebody who can sign in, and has nothing to do in a store yet. */
export const newPerson = (
  who: Pick<Person, 'userId' | 'phone' | 'realName' | 'password'>,
  accounts: Access[],
): Person => ({
  ...who,
  mustChangePassword: false,
  wrongPasswords: 0,
  smsProved: false,
  avatarUrl: '',
  accounts,
  companyId: accounts[0]?.companyId,
  profile: {},
  jobs: [],
});

/**
 * One above the highest id in use. There must be at least one user, since `Math.max` of nothing is
 * -Infinity.
 */
export const nextUserId = ({ users }: State) => Math.max(...users.map(({ userId }) => userId)) + 1;

/** The dealer accounts that let the user in. */
export const companiesOf = ({ accounts }: Pick<Person, 'accounts'>) =>
  companies.filter(({ id }) => accounts.some(({ companyId, isOn }) => isOn && companyId === id));

/** Every account that the user had was turned off, and no store is left either. */
export const isShutOut = (user: Person) =>
  user.accounts.length > 0 && !companiesOf(user).length && !jobsOf(user).length;

/** Where the user works now. */
export const jobsOf = ({ jobs }: Person) => jobs.filter(({ isFrozen }) => !isFrozen);

export const byPhone = (state: State, phone: unknown) => state.users.find((user) => user.phone === phone);

function checkCaptcha(
  state: State,
  { captcha_token: token, captcha_answer: answer }: Record<string, string>,
) {
  // `delete` tells whether the token was known and uses it up in the same step, so a captcha
  // serves for one try, even when the answer is wrong.
  const known = state.captchas.delete(token ?? '');
  if (!known || answer !== CAPTCHA) throw new Stop(400, { error_description: '图形验证码不正确' });
}

function signIn(state: State, query: Record<string, string>) {
  const user = byPhone(state, query.username);
  // Comes before the password test, so a failed captcha throws without adding to `wrongPasswords`.
  if (user && user.wrongPasswords >= TRIES_WITHOUT_CAPTCHA) checkCaptcha(state, query);
  if (!user || user.password !== query.password) {
    if (user) user.wrongPasswords += 1;
    throw new Stop(400, { error_description: '手机号或密码不正确' });
  }
  // Tested after the password, so only somebody who knows it learns that the account is off.
  if (isShutOut(user)) throw new Stop(400, { error_description: '该账号已停用' });
  user.wrongPasswords = 0;
  // Older sessions are marked and stay in the list, while `setPassword` removes them. This has to
  // run before the push below, or the new session would be marked as well.
  for (const session of state.sessions) if (session.userId === user.userId) session.ended = 1002;
  const token = randomUUID();
  state.sessions.push({ token, userId: user.userId });
  return { access_token: token, token_type: 'Bearer' };
}

export function setPassword(state: State, user: Person, password: unknown) {
  // A refused password changes nothing, so an SMS proof stays valid for another try.
  if (typeof password !== 'string' || !passwordForm.test(password))
    return refuse('密码为6-16位数字、字母、下划线');
  // Clearing `smsProved` here is what makes the proof good for a single change.
  Object.assign(user, { password, mustChangePassword: false, wrongPasswords: 0, smsProved: false });
  // This also drops the session that made the call, so the user has to sign in again.
  state.sessions = state.sessions.filter(({ userId }) => userId !== user.userId);
  return ok(true);
}

/** The businesses that the user has something to do in. */
function businesses(user: Person) {
  if (user.mustChangePassword) throw new Stop(423, { code: 1001, message: '请先修改密码' });
  // Somebody with a job and an open dealer account gets both, "store" first.
  return [...(jobsOf(user).length ? ['store'] : []), ...(companiesOf(user).length ? ['purchase'] : [])];
}

function userInfo(user: Person, client: unknown) {
  const { userId, realName, avatarUrl, companyId } = user;
  const own = companiesOf(user).map(({ members: _, ...company }) => company);
  // Looked up among the companies still open to the user, so an account that was turned off is no
  // longer current even if `companyId` still names it.
  const current = own.find(({ id }) => id === companyId);
  const tenant = (id: number) => ({ id, tenantName: tenantNames[id] });
  const tenants = [...new Set(own.map(({ tenantId }) => tenantId))].map(tenant);
  // Also true when there is no current company, which is why `current.tenantId` can be read below
  // without a test.
  const atStore = client === 'store' || !current;
  // "store" needs a job and "purchase" a current company; any other client passes. If this is
  // false, `currentTenant` is null.
  const mayUse = client === 'store' ? jobsOf(user).length > 0 : client !== 'purchase' || !!current;
  return {
    user: { userId, realName, avatarUrl },
    currentTenant: mayUse ? tenant(atStore ? STORE_TENANT : current.tenantId) : null,
    tenantList: tenants.length ? tenants : [tenant(STORE_TENANT)],
    companyList: own,
    currentCompany: current && { ...current, organizationId: current.id * 10 },
  };
}

function currentUser(person: Person) {
  const { userId, realName, phone, profile } = person;
  const skips = userId === straightIn.userId;
  // The profile is spread first, so none of its fields can replace the ones set after it. The role
  // is that of the first job that isn't frozen.
  return {
    ...profile,
    id: userId,
    name: realName,
    mobile: phone,
    role: jobsOf(person)[0]?.role ?? '',
    needSkip: skips,
    skipStoreId: skips ? straightIn.storeId : null,
  };
}

export function addUsers(api: Api) {
  api.get('/api/login', ({ state, query }) => signIn(state, query), { open: true });
  api.get(
    '/api/user/captcha',
    ({ state }) => {
      const token = randomUUID();
      state.captchas.add(token);
      return { captcha_token: token, captcha_image: captchaPicture(CAPTCHA) };
    },
    { open: true },
  );

  api.get('/api/tarnwex/mobile/role/business/list', ({ user }) => businesses(user));
  api.get('/api/velmor/usercenter/user_info', ({ user, headers }) => userInfo(user, headers.clientid));
  api.get('/api/admin/mobile/user/view_current_user', ({ user }) => currentUser(user));
  api.get(
    '/api/admin/mobile/user/check_version',
    () => ({ clientVersion: '1', forceUpdate: false, downloadUrl: '' }),
    { open: true },
  );
  api.put('/api/app/update/avatar', ({ user, body }) => {
    user.avatarUrl = String(body.avatar ?? '');
    return ok(true);
  });

  api.post(
    '/api/user/forget-password/send-sms-code',
    ({ state, body }) => (byPhone(state, body.phone_number) ? ok(true) : refuse('该手机号未注册')),
    { open: true },
  );
  api.post(
    '/api/user/forget-password/check-sms-code',
    ({ state, body }) => {
      const user = byPhone(state, body.phone_number);
      if (!user || body.sms_verification_code !== SMS_CODE) return refuse('短信验证码不正确');
      // Kept on the person until the change-password call reads it, so that call works only after
      // this one.
      user.smsProved = true;
      return ok(true);
    },
    { open: true },
  );
  api.post(
    '/api/user/forget-password/change-password',
    ({ state, body }) => {
      const user = byPhone(state, body.phone_number);
      return user?.smsProved ? setPassword(state, user, body.new_password) : refuse('请先验证手机号');
    },
    { open: true },
  );
  api.put('/api/velmor/usercenter/changOwnPassword/:old/:next', ({ state, user, params }) =>
    user.password === params.old ? setPassword(state, user, params.next) : refuse('原始密码不正确'),
  );
}
