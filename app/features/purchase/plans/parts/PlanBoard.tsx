/*
 * Draws a year as twelve month tiles with the plans of each. One request brings the whole year as
 * a record keyed by "YYYY-MM", and each tile looks up its own list by building the same key. A
 * press gives the month's number and that list to the caller, so the board itself keeps no choice:
 * `chosen` comes from outside and only alters a tile's colours.
 */
import { RecordBody } from 'app/components/page/RecordBody';
import { useReturn } from 'app/components/page/useReturn';
import { useRecord } from 'app/components/record/useRecord';
import { dispatch } from 'app/state/model';
import { decimal } from 'framework/core/decimal';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import type { Tenant } from '../../tenant';
import type { MonthlyPlan } from '../planTypes';
import { isRejected } from './PlanSections';

/**
 * In calendar order, because a name's place plus one is taken as the month's number.
 */
const months = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];

interface PlanBoardProps {
  tenant: Tenant;
  year: number;
  /** The month that stands out, 1 to 12. */
  chosen?: number;
  /**
   * `plans` is an empty list for a month without plans; its tile can be pressed all the same.
   */
  onPress: (month: number, plans: readonly MonthlyPlan[]) => void;
}

/**
 * The months of a year with their plans, and how much of each plan has been bought. One of which nothing has been bought
 * says how it stands: a group may have a plan that holds and another one that waits.
 */
export function PlanBoard({ tenant: { plans, company }, year, chosen, onPress }: PlanBoardProps) {
  const { dealerId = 0 } = company;
  // A year without any plans comes back as an empty record, not null, so the lookups below need no
  // check of `held` itself.
  const board = useRecord(() => dispatch(plans.getPlanListByYear({ dealerId, year })));
  useReturn(board.reload);
  return (
    <RecordBody of={board}>
      {(held) => (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.months}>
          {months.map((name, place) => {
            const month = place + 1;
            // The key needs two digits for the month: March of 2024 is found under "2024-03",
            // while "2024-3" would find nothing.
            const own = held[`${year}-${String(month).padStart(2, '0')}`] ?? [];
            return (
              <Month
                key={name}
                name={`${name}月`}
                plans={own}
                isChosen={month === chosen}
                onPress={() => onPress(month, own)}
              />
            );
          })}
        </ScrollView>
      )}
    </RecordBody>
  );
}

/**
 * The rate is a fraction: 0.25 shows as "25%".
 */
const share = (rate: number | undefined) => `${decimal(rate).times(100).round()}%`;

interface MonthProps {
  name: string;
  plans: readonly MonthlyPlan[];
  isChosen: boolean;
  onPress: () => void;
}

/**
 * A rate that is missing and a rate of 0 both count as nothing bought: the figure turns grey and
 * the status appears below it, in red if the plan was rejected. Any other rate hides the status,
 * whatever it is. The test is on the rate itself, not on the rounded text.
 */
const Month = ({ name, plans, isChosen, onPress }: MonthProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.month, pressed && styles.pressed]}
  >
    <Text style={[styles.name, isChosen && styles.chosen]}>{name}</Text>
    <View style={styles.plans}>
      {plans.map(({ id, typeName, planReachRate, statusDesc }) => (
        <View key={id}>
          <View style={styles.plan}>
            <Text style={styles.type}>{typeName}</Text>
            <Text style={[styles.rate, !planReachRate && styles.none]}>{share(planReachRate)}</Text>
          </View>
          {!planReachRate && (
            <Text style={[styles.status, isRejected(statusDesc) && styles.rejected]}>{statusDesc}</Text>
          )}
        </View>
      ))}
    </View>
  </Pressable>
);

/**
 * Three tiles of 32% fill a row and leave 4% that `space-between` turns into the gaps, so twelve
 * months make four rows. `overflow` clips the name's background to the rounded corners.
 */
const styles = createStyles({
  months: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 8,
    paddingHorizontal: theme.padding,
    paddingBottom: theme.padding,
  },
  month: {
    width: '32%',
    minHeight: 120,
    borderRadius: theme.radius,
    borderWidth: theme.border_width_md,
    borderColor: theme.border_color_base,
    overflow: 'hidden',
    backgroundColor: theme.white,
  },
  pressed: { opacity: 0.7 },
  name: {
    fontSize: 14,
    lineHeight: 30,
    textAlign: 'center',
    color: theme.color_text_primary,
    backgroundColor: theme.fill_field,
  },
  chosen: { color: theme.color_text_on_primary, backgroundColor: theme.brand_primary },
  plans: { gap: 4, padding: 8 },
  plan: { flexDirection: 'row', gap: 4 },
  type: { flex: 1, fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  rate: { fontSize: 12, lineHeight: 18, color: theme.green },
  none: { color: theme.gray },
  status: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
  rejected: { color: theme.red },
});
