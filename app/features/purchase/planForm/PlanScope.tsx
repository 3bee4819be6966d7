/*
 * Renders the month and product group rows of a plan, either as plain read-only text or as a date
 * picker with a set of checkboxes. It holds no state: the chosen month and ids come in as props,
 * and a change goes out through `onMonth` or `onToggle` for the owner to pass back in.
 */
import { Divider } from 'app/components/Divider';
import { DateRow } from 'app/components/form/DateRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { CheckedButton } from 'framework/ui-kit/CheckedButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import type { ProductTeam } from '../planTypes';

interface PlanScopeProps {
  isFixed?: boolean;
  /**
   * Expected in ascending order, because the first and last entries become the picker's bounds. An
   * empty array leaves both bounds undefined.
   */
  months: readonly string[];
  month: string;
  /**
   * Gets the first seven characters of what the picker reports, so "2024-05-01" would arrive as
   * "2024-05".
   */
  onMonth: (month: string) => void;
  groups: readonly ProductTeam[];
  teamIds: readonly number[];
  /**
   * Gets the pressed id alone; whether that adds or removes it is for the owner to work out from
   * `teamIds`.
   */
  onToggle: (id: number) => void;
}

/** The rows for the month and the product groups that a plan is for. */
export function PlanScope({ isFixed, months, month, onMonth, groups, teamIds, onToggle }: PlanScopeProps) {
  // The names follow the order of `groups`, not the order of choosing: with groups 1, 2, 3 and ids
  // [3, 1], the text names 1 and then 3. An id that isn't among the groups shows nothing.
  const chosen = groups.filter(({ id }) => teamIds.includes(id));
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
  return (
    <>
      <DateRow
        label="* 计划月份"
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
      <FloatingLabelInput
        holderText="* 产品组"
        customContent={
          <View style={styles.groups}>
            {groups.map(({ id, name }) => (
              <Pressable
                key={id}
                accessibilityRole="checkbox"
                aria-checked={teamIds.includes(id)}
                onPress={() => onToggle(id)}
                style={styles.group}
              >
                <CheckedButton checked={teamIds.includes(id)} />
                <Text style={styles.name}>{name}</Text>
              </Pressable>
            ))}
          </View>
        }
      />
    </>
  );
}

const styles = createStyles({
  // The finger's areas reach into the row's own margins.
  groups: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, marginVertical: -12 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8, minWidth: theme.touch, height: theme.touch },
  name: { fontSize: 16, color: theme.color_text_base },
});
