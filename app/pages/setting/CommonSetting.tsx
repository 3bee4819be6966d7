/*
 * Shows the app's version name as reported by the host. An empty or missing name falls back to
 * "1.0.0", so the row is not blank.
 */
import { getAppInfos } from 'host/appInfo';
import { InfoItem, InfoList } from '../../components/InfoList';
import { PageContainer } from '../../components/page/PageContainer';
import { PageNavBar } from '../../components/page/PageNavBar';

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
