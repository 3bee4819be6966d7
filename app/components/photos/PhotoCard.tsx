import type { UploadedPhoto } from 'framework/core/upload';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import { SectionCard } from '../record/SectionCard';
import { PhotoGrid } from './PhotoGrid';

const MOST = 3;

interface CardPhoto extends UploadedPhoto {
  type?: string;
}

interface PhotoCardProps {
  label: string;
  ossPath: string;
  photos: CardPhoto[];
  /** The type of those that are added here, for backends that want one. */
  type?: string;
  onChange: (photos: CardPhoto[]) => void;
}

/** A form's photos, to add and to delete. */
export const PhotoCard = ({ label, ossPath, photos, type, onChange }: PhotoCardProps) => (
  <SectionCard label={label} contentStyle={styles.content}>
    <PhotoGrid
      images={photos}
      max={MOST}
      ossPath={ossPath}
      onChangeFile={(changed) =>
        onChange(changed.map((photo) => (photos.includes(photo) ? photo : { ...photo, type })))
      }
    />
    <Text style={styles.tip}>{`(PS:最多可上传${MOST}张图片)`}</Text>
  </SectionCard>
);

const styles = createStyles({
  content: { paddingHorizontal: theme.padding, paddingBottom: theme.padding },
  tip: {
    fontSize: 12,
    lineHeight: 18,
    color: theme.gray,
  },
});
