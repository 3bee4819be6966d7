/*
 * Shows the store's name and address as two read-only lines, with a header icon that leads to the
 * edit screen. Both lines come from the store detail model, so they are redrawn when its
 * `storeBasicDto` changes.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { Divider } from '../../components/Divider';
import { HeaderIcon } from '../../components/page/HeaderIcon';
import { PageContainer } from '../../components/page/PageContainer';
import { PageNavBar } from '../../components/page/PageNavBar';
import { useModel } from '../../models/model';
import { storeAddress, storeDetail } from '../../models/storeDetail';
import { router } from '../../router/router';
import type { AddressParams } from './routes';
import { StoreLine } from './StoreLine';

export default function AddressSetting({ params }: { params: AddressParams }) {
  const store = useModel(storeDetail, ({ detail }) => detail.storeBasicDto);
  // `replace` puts the edit screen in this one's place, so going back from editing does not return
  // here. The parameters pass on unchanged, which keeps the opener's `from`, `key` and
  // `reloadBack` available there.
  return (
    <>
      <PageNavBar
        rightContent={
          <HeaderIcon
            icon="antkeluoic_bianji"
            label="编辑"
            onPress={() => router.replace('AddressEdit', params)}
          />
        }
      >
        门店地址
      </PageNavBar>
      <PageContainer>
        <View style={styles.card}>
          <StoreLine icon="antkeluoic_dianpu">{store.name}</StoreLine>
          <Divider />
          <StoreLine icon="antkeluoic_dizhi">{storeAddress(store)}</StoreLine>
        </View>
      </PageContainer>
    </>
  );
}

const styles = createStyles({ card: { borderRadius: theme.radius, backgroundColor: theme.white } });
