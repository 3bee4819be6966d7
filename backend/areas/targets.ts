/*
 * Keeps weekly and monthly targets for stores and their people, and sets them beside what was
 * really done. Plans lie in `state.targetPlans` and are told apart by span, first day, store and
 * user; a missing `userId` marks the store's own plan. `addTargets` registers the same routes for
 * both spans: a plan is created with status 0 and can be changed until its status is 1. The
 * results are not stored, as `doneOf` counts them afresh for each completion row.
 */
import type {
  FigureKey,
  PlanDraft,
  PlanTexts,
  Span,
  TargetCompletion,
  TargetPlan,
} from 'app/features/target/targetService';
import dayjs from 'dayjs';
import { decimal, sum } from 'framework/core/decimal';
import { type Api, type Call, ok, refuse, refused, type User } from '../api';
import { now } from '../clock';
import { isOneOf, nextId, page } from '../rows';
import { type StoredPlan, startOf } from '../seed/targets';
import type { State } from '../state';
import { dealsOf } from './figures';
import { roleIn, storeFor } from './stores';

const BOOK = '/api/parvenza/mobile/smartStore';

/**
 * This list drives the check of a sent plan, what is stored of it and the completion rows, so a
 * key added here has to be counted in `doneOf` too.
 */
const figures: FigureKey[] = [
  'validIntentCusQty',
  'followIntentCusQty',
  'intent2OldCusQty',
  'channelCusQty',
  'amount',
];

type Query = Record<string, unknown>;

/** The first day of the week that runs, or of the month that is asked for. */
function startIn(span: Span, { year, month }: Query) {
  // Month 3 of 2024 becomes "2024-03-01". A week, and a month without a number, is reckoned from
  // the current time, so a year or month sent for a week has no effect.
  const day =
    span === 'month' && month ? dayjs(`${year}-${String(month).padStart(2, '0')}-01`) : dayjs(now());
  return startOf(span, day);
}

/**
 * Type 1 means the store's plan; anything else, even a missing type, means the user's own.
 * Comparing as text accepts 1 from a body and "1" from a query.
 */
const isStores = ({ type }: Query) => String(type) === '1';

/** The store's plan, or that of one of its people. */
const planOf = (state: State, span: Span, start: string, storeId: unknown, userId?: number) =>
  state.targetPlans.find(
    (plan) =>
      plan.span === span &&
      plan.start === start &&
      String(plan.storeId) === String(storeId) &&
      plan.userId === userId,
  );

const shown = ({ span: _, start: __, ...plan }: StoredPlan): TargetPlan => plan;

const goalsOf = (sent: PlanTexts | undefined) => {
  // One figure that is not above zero refuses the whole plan. Only the listed keys are copied, so
  // anything else in the body is dropped.
  if (!figures.every((key) => decimal(sent?.[key]).gt(0))) throw refused('目标必须是大于0的数字');
  return Object.fromEntries(
    figures.map((key) => [key, decimal(sent?.[key]).toNumber()]),
  ) as TargetPlan['planDetailDto'];
};

/** Who may set the plan, and whose it is. */
function plannerOf({ state, user, body }: Call<PlanDraft>) {
  // The kind of plan decides the right, and the right decides the owner. A personal plan gets the
  // caller's own `userId`, so nobody can set one for a colleague.
  const right = isStores({ ...body }) ? 'members_target' : 'personal_target_create';
  const storeId = Number(storeFor(state, user, body.storeId, right).storeBasicDto.id);
  return { storeId, userId: right === 'members_target' ? undefined : user.userId };
}

function create(call: Call<PlanDraft>, span: Span) {
  const { state, user, body } = call;
  const { storeId, userId } = plannerOf(call);
  const start = startIn(span, { ...body });
  // `planOf` returns the first match only, so a second plan for the same time and owner would hide
  // the other.
  if (planOf(state, span, start, storeId, userId)) return refuse('该时间的目标已经设置，请勿重复创建');
  // Has to come before `unshift`: bad goals throw, and then no plan may be left behind.
  const planDetailDto = goalsOf(body.planDetailDto);
  // A month plan starting on "2024-03-01" gets year 2024 and month 3. A week plan has no month and
  // takes the year of its first day, even if it runs into the next year. `type` repeats what
  // `userId` tells: 1 without an owner, 0 with one.
  state.targetPlans.unshift({
    id: nextId(state.targetPlans),
    storeId,
    userId,
    type: userId === undefined ? 1 : 0,
    year: Number(start.slice(0, 4)),
    ...(span === 'month' && { month: Number(start.slice(5, 7)) }),
    auditStatus: 0,
    createdBy: user.realName,
    planDetailDto,
    span,
    start,
  });
  return ok(true);
}

function update(call: Call<PlanDraft>, span: Span) {
  const { storeId, userId } = plannerOf(call);
  const plan = call.state.targetPlans.find(({ id }) => id === Number(call.body.id));
  // The id alone is not enough. The plan must also fit the span of the route and the store and
  // owner that `plannerOf` settled, or a clerk could change a colleague's plan by its id.
  if (!plan || plan.span !== span || plan.storeId !== storeId || plan.userId !== userId)
    return refuse('没有找到该目标');
  if (plan.auditStatus === 1) return refuse('目标已审批，不能修改');
  plan.planDetailDto = goalsOf(call.body.planDetailDto);
  return ok(true);
}

