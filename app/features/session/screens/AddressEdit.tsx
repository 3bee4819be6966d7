import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { useSave } from 'app/components/form/useSave';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RegionRow } from 'app/features/config/parts/RegionRow';
import { storeDetail } from 'app/features/home/storeDetail';
import type { StoreAddress, StoreBasic } from 'app/features/home/storeService';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import { Form, useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { StoreLine } from '../address/StoreLine';
import type { AddressParams } from '../routes';

/** The region with what belongs to it: a newly chosen one has no position, and the store's old one would be wrong. */
const placeOf = (store: Partial<StoreBasic>): Partial<StoreAddress> => ({
  addressInfo: store.addressInfo ?? '',
  province: store.province,
  city: store.city,
  region: store.region,
  provinceId: store.provinceId,
  cityId: store.cityId,
  regionId: store.regionId,
  latitude: store.latitude,
  longitude: store.longitude,
});

export default function AddressEdit({ params }: { params: AddressParams }) {
  const store = useModel(storeDetail, ({ detail }) => detail.storeBasicDto);
  const form = useForm<{ addressDetail: string }>();
  const [place, setPlace] = useState(() => placeOf(store));
  const home = useModel(user, ({ detailInfo }) => detailInfo);

  const { save, isSaving } = useSave(() => {
    if (params.from && store.id)
      router.replace('HomeNavigatorStore', { storeId: store.id, reloadBack: true });
    else router.pop();
  });
  const submit = async () => {
    const addressDetail = form.getFieldValue('addressDetail');
    if (!place.province) return Toast.message('请选择地址');
    if (!addressDetail) return Toast.message('请填写详细地址');
    if (!store.id) return;
    const change = { id: store.id, data: { adCode: store.adCode, addressDetail, ...place } };
    await save(() => dispatch(storeDetail.updateStoreAddress(change)), '门店地址保存成功');
  };

  return (
    <>
      <PageNavBar>门店地址</PageNavBar>
      <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <View style={styles.card}>
          <StoreLine icon="antkeluoic_dianpu">{store.name}</StoreLine>
          <Divider />
          <Form form={form}>
            <RegionRow
              label="* 所在地区"
              value={place}
              near={home}
              onChange={(region) =>
                setPlace({ ...region, addressInfo: [region.province, region.city, region.region].join(' ') })
              }
            />
            <Divider />
            <FloatingLabelInput
              holderText="详细地址"
              maxLength={100}
              fieldProps={{
                name: 'addressDetail',
                initialValue: store.addressDetail,
                rules: [{ required: true, message: '请填写详细地址' }],
              }}
            />
          </Form>
        </View>
        <Button loading={isSaving} onPress={submit} style={styles.save}>
          保存
        </Button>
      </ScrollView>
    </>
  );
}

const styles = createStyles({
  body: { paddingTop: 4, paddingHorizontal: theme.padding },
  card: { borderRadius: theme.radius, backgroundColor: theme.white },
  save: { marginTop: 24, marginBottom: 12 },
});
