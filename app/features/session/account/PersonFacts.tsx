import { PhotoStrip } from 'app/components/photos/PhotoStrip';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import type { DictEntry } from 'app/features/config/configCenterService';
import type { PersonProfile } from 'app/features/user/userService';
import { photoOf } from './account';
import { nameOf } from './useAccountCodes';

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
  relations: DictEntry[];
}

/** Where somebody lives, and whom to call in an emergency. */
export const HomeAndContact = ({ person, region, relations }: HomeAndContactProps) => (
  <>
    <InfoList headerTitle="家庭住址">
      <Fact label="所在地区">{region || NONE}</Fact>
      <Fact label="详细地址">{person.address || NONE}</Fact>
    </InfoList>
    <InfoList headerTitle="紧急联系人">
      <Fact label="姓名">{person.emergencyContact}</Fact>
      <Fact label="关系">{nameOf(relations, person.emergencyContactType)}</Fact>
      <Fact label="手机">{person.emergencyContactMobile}</Fact>
    </InfoList>
  </>
);