/** What the store has done from `start` on, or one of its people. */
function doneOf(state: State, store: State['stores'][number], span: Span, start: string, userId?: number) {
  const { id } = store.storeBasicDto;
  // The first day after the span, which no longer counts. A month from 2024-03-01 ends before
  // 2024-04-01, so March 31 is in and April 1 is out, whatever the time of day.
  const end = dayjs(start).add(1, span);
  const isIn = (moment: number | string) =>
    !dayjs(moment).isBefore(start, 'day') && dayjs(moment).isBefore(end, 'day');
  // Without a `userId` the rows of everybody in the store count.
  const isOwn = (row: { storeId: number; userId: number }) =>
    row.storeId === id && (userId === undefined || row.userId === userId);

  const { resources, customers, follows } = state.resourceBook;
  const own = customers.filter(isOwn);
  const deals = dealsOf(state, [store]).filter(
    ({ tradeDate, clerkId }) => isIn(tradeDate ?? 0) && (userId === undefined || clerkId === userId),
  );
  // Follows are narrowed here by date only; the match against `own` below limits them to the store
  // or person. It also counts a customer once, however often they were talked to.
  const talkedTo = follows.filter(({ updatedAt }) => isIn(updatedAt)).map(({ customerId }) => customerId);
  // Deals with the same `intentCustomerId` count once through the set, and those without one are
  // left out. Fees are added up first and rounded once at the end: 123456 gives 12.3456, which is
  // then rounded to two places.
  return {
    validIntentCusQty: own.filter((one) => one.auditStatus === 1 && isIn(one.createdAt)).length,
    followIntentCusQty: own.filter((one) => talkedTo.includes(one.id)).length,
    intent2OldCusQty: new Set(deals.flatMap(({ intentCustomerId }) => intentCustomerId ?? [])).size,
    channelCusQty: Object.values(resources)
      .flat()
      .filter((one) => isOwn(one) && isIn(one.createdAt)).length,
    amount: sum(deals.map(({ fee }) => fee))
      .div(10_000)
      .round(2)
      .toNumber(),
  };
}

function completionOf(
  state: State,
  span: Span,
  query: Query,
  person?: Pick<User, 'userId' | 'realName'>,
): TargetCompletion {
  const store = state.stores.find(({ storeBasicDto }) => String(storeBasicDto.id) === String(query.storeId));
  const start = startIn(span, query);
  // Goals and results are looked up apart, so a row without a plan still shows what was done, with
  // 0 for each goal.
  const goals = planOf(state, span, start, query.storeId, person?.userId)?.planDetailDto;
  const done = store && doneOf(state, store, span, start, person?.userId);
  return Object.fromEntries([
    ['name', person?.realName ?? store?.storeBasicDto.name],
    ...figures.flatMap((key) => {
      // "amount" gives the keys "planAmount" and "finishedAmount".
      const name = key.replace(/^./, (first) => first.toUpperCase());
      return [
        [`plan${name}`, goals?.[key] ?? 0],
        [`finished${name}`, done?.[key] ?? 0],
      ];
    }),
  ]);
}

export function addTargets(api: Api) {
  for (const span of ['week', 'month'] as const) {
    const plans = `${BOOK}/plan/${span}`;
    api.get(`${plans}/current${span === 'week' ? 'Week' : 'Month'}`, ({ state, user, query }) => {
      storeFor(state, user, query.storeId);
      const userId = isStores(query) ? undefined : user.userId;
      const plan = planOf(state, span, startIn(span, query), query.storeId, userId);
      return ok(plan && shown(plan));
    });
    api.post<PlanDraft>(`${plans}/create`, (call) => create(call, span));
    api.post<PlanDraft>(`${plans}/update`, (call) => update(call, span));

    api.get(`${plans}/paging`, ({ state, user, query }) => {
      const storeId = storeFor(state, user, query.storeId, 'members_target').storeBasicDto.id;
      const start = startIn(span, query);
      // Only the plans of people are listed; the store's own has type 1 and drops out.
      const rows = state.targetPlans
        .filter((plan) => plan.span === span && plan.start === start && plan.storeId === storeId)
        .filter(({ type }) => type === 0)
        .filter(({ auditStatus }) => isOneOf(query.auditStatus, auditStatus));
      return ok(page(rows, query, shown));
    });
    api.post(`${plans}/audit`, ({ state, user, query }) => {
      const plan = state.targetPlans.find(({ id, type }) => String(id) === query.id && type === 0);
      if (!plan || plan.span !== span) return refuse('没有找到该目标');
      // The store is taken from the plan and not from the query, so the right is checked where the
      // plan belongs.
      storeFor(state, user, plan.storeId, 'members_target');
      if (plan.auditStatus === 1) return refuse('该目标已审批');
      plan.auditStatus = 1;
      return ok(true);
    });

    api.get(`${BOOK}/${span}/completion`, ({ state, user, query }) => {
      storeFor(state, user, query.storeId);
      return ok(completionOf(state, span, query, isStores(query) ? undefined : user));
    });
    // The store, and below it those of its people who have a plan.
    api.get(`${BOOK}/${span}/completion/list`, ({ state, user, query }) => {
      storeFor(state, user, query.storeId);
      const start = startIn(span, query);
      // The role asked for is that of the viewer, not of each planner. A clerk therefore gets no
      // planners and sees just the store's row.
      const planners = state.users.filter(
        ({ userId }) =>
          roleIn(user, query.storeId) !== 'clerk' && planOf(state, span, start, query.storeId, userId),
      );
      return ok([
        completionOf(state, span, query),
        ...planners.map((person) => completionOf(state, span, query, person)),
      ]);
    });
  }
}
