/*
 * Edits the address of the opened store, or gives a refusal when may denies store_address. A from
 * parameter reaches the form as opensStore, which tells it that the user was on the way into the
 * store.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { currentStore } from 'app/features/home/currentStore';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { dispatch } from 'app/state/model';
import { AddressForm } from '../address/AddressForm';
import type { AddressParams } from '../routes';

export default function AddressEdit({ params }: { params: AddressParams }) {
  const { storeId, may } = useOpenedStore();
  return (
    <EditorPage
      title="门店地址"
      refusal={!may('store_address') && '只有店主可以设置门店地址'}
      load={() => dispatch(currentStore.getStoreAddress(storeId))}
    >
      {(store) => <AddressForm store={store} opensStore={!!params.from} />}
    </EditorPage>
  );
}
