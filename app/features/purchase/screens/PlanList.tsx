/*
 * Shows a year's plans on a board and, on a press, those of one month in a drawer. The board
 * reports the month and its plans to `open`, which keeps them in `opened` and then shows the
 * drawer. Choosing a year clears `opened`, and a different year also mounts a new board, as the
 * year is its key.
 */
import { PageNavBar } from 'app/components/page/PageNavBar';
import { useToday } from 'app/components/page/useToday';
import { ModelPopupDatePicker } from 'app/components/pickers/ModelPopupDatePicker';
import { clockAt } from 'framework/core/day';
import { Drawer } from 'framework/ui-kit/Drawer';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { PlanBoard } from '../plans/parts/PlanBoard';
import { PlanMonth } from '../plans/parts/PlanMonth';
import type { MonthlyPlan } from '../plans/planTypes';
import type { Tenant } from '../tenant';

/**
 * The first year the picker offers; the last is the one after the current year.
 */
const FIRST_YEAR = '2019';

/**
 * What the drawer shows. It outlives the closing of the drawer, so its month stays the chosen one
 * on the board.
 */
interface OpenMonth {
  /** 1 to 12 */
  month: number;
  /**
   * The plans as the board held them at the press; not empty, since `open` turns such a month
   * away.
   */
  plans: readonly MonthlyPlan[];
  /** Each opening asks for them anew. */
  opening: number;
}

/** The year's plans by month, and those of one month in a drawer. */
export default function PlanList({ tenant }: { tenant: Tenant }) {
  const now = clockAt(useToday());
  // The state stays undefined until a year is chosen; until then the year is taken from `now` on
  // each render.
  const [year = now.year(), setYear] = useState<number>();
  const [isChoosing, setIsChoosing] = useState(false);
  const [opened, setOpened] = useState<OpenMonth>();
  // Kept apart from `opened`, so that closing the drawer doesn't take away its content.
  const [isOpen, setIsOpen] = useState(false);
  // `month()` counts from 0 and the board from 1: March gives 2 and becomes 3. In a year other
  // than the current one no month is current.
  const currentMonth = year === now.year() ? now.month() + 1 : undefined;

  const open = (month: number, plans: readonly MonthlyPlan[]) => {
    if (!plans.length) return Toast.info('该月份没有月度计划');
    // Opening March twice keeps the key of PlanMonth, so it isn't mounted anew; `opening` going
    // from 1 to 2 is what tells it of the second time.
    setOpened((last) => ({ month, plans, opening: (last?.opening ?? 0) + 1 }));
    setIsOpen(true);
  };

  return (
    <View style={styles.page}>
      <PageNavBar>计划看板</PageNavBar>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${year}年`}
        onPress={() => setIsChoosing(true)}
        style={({ pressed }) => [styles.year, pressed && styles.pressed]}
      >
        <Text style={styles.arrow}>{'<'}</Text>
        <Text style={styles.yearText}>{`${year}年`}</Text>
        <Text style={styles.arrow}>{'>'}</Text>
      </Pressable>
      <PlanBoard
        key={year}
        tenant={tenant}
        year={year}
        chosen={opened?.month ?? currentMonth}
        onPress={open}
      />
      <ModelPopupDatePicker
        visible={isChoosing}
        dateMode="year"
        defaultValue={String(year)}
        minDate={FIRST_YEAR}
        maxDate={String(now.year() + 1)}
        onClose={() => setIsChoosing(false)}
        onOk={(date) => {
          setIsChoosing(false);
          setYear(Number(date));
          // The opened month belongs to the former year. Left in place, it would stay chosen on
          // the new board and go before the current month.
          setOpened(undefined);
        }}
      />
      <Drawer visible={isOpen} onClose={() => setIsOpen(false)} label="月度计划">
        {opened && (
          <PlanMonth
            key={`${year} ${opened.month}`}
            tenant={tenant}
            plans={opened.plans}
            opening={opened.opening}
            onSent={() => setIsOpen(false)}
          />
        )}
      </Drawer>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  year: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: theme.touch,
    paddingHorizontal: 24,
  },
  pressed: { opacity: 0.6 },
  arrow: { fontSize: 16, lineHeight: 22, color: theme.gray },
  yearText: { fontSize: 16, lineHeight: 22, color: theme.brown },
});
