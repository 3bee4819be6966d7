/*
 * Renders the month and product group rows of the plan form, as read-only text when fixed and as
 * validated inputs otherwise. State stays with the owner, which gets changes through `onMonth` and
 * `onTeams`. The messages for empty or outdated values are worked out here on each render.
 */
import { Divider } from 'app/components/Divider';
import { ChecksRow } from 'app/components/form/ChecksRow';
import { DateRow } from 'app/components/form/DateRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { clockAt } from 'framework/core/day';
import { hasId } from 'framework/core/ids';
import type { ProductTeam } from '../planTypes';

interface PlanScopeProps {
  isFixed?: boolean;
  months: readonly string[];
  month: string;
  onMonth: (month: string) => void;
  groups: readonly ProductTeam[];
  /** Why there are none. */
  noGroups: string | false;
  teamIds: readonly number[];
  /**
   * Gets the complete new selection, not the one id that changed.
   */
  onTeams: (ids: number[]) => void;
}

/** The rows for the month and the product groups that a plan is for. */
export function PlanScope({
  isFixed,
  months,
  month,
  onMonth,
  groups,
  noGroups,
  teamIds,
  onTeams,
}: PlanScopeProps) {
  const chosen = groups.filter(({ id }) => hasId(teamIds, id));
  if (isFixed)
    return (
      <>
        <FloatingLabelInput holderText="* 计划月份" value={month} editable={false} />
        <Divider />
        <FloatingLabelInput
          holderText="* 产品组"
          value={chosen.map(({ name }) => name).join('、')}
          editable={false}
        />
      </>
    );
  // Months compare correctly as strings because "YYYY-MM" is zero-padded: in May 2024, "2024-04"
  // sorts before "2024-05" and counts as ended. An empty month is reported as missing and not as
  // ended. For the groups, `noGroups` takes precedence over the request to choose some.
  return (
    <>
      <DateRow
        label="计划月份"
        missing={!month && '请选择计划月份'}
        problem={!!month && month < clockAt().format('YYYY-MM') && '该月份已结束，请重新选择计划月份'}
        hint="请选择计划月份"
        title="选择计划月份"
        dateMode="month"
        format="YYYY-MM"
        day={month}
        minDate={months[0]}
        maxDate={months.at(-1)}
        onChange={(day) => onMonth(day.slice(0, 7))}
      />
      <Divider />
      <ChecksRow
        label="产品组"
        missing={noGroups || (!teamIds.length && '请选择相应到产品组')}
        options={groups}
        none={noGroups}
        checked={teamIds}
        onChange={onTeams}
      />
    </>
  );
}
