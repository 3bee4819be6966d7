import { Divider } from 'app/components/Divider';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageContainer } from 'app/components/page/PageContainer';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { currentStore, storeAddress } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { StoreLine } from '../address/StoreLine';
import type { AddressParams } from '../routes';

export default function AddressSetting({ params }: { params: AddressParams }) {
  const store = useModel(currentStore, ({ detail }) => detail.storeBasicDto);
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
