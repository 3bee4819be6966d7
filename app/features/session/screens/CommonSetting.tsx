import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { InfoItem, InfoList } from 'app/components/record/InfoList';
import { getAppInfos } from 'host/appInfo';

export default function CommonSetting() {
  return (
    <>
      <PageNavBar>版本信息</PageNavBar>
      <PageContainer>
        <InfoList>
          <InfoItem extraText={getAppInfos().appVersionName || '1.0.0'}>当前版本号</InfoItem>
        </InfoList>
      </PageContainer>
    </>
  );
}
