import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { SectionCard } from 'app/components/record/SectionCard';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';

/** A form's photos under a title of their own. */
export const PhotoSection = ({ label, ...grid }: ComponentProps<typeof PhotoGrid> & { label: string }) => (
  <SectionCard label={label} contentStyle={styles.content}>
    <PhotoGrid {...grid} />
  </SectionCard>
);

const styles = createStyles({
  content: { paddingHorizontal: theme.padding },
});
