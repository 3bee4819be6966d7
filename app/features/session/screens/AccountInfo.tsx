import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { storeDetail } from 'app/features/home/storeDetail';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { useModel } from 'app/state/model';
import { Image } from 'framework/ui-kit/Image';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { ScrollView, View } from 'react-native';
import { photoOf, regionText } from '../account/account';
import { nameOf, useAccountCodes } from '../account/useAccountCodes';

const NONE = '暂无填写';

export default function AccountInfo() {
  const info = useModel(user, ({ detailInfo }) => detailInfo);
  const isOwner = useModel(storeDetail, ({ role }) => role === 'shopower');
  const { genders, relations } = useAccountCodes();
  const photos = [photoOf(info.idCopyFront), photoOf(info.idCopyBack)].filter((photo) => !!photo);

  return (
    <>
      <PageNavBar
        rightContent={
          isOwner && (
            <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={() => router.push('AccountEdit')} />
          )
        }
      >
        账户信息
      </PageNavBar>
      <ScrollView contentContainerStyle={styles.body}>
        <InfoList>
          <Fact label="姓名">{info.name}</Fact>
          <Fact label="性别">{nameOf(genders, info.gender)}</Fact>
          <Fact label="身份证号">{info.idNumber}</Fact>
          {photos.length > 0 && (
            <View style={styles.photos}>
              {photos.map(({ url }) => (
                <Image
                  key={url}
                  source={{ uri: url }}
                  width={80}
                  height={80}
                  resizeMode="cover"
                  style={styles.photo}
                />
              ))}
            </View>
          )}
        </InfoList>
        <InfoList headerTitle="家庭住址">
          <Fact label="所在地区">{regionText(info.province, info.city, info.region) || NONE}</Fact>
          <Fact label="详细地址">{info.address || NONE}</Fact>
        </InfoList>
        <InfoList headerTitle="紧急联系人">
          <Fact label="姓名">{info.emergencyContact}</Fact>
          <Fact label="关系">{nameOf(relations, info.emergencyContactType)}</Fact>
          <Fact label="手机">{info.emergencyContactMobile}</Fact>
        </InfoList>
      </ScrollView>
    </>
  );
}

const styles = createStyles({
  body: { gap: 12, paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: 60 },
  photos: { flexDirection: 'row', gap: 12, padding: theme.padding },
  photo: { borderRadius: theme.radius },
});
