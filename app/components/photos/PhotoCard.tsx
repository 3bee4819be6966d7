import type { UploadedPhoto } from 'framework/core/upload';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { CheckedCard } from '../form/CheckedCard';
import { missingPhoto } from '../form/showFormError';
import { PhotoGrid } from './PhotoGrid';

interface CardPhoto extends UploadedPhoto {
  type?: string;
}

interface PhotoCardProps extends ComponentProps<typeof PhotoGrid<CardPhoto>> {
  label: string;
  /** What the user reads while there are fewer than `least`; without it the photos may be left out. */
  missing?: string;
  least?: number;
  /** The type of those that are added here, for backends that want one. */
  type?: string;
  /** Stands below the photos, where `tips` doesn't. */
  note?: string;
}

/** A form's photos, to add and to delete, under a title of their own. */
export const PhotoCard = ({
  label,
  missing,
  least = 1,
  max = 3,
  note = `(PS:最多可上传${max}张图片)`,
  type,
  onChangeFile,
  ...grid
}: PhotoCardProps) => (
  <CheckedCard
    label={label}
    missing={missing && (grid.images?.length ?? 0) < least && missingPhoto(missing)}
    contentStyle={styles.content}
  >
    <PhotoGrid<CardPhoto>
      {...grid}
      max={max}
      onChangeFile={(photos) =>
        onChangeFile(type ? photos.map((photo) => ('type' in photo ? photo : { ...photo, type })) : photos)
      }
    />
    {!grid.tips && <Text style={styles.note}>{note}</Text>}
  </CheckedCard>
);

const styles = createStyles({
  content: { paddingHorizontal: theme.padding },
  note: { marginBottom: theme.padding, fontSize: 12, lineHeight: 18, color: theme.gray },
});
