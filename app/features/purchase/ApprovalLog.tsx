/*
 * Renders an approval's log as a timeline, with one entry for each step in the order given. The
 * status of a step picks its dot's colours and decides whether the reason and, for an order, the
 * time of the decision are told. Plans and orders differ in where the time stands and in how the
 * reason's label is spaced.
 */
import { Timeline } from 'app/components/record/Timeline';
import { momentOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ApprovalLogEntry } from './approvalService';

interface ApprovalLogProps {
  log: readonly ApprovalLogEntry[];
  isPlan?: boolean;
  /** Stands beside the last step, a button for example. */
  lastExtra?: ReactNode;
}

/** The steps of an approval: who decided what and why. Place it in a card. */
export const ApprovalLog = ({ log, isPlan, lastExtra }: ApprovalLogProps) => (
  <Timeline
    entries={log.map(({ workItemName, createdName, approveStatus, updatedAt, comment }, place) => {
      // Only a missing status means waiting. A 0 is a decision and gets the rejected dot, as does
      // anything else but 1.
      const isWaiting = approveStatus === null || approveStatus === undefined;
      const time = momentOf(updatedAt) ?? '';
      // The `!!` matters: a missing comment or time has to leave exactly `false` for the filter to
      // drop it, while an empty string would stay as a blank line.
      const decision = [
        !!comment && `${isPlan ? '原    因' : '原因'}：${comment}`,
        !isPlan && !!time && `审批时间：${time}`,
      ].filter((line) => line !== false);
      // A plan's time shows even while the step waits; an order's is one of the decision's lines
      // and is left out with them.
      return {
        key: place,
        title: workItemName,
        time: isPlan ? time : undefined,
        lines: [phrase`审批人：${createdName}`, ...(isWaiting ? [] : decision)],
        dotStyle: [
          styles.dot,
          isWaiting ? styles.waiting : approveStatus === 1 ? styles.passed : styles.rejected,
        ],
        right: place === log.length - 1 && lastExtra,
      };
    })}
  />
);

const styles = StyleSheet.create({
  dot: { width: 14, height: 14, borderWidth: 2 },
  waiting: { borderColor: theme.color_primary, backgroundColor: '#E2D2B0' },
  passed: { borderColor: '#a8ca2d', backgroundColor: '#DFEC51' },
  rejected: { borderColor: '#df3735', backgroundColor: '#e56928' },
});
