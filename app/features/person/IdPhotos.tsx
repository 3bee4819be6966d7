/*
 * Shows a photo slot for both sides of an identity card and reports a problem as long as one of
 * them is missing. The parent owns the photos as JSON texts: they are unpacked for the slots, and
 * a new photo is packed again before it goes to `onChange`.
 */
import { CheckedPart } from 'app/components/form/CheckedPart';
import { missingPhoto } from 'app/components/form/showFormError';
import { PhotoSlot } from 'app/components/photos/PhotoSlot';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { photoOf } from './person';

interface IdCopies {
  /** JSON texts of the stored photos. */
  idCopyFront?: string | null;
  idCopyBack?: string | null;
}

/**
 * The keys read from `copies` and also name the changed field. A side added here becomes required
 * as well.
 */
const sides = [
  { key: 'idCopyFront', label: '身份证正面' },
  { key: 'idCopyBack', label: '身份证背面' },
] as const;

interface IdPhotosProps {
  copies: IdCopies;
  /**
   * Gets only the side that changed, so the parent has to merge it into its copies. A removed
   * photo comes as null, which brings the problem back.
   */
  onChange: (change: IdCopies) => void;
}

/** Both sides of the identity card. */
export const IdPhotos = ({ copies, onChange }: IdPhotosProps) => (
  <CheckedPart problem={!sides.every(({ key }) => copies[key]) && missingPhoto('请上传身份证照片')}>
    <View style={styles.block}>
      <View style={styles.photos}>
        {sides.map(({ key, label }) => (
          <PhotoSlot
            key={key}
            ossPath="user_"
            label={label}
            icon="antidCard"
            photo={photoOf(copies[key])}
            onChange={(photo) => onChange({ [key]: photo ? JSON.stringify(photo) : null })}
          />
        ))}
      </View>
      <Text style={styles.note}>* 上传身份证信息不得超过50K(必填)</Text>
    </View>
  </CheckedPart>
);

const styles = createStyles({
  block: { gap: 8, padding: theme.padding },
  photos: { flexDirection: 'row', gap: 12 },
  note: { fontSize: 12, lineHeight: 16, color: theme.gray },
});
