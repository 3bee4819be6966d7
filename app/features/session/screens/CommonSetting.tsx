/*
 * Shows the version name that the host app reports, as one row under a title bar. If the host
 * gives an empty name or none, the row reads 1.0.0.
 */
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { getAppInfos } from 'host/appInfo';

export default function CommonSetting() {
  return (
    <>
      <PageNavBar>版本信息</PageNavBar>
      <PageContainer>
        <InfoList>
          <Fact label="当前版本号">{getAppInfos().appVersionName || '1.0.0'}</Fact>
        </InfoList>
      </PageContainer>
    </>
  );
}
