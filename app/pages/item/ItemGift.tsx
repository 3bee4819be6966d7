/*
 * Shows the gifts that can be added to an order. It shares its picking logic with the gift search
 * through `useGiftPicker`, which also supplies the query for the first load.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { PagedList } from '../../components/lists/PagedList';
import { HeaderIcon } from '../../components/page/HeaderIcon';
import { PageNavBar } from '../../components/page/PageNavBar';
import { withLoading } from '../../components/page/withLoading';
import { giftGoods, shopCart } from '../../models/item';
import { dispatch } from '../../models/model';
import { router } from '../../router/router';
import type { ItemGiftParams } from './routes';
import { useGiftPicker } from './useGiftPicker';
import { keyOfGoods } from './usePicker';

function ItemGift({ params: { getGift } }: { params: ItemGiftParams }) {
  const { renderRow, foot, query } = useGiftPicker({ getGift });
  // Empties the cart before the list loads, so that a new visit starts without earlier picks.
  useEffect(() => {
    dispatch(shopCart.fill([]));
    dispatch(giftGoods.load(query));
  }, []);

  // Passes on the same callback, along with the key of this screen, which the search hands to its
  // own picker.
  const search = () => router.push('ItemGiftSearch', { getGift, screenKey: router.current()?.key });
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar rightContent={<HeaderIcon icon="antkeluoic_sousuo" label="搜索" onPress={search} />}>
        赠品列表
      </PageNavBar>
      <PagedList
        model={giftGoods}
        renderItem={renderRow}
        keyOf={keyOfGoods}
        gap={0}
        emptyText="没有可选的赠品"
        endText="没有更多了"
      />
      {foot}
    </View>
  );
}

export default withLoading(ItemGift);
