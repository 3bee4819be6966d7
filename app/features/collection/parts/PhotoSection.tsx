import { CheckedCard } from 'app/components/form/CheckedCard';
import { missingPhoto } from 'app/components/form/showFormError';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';

interface PhotoSectionProps extends ComponentProps<typeof PhotoGrid> {
  label: string;
  /** So many there must be, or else the user reads `missing`. */
  least?: number;
  missing: string;
}

/** A form's photos under a title of their own. */
export const PhotoSection = ({ label, least = 1, missing, ...grid }: PhotoSectionProps) => (
  <CheckedCard
    label={label}
    problem={(grid.images?.length ?? 0) < least && missingPhoto(missing)}
    contentStyle={styles.content}
  >
    <PhotoGrid {...grid} />
  </CheckedCard>
);

const styles = createStyles({
  content: { paddingHorizontal: theme.padding },
});
