/*
 * Draws the parts of a report that can be read without editing: its goods, its photos and its
 * remark. Photos are grouped by the type each one carries, not by their place, so a section
 * without a matching photo still appears, with an empty strip. The images must be an array, which
 * the service ensures by filling in an empty one.
 */
import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { RecordSection } from 'app/components/record/RecordSection';
import { RemarkSection } from 'app/components/record/RemarkSection';
import { ItemRow } from 'app/features/goods/parts/ItemRow';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { goodsOf, photoSections } from '../sampleForm';
import type { SampleRecord } from '../sampleService';

interface GoodsSectionProps {
  sample: SampleRecord;
  label: string;
  /**
   * When left out, the rest spread passes no such prop to the goods row at all.
   */
  modelLabel?: string;
}

/** The goods that a report is about. */
export const GoodsSection = ({ sample, label, ...look }: GoodsSectionProps) => (
  <RecordSection label={label}>
    <ItemRow item={goodsOf(sample)} showCode largeSize {...look} style={styles.goods} />
  </RecordSection>
);

/** A report's photos and its remark. */
export const SampleSections = ({ sample: { images, remark } }: { sample: SampleRecord }) => (
  <>
    {photoSections.map(({ title, type }) => (
      <RecordSection key={type} label={title}>
        <PhotoStrip photos={images.filter((photo) => photo.type === type)} label={title} />
      </RecordSection>
    ))}
    <RemarkSection remark={remark} />
  </>
);

const styles = createStyles({
  goods: { paddingHorizontal: theme.padding, borderRadius: theme.radius },
});
