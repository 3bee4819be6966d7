/*
 * Shows one approval's log under a card, with tabs to switch when there are several. The chosen
 * tab is local state, and both the log and the `lastExtra` slot are taken from that approval.
 */
import { ScrollTabs } from 'app/components/lists/ScrollTabs';
import { SectionCard } from 'app/components/record/SectionCard';
import { type ReactNode, useState } from 'react';
import { ApprovalLog } from '../../ApprovalLog';
import type { ApprovalLogEntry, ApprovalProcess } from '../../approvalService';

interface OrderApprovalsProps {
  approvals: readonly (ApprovalProcess & { log: readonly ApprovalLogEntry[] })[];
  /** Stands beside the last step of an approval. */
  lastExtra?: (log: readonly ApprovalLogEntry[]) => ReactNode;
}

/** The approvals of an order, one at a time. */
export function OrderApprovals({ approvals, lastExtra }: OrderApprovalsProps) {
  const [chosen, setChosen] = useState(0);
  // Falls back to the first approval if the list has become shorter than the chosen place; only an
  // empty list leaves nothing to show.
  const shown = approvals[chosen] ?? approvals[0];
  if (!shown) return null;
  return (
    <SectionCard label="审批记录">
      {approvals.length > 1 && (
        <ScrollTabs tabs={approvals.map(({ remarks }) => ({ title: remarks }))} onChange={setChosen} />
      )}
      <ApprovalLog log={shown.log} lastExtra={lastExtra?.(shown.log)} />
    </SectionCard>
  );
}
