/*
 * Lists the settings entries above the sign-out button. Each row pushes its own screen, so a back
 * returns here.
 */
import { AuthView } from '../../components/AuthView';
import { InfoItem, InfoList } from '../../components/InfoList';
import { PageContainer } from '../../components/page/PageContainer';
import { PageNavBar } from '../../components/page/PageNavBar';
import { SignOutButton } from '../../components/SignOutButton';
import { router } from '../../router/router';

export default function Setting() {
  // The address row sits inside `AuthView` and depends on the `store_address` right; the general
  // row and signing out do not.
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
