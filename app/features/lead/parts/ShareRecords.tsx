/*
 * Turns each change of a lead's sharing into a timeline entry of four labelled lines, in the order
 * the records come.
 */
import { SectionCard } from 'app/components/record/SectionCard';
import { Timeline } from 'app/components/record/Timeline';
import { momentOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import type { ShareRecord } from '../leadTypes';

/** How it came that a lead is shared with whom. */
export const ShareRecords = ({ records }: { records: readonly ShareRecord[] }) => (
  <SectionCard label="共享记录">
    <Timeline entries={records.map(entryOf)} />
  </SectionCard>
);

/**
 * Records carry no id, so the place that `map` passes serves as the key.
 */
const entryOf = (change: ShareRecord, place: number) => ({
  key: place,
  lines: [
    phrase`修改时间：${momentOf(change.createdAt)}`,
    phrase`创建人：${change.boCreatorName}`,
    phrase`共享人：${change.sharedNames}`,
    phrase`操作人：${change.shareOpertationName}`,
  ],
});
