/*
 * Lists the general settings and the store address, with the sign-out button below. Each row
 * pushes its own page.
 */
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { AuthView } from 'app/features/home/AuthView';
import { SignOutButton } from 'app/features/user/SignOutButton';
import { router } from 'app/router/router';

export default function Setting() {
  // The address row stands inside AuthView, which gets the key store_address, so access to it is
  // decided there and not on this page.
  return (
    <>
      <PageNavBar>设置</PageNavBar>
      <PageContainer>
        <InfoList>
          <Fact label="通用设置" onPress={() => router.push('CommonSetting')} />
          <AuthView authKey="store_address">
            <Fact label="门店地址" onPress={() => router.push('AddressSetting')} />
          </AuthView>
        </InfoList>
        <SignOutButton />
      </PageContainer>
    </>
  );
}
