import { defineList } from 'app/components/lists/defineList';
import { currentStoreId } from 'app/features/home/currentStore';
import { currentUserId } from 'app/features/user/user';
import { withEffects } from 'app/state/model';
import { clockAt, today } from 'framework/core/day';
import { Refusal } from 'framework/core/request';
import { thisYear } from 'framework/core/thisYear';
import {
  APPROVED,
  approvePlan,
  type FigureKey,
  getCompletion,
  getCompletions,
  getPlan,
  getPlans,
  PERSONAL,
  type PlanQuery,
  type PlanTexts,
  type Span,
  STORE,
  savePlan,
  type TargetCompletion,
  type TargetPlan,
  WAITING,
} from './targetService';

/** Whose targets a screen is about, and for how long. */
export interface PlanKind {
  span: Span;
  isPersonal?: boolean;
}

/** The store whose target it is, or in which the user wants to reach it. */
type InStore = Pick<PlanQuery, 'storeId'>;
export type StorePlan = PlanKind & InStore;
/** See `periodOf`. */
type InPeriod = Pick<PlanKind, 'span'> & { period: string };

/** The month that a day lies in, as "YYYY-MM", or the first day of its week. */
export function periodOf(span: Span, day = today()) {
  const clock = clockAt(day);
  return span === 'month'
    ? clock.format('YYYY-MM')
    : clock.subtract((clock.day() + 6) % 7, 'day').format('YYYY-MM-DD');
}

/** Of "YYYY-MM", as texts. */
const monthTexts = (month = periodOf('month')) => ({ year: month.slice(0, 4), month: month.slice(5) });

/** What names a month; the backend knows which week it is. */
const numbersOf = ({ span, period }: InPeriod) =>
  span === 'week' ? {} : { year: Number(period.slice(0, 4)), month: Number(period.slice(5)) };

const ownerOf = ({ isPersonal, storeId }: StorePlan): PlanQuery =>
  isPersonal ? { storeId, userId: currentUserId(), type: PERSONAL } : { storeId, type: STORE };

/** What a new plan is for. */
function timeOf(kind: PlanKind & InPeriod) {
  const { span, isPersonal, period } = kind;
  if (span === 'month') return isPersonal ? numbersOf(kind) : monthTexts(period);
  if (period !== periodOf(span)) throw new Refusal('这一周已经结束，请返回后重新填写本周目标');
  return { year: thisYear() };
}

export type PlanList = ReturnType<typeof definePlanList>;

function definePlanList(span: Span) {
  return defineList<TargetPlan, InStore & { auditStatus?: number; month?: string }>({
    namespace: `${span}Plans`,
    pageSize: 10,
    keyOf: ({ id }) => id,
    always: () => ({ storeId: currentStoreId() }),
    fetch: ({ month, ...query }) =>
      getPlans(span, {
        ...query,
        type: PERSONAL,
        ...(span === 'month' && monthTexts(month)),
      }),
    tabs: [
      { text: '全部' },
      { text: '已审批', query: { auditStatus: APPROVED } },
      { text: '未审批', query: { auditStatus: WAITING } },
    ],
    filters: [{ kind: 'text', key: 'month', label: '月份' }],
  });
}

/** What the store's people plan, for its owner. */
export const planLists = { week: definePlanList('week'), month: definePlanList('month') };

export const targets = withEffects(
  { namespace: 'targets' },
  {
    /** The plan for a month, or for the week that runs; null when there is none. */
    async getPlan(kind: StorePlan & InPeriod) {
      const { span, isPersonal, period } = kind;
      const time = span === 'month' ? monthTexts(period) : isPersonal && { year: thisYear() };
      const plan = await getPlan(span, { ...ownerOf(kind), ...time });
      return plan?.id == null ? null : plan;
    },
    /** Changes `plan`, or makes a new one. */
    async save({
      kind,
      plan,
      texts,
    }: {
      kind: StorePlan & InPeriod;
      plan?: TargetPlan | null;
      texts: PlanTexts;
    }) {
      const { span, period } = kind;
      return savePlan(span, {
        ...ownerOf(kind),
        planDetailDto: texts,
        ...(plan
          ? {
              id: plan.id,
              year: plan.year ?? thisYear(),
              ...(span === 'month' && { month: plan.month ?? monthTexts(period).month }),
            }
          : timeOf(kind)),
      });
    },
    /** What the user has done, and the store; nothing for somebody without a plan. */
    async getOwnBoard({ storeId, ...time }: InStore & InPeriod) {
      const { span } = time;
      const query = { storeId, ...numbersOf(time) };
      if (!(await getPlan(span, { ...query, type: PERSONAL }))) return null;
      const [own, store] = await Promise.all([
        getCompletion(span, { ...query, type: PERSONAL }),
        getCompletion(span, { ...query, type: STORE }),
      ]);
      return { own: own ?? {}, store: store ?? {} };
    },
    /** In the time that runs, or in a month "YYYY-MM" that was picked. */
    async getStoreBoard({ storeId, month, ...now }: InStore & InPeriod & { month?: string }) {
      const time = month ? monthTexts(month) : numbersOf(now);
      return (await getCompletions(now.span, { storeId, type: STORE, ...time })) ?? [];
    },
    approve: ({ span, id }: { span: Span; id: number }) => approvePlan(span, id),
  },
);

const capital = (key: FigureKey) => (key[0]?.toUpperCase() + key.slice(1)) as Capitalize<FigureKey>;

/** The target and what was done of it. */
export const figureOf = (record: TargetCompletion, key: FigureKey) => ({
  target: record[`plan${capital(key)}`] ?? 0,
  value: record[`finished${capital(key)}`] ?? 0,
});
