/*
 * Shows an order's photos in a grid where they can be added and deleted, and passes the whole new
 * list up. A photo already in `photos` goes back as the same object with its own type; one that
 * isn't gets the type 'full'.
 */
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { SectionCard } from 'app/components/record/SectionCard';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import type { OrderPhoto } from '../orderTypes';

/**
 * Feeds both the grid's limit and the tip.
 */
const MOST = 3;

interface OrderPhotosProps {
  label: string;
  photos: OrderPhoto[];
  /**
   * Must store the list it gets, as nothing is kept here.
   */
  onChange: (photos: OrderPhoto[]) => void;
}

/** The order's photos, to add and to delete. */
export const OrderPhotos = ({ label, photos, onChange }: OrderPhotosProps) => (
  <SectionCard label={label} showIcon contentStyle={styles.content}>
    <PhotoGrid
      images={photos}
      max={MOST}
      ossPath="order_"
      onChangeFile={(changed) =>
        onChange(changed.map((photo) => (photos.includes(photo) ? photo : { ...photo, type: 'full' })))
      }
    />
    <Text style={styles.tip}>{`(PS:最多可上传${MOST}张图片)`}</Text>
  </SectionCard>
);

const styles = createStyles({
  // The grid brings a margin of its own.
  content: { paddingLeft: 6, paddingBottom: theme.padding },
  tip: {
    marginLeft: 6,
    fontSize: 12,
    lineHeight: 18,
    color: theme.gray,
  },
});
