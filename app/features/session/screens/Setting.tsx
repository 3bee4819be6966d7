import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { InfoItem, InfoList } from 'app/components/record/InfoList';
import { AuthView } from 'app/features/home/AuthView';
import { SignOutButton } from 'app/features/user/SignOutButton';
import { router } from 'app/router/router';

export default function Setting() {
  return (
    <>
      <PageNavBar>设置</PageNavBar>
      <PageContainer>
        <InfoList>
          <InfoItem onPress={() => router.push('CommonSetting')}>通用设置</InfoItem>
          <AuthView authKey="store_address">
            <InfoItem onPress={() => router.push('AddressSetting')}>门店地址</InfoItem>
          </AuthView>
        </InfoList>
        <SignOutButton />
      </PageContainer>
    </>
  );
}
