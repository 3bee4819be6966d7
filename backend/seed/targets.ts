import type { Span, TargetPlan } from 'app/features/target/targetService';
import dayjs, { type Dayjs } from 'dayjs';
import { now } from '../clock';
import { people, stores } from './people';

export interface StoredPlan extends TargetPlan {
  span: Span;
  /** The first day of its week or month, "YYYY-MM-DD". */
  start: string;
}

/** The first day of the week or month; weeks begin on Monday. */
export const startOf = (span: Span, day: Dayjs) =>
  (span === 'month' ? day.startOf('month') : day.subtract((day.day() + 6) % 7, 'day')).format('YYYY-MM-DD');

const { owner, newcomer, both, clerk, single } = people;
const { east, south } = stores;

interface Planner {
  store: { id: number };
  /** Who set the plan. */
  by: { userId: number; realName: string };
  isStore?: boolean;
  /** How much they want, against a single clerk. */
  share: number;
}

const planners: Planner[] = [
  { store: east, by: owner, isStore: true, share: 4 },
  { store: east, by: owner, share: 1.2 },
  { store: east, by: both, share: 0.6 },
  { store: east, by: newcomer, share: 0.8 },
  { store: south, by: single, isStore: true, share: 1 },
  { store: south, by: single, share: 1 },
];

/** Had plans before, and none yet for the time that runs. */
const late: Planner = { store: east, by: clerk, share: 1 };

/** What a clerk sets out to do in a month. */
const month = { validIntentCusQty: 15, followIntentCusQty: 12, intent2OldCusQty: 8, channelCusQty: 4 };

export function seedTargets(): StoredPlan[] {
  const plans: StoredPlan[] = [];
  const add = (span: Span, ago: number, { store, by, isStore, share }: Planner) => {
    const start = startOf(span, dayjs(now()).subtract(ago, span));
    const part = share * (span === 'week' ? 0.25 : 1);
    const goal = (figure: number) => Math.max(1, Math.round(figure * part));
    const isNew = !ago && (by === newcomer || by === both);
    plans.push({
      id: 61_001 + plans.length,
      storeId: store.id,
      ...(!isStore && { userId: by.userId }),
      type: isStore ? 1 : 0,
      year: Number(start.slice(0, 4)),
      ...(span === 'month' && { month: Number(start.slice(5, 7)) }),
      auditStatus: isStore || isNew ? 0 : 1,
      createdBy: by.realName,
      planDetailDto: {
        validIntentCusQty: goal(month.validIntentCusQty),
        followIntentCusQty: goal(month.followIntentCusQty),
        intent2OldCusQty: goal(month.intent2OldCusQty),
        channelCusQty: goal(month.channelCusQty),
        amount: goal(12),
      },
      span,
      start,
    });
  };
  for (const span of ['month', 'week'] as const)
    for (const ago of [3, 2, 1, 0])
      for (const planner of ago ? [...planners, late] : planners) add(span, ago, planner);
  return plans.reverse();
}
