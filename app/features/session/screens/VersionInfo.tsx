/*
 * Draws a static page with a title bar and one labelled row. It keeps no state, takes no params
 * and loads nothing.
 */
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { View } from 'react-native';

export default function VersionInfo() {
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar>版本信息</PageNavBar>
      <PageContainer>
        <InfoList>
          <Fact label="当前版本号">6.5.4</Fact>
        </InfoList>
      </PageContainer>
    </View>
  );
}
