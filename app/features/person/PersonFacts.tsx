import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { RecordSection } from 'app/components/record/RecordSection';
import type { PersonProfile } from 'app/features/user/userService';
import { labelOf, type Option } from 'framework/ui-kit/option';
import { createStyles } from 'framework/ui-kit/styles';
import { photoOf } from './person';

const NONE = '暂无填写';

/** The photos of somebody's identity card, as far as there are any. */
export function IdCopies({ person }: { person: PersonProfile }) {
  const photos = [photoOf(person.idCopyFront), photoOf(person.idCopyBack)].filter((photo) => !!photo);
  return photos.length > 0 && <PhotoStrip photos={photos} label="身份证照片" />;
}

interface HomeAndContactProps {
  person: PersonProfile;
  /** The region in words. */
  region: string;
  relations: readonly Option[];
}

/** Where somebody lives, and whom to call in an emergency. */
export const HomeAndContact = ({ person, region, relations }: HomeAndContactProps) => (
  <>
    <RecordSection
      label="家庭住址"
      style={styles.card}
      rows={[
        { label: '所在地区', value: region || NONE },
        { label: '详细地址', value: person.address || NONE },
      ]}
    />
    <RecordSection
      label="紧急联系人"
      style={styles.card}
      rows={[
        { label: '姓名', value: person.emergencyContact },
        { label: '关系', value: labelOf(relations, person.emergencyContactType) ?? '' },
        { label: '手机', value: person.emergencyContactMobile },
      ]}
    />
  </>
);

// The page sets its cards apart.
const styles = createStyles({ card: { marginBottom: 0 } });
