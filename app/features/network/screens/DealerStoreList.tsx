/*
 * Lists the stores as cards with their status, keeper, address and dealer, and opens
 * DealerStoreDetail with the store's id on a press. The rows and onEnter both come from
 * dealerStoreList.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import type { DealerStore } from '../networkStoreService';
import { dealerStoreList } from '../networkStores';

export const { onEnter } = dealerStoreList;

/** A keeper whose name or number is missing shows a dash in its place. */
const keeperText = ({ storeKeeperDto }: DealerStore) => {
  // The empty object keeps the destructuring from throwing when a store has no keeper.
  const { name, mobile } = storeKeeperDto ?? {};
  if (name && mobile) return `${name} / ${mobile}`;
  // A name "A" alone gives "A/-", a number "1" alone gives "-/1", and neither gives "--". Empty
  // strings count as missing.
  return name || mobile ? `${name || '-'}/${mobile || '-'}` : '--';
};

const renderStore = (store: DealerStore) => (
  <ListCard title={store.name} onPress={() => router.push('DealerStoreDetail', { storeId: store.id })}>
    <FactGrid
      facts={[
        { label: '门店编码：', value: store.code },
        { label: '门店状态：', value: store.statusName },
        { label: '店长：', value: keeperText(store), wide: true },
        { label: '门店地址：', value: store.fullAddress, wide: true },
        { label: '所属经销商：', value: store.companyName, wide: true },
        { label: '创建时间：', value: dayOf(store.createdAt), wide: true },
      ]}
    />
  </ListCard>
);

export default function DealerStoreList() {
  return (
    <ListPage
      title="门店列表"
      list={dealerStoreList}
      showTotal
      renderItem={renderStore}
      emptyText="还没有门店"
    />
  );
}
