import { EditorPage } from 'app/components/page/EditorPage';
import { currentStore, currentStoreId, hasStoreKey } from 'app/features/home/currentStore';
import { dispatch } from 'app/state/model';
import { useState } from 'react';
import { AddressForm } from '../address/AddressForm';
import type { AddressParams } from '../routes';

export default function AddressEdit({ params }: { params: AddressParams }) {
  const [storeId] = useState(currentStoreId);
  return (
    <EditorPage
      title="门店地址"
      refusal={!hasStoreKey('store_address') && '只有店主可以设置门店地址'}
      load={() => dispatch(currentStore.getStoreAddress(storeId))}
    >
      {(store) => <AddressForm store={store} opensStore={!!params.from} />}
    </EditorPage>
  );
}
