/*
 * Edits a store's region and detailed address and saves them together. The region with its ids and
 * position is held in place, while the detailed address belongs to the form. Submitting checks the
 * form, joins both and hands them to the sender; after the save the user either enters the store
 * or goes back.
 */
import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { sendChange } from 'app/components/form/sendChange';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormContent } from 'app/components/page/FormPage';
import { RegionRow } from 'app/features/config/parts/RegionRow';
import { currentStore } from 'app/features/home/currentStore';
import type { StoreAddress, StoreBasic } from 'app/features/home/storeService';
import { user } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { StoreLine } from './StoreLine';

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

interface AddressFormProps {
  store: Partial<StoreBasic>;
  /** The save leads into the store. */
  opensStore: boolean;
}

/** Says where a store is. */
export function AddressForm({ store, opensStore }: AddressFormProps) {
  const form = useForm<{ addressDetail: string }>();
  // A choice in the region row replaces this object as a whole, so ids and coordinates of the
  // former region don't linger. addressInfo is rebuilt from the three names with spaces between
  // them: A, B and C give 'A B C'.
  const [place, setPlace] = useState(() => placeOf(store));
  // Handed to the region row as the place to start near; it is the user's own profile and isn't
  // saved with the store.
  const home = useModel(user, ({ detailInfo }) => detailInfo);

  // Created on the first render only, so the sender keeps the store as it was opened even if the
  // prop changes later.
  const [send] = useState(() =>
    sendChange({
      send: (data: Partial<StoreAddress>) =>
        dispatch(currentStore.updateStoreAddress({ id: store.id ?? '', data })),
      opened: store,
      load: () => dispatch(currentStore.getStoreAddress(store.id)),
    }),
  );
  const { save, isSaving } = useSave(() => {
    // Replacing takes this form out of the history, so going back from the store doesn't return to
    // it.
    if (opensStore && store.id) router.replace('HomeNavigatorStore', { storeId: store.id, reloadBack: true });
    else router.pop();
  });
  const submit = () =>
    form.validateFields((errors, { addressDetail }) => {
      // The form's errors end the submit before anything is sent.
      if (errors) return showFormError(errors);
      // There is no store to save to without an id, so nothing is sent. This also means that the
      // empty id in the sender isn't used.
      if (!store.id) return;
      // place is spread last and wins over a key of the same name. The promise isn't awaited here;
      // progress shows through isSaving.
      void save(() => send({ adCode: store.adCode, addressDetail, ...place }), '门店地址保存成功');
    });

  return (
    <FormContent form={form} onSave={submit} isSaving={isSaving} held={place}>
      <View style={styles.card}>
        <StoreLine icon="antkeluoic_dianpu">{store.name}</StoreLine>
        <Divider />
        <RegionRow
          label="所在地区"
          missing={!place.province && '请选择地址'}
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
      </View>
    </FormContent>
  );
}

const styles = createStyles({ card: { borderRadius: theme.radius, backgroundColor: theme.white } });
