/*
 * Shows the current version as one row on a plain page. The number is a fixed text here and isn't
 * read from anywhere.
 */
import { View } from 'react-native';
import { InfoItem, InfoList } from '../../components/InfoList';
import { PageContainer } from '../../components/page/PageContainer';
import { PageNavBar } from '../../components/page/PageNavBar';

export default function VersionInfo() {
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar>版本信息</PageNavBar>
      <PageContainer>
        <InfoList>
          <InfoItem extraText="6.5.4">当前版本号</InfoItem>
        </InfoList>
      </PageContainer>
    </View>
  );
}
