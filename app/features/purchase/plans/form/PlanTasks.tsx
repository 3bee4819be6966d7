/*
 * Shows three figures for each product group: the planned amount, the month's task and the gap
 * between them. The figures arrive ready in units of 10,000 yuan, and `Figure` rounds them to two
 * decimals for display.
 */
import { SectionCard } from 'app/components/record/SectionCard';
import type Big from 'big.js';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import type { GroupPlan } from './planDraft';

/** What each product group's lines come to beside the group's task for the month. */
export const PlanTasks = ({ groups }: { groups: readonly GroupPlan[] }) => (
  <SectionCard label="任务信息">
    {groups.map(({ id, name, amount, task }) => {
      // Stays undefined while the task is unknown, which leaves the third figure blank. An amount
      // of 1.2 against a task of 1.5 gives -0.3, shown as 差额 0.30; 2 against 1.5 shows 超额 0.50.
      // Meeting the task exactly counts as 差额 0.00.
      const over = task && amount.minus(task);
      return (
        <View key={id} style={styles.group}>
          <Text style={styles.title}>{phrase`${name}合同任务(单位:万元)`}</Text>
          <View style={styles.figures}>
            <Figure label="计划采购总额" amount={amount} />
            <Figure label="当月任务额" amount={task} />
            <Figure label={over?.gt(0) ? '超额' : '差额'} amount={over?.abs()} />
          </View>
        </View>
      );
    })}
  </SectionCard>
);

/**
 * A `Big` is an object and therefore truthy even at zero, so 0 prints as "0.00" and "--" is left
 * for a missing amount.
 */
const Figure = ({ label, amount }: { label: string; amount?: Big }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.amount}>{amount ? amount.toFixed(2) : '--'}</Text>
  </View>
);

const styles = createStyles({
  group: {
    gap: 8,
    padding: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  title: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, gap: 2 },
  label: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  amount: { fontSize: 14, lineHeight: 20, color: theme.red },
});
