/*
 * Shows the name and address of the opened store and leads to the editor, from the header icon or,
 * while the address is missing, from a button below the card. The outer component only checks the
 * permission; the inner one loads and draws. The params are passed on unchanged, so the editor
 * knows as well whether the user was about to enter the store.
 */
import { Divider } from 'app/components/Divider';
import { DetailPage } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { useRecord } from 'app/components/record/useRecord';
import { currentStore, storeAddress } from 'app/features/home/currentStore';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { StoreLine } from '../address/StoreLine';
import type { AddressParams } from '../routes';

const TITLE = '门店地址';

/** Where the store that was entered is. Its owner is led here first while nobody has said so. */
export default function AddressSetting({ params }: { params: AddressParams }) {
  const { may } = useOpenedStore();
  // The check stands outside Address because hooks can't be skipped within a component. This way
  // the address is requested only for a user who may set it; others get the frame with the
  // refusal, and nothing is loaded.
  return may('store_address') ? (
    <Address params={params} />
  ) : (
    <EditorFrame title={TITLE} refusal="只有店主可以设置门店地址" />
  );
}

function Address({ params }: { params: AddressParams }) {
  const { storeId } = useOpenedStore();
  const record = useRecord(() => dispatch(currentStore.getStoreAddress(storeId)));
  // Replaces this screen instead of pushing over it, so leaving the editor doesn't lead back to
  // the address loaded here. Passing params keeps from, which AddressEdit turns into opensStore.
  const edit = () => router.replace('AddressEdit', params);
  return (
    <DetailPage
      title={TITLE}
      record={record}
      headerRight={() => <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={edit} />}
    >
      {(store) => (
        <>
          <View style={styles.card}>
            <StoreLine icon="antkeluoic_dianpu">{store.name}</StoreLine>
            <Divider />
            <StoreLine icon="antkeluoic_dizhi">{storeAddress(store)}</StoreLine>
          </View>
          {!store.addressInfo && (
            <View style={styles.missing}>
              <Text style={styles.text}>
                {params.from ? '请先填写门店地址，保存后即可进入门店' : '门店还没有地址，请填写'}
              </Text>
              <Button onPress={edit}>填写地址</Button>
            </View>
          )}
        </>
      )}
    </DetailPage>
  );
}

const styles = createStyles({
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  missing: { gap: 16, marginTop: 32 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.color_text_secondary },
});
