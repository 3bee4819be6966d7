/*
 * Shows the gifts that can be chosen for the given params, page by page, with the picker's foot
 * below the list. useGiftPicker supplies the query as well as the rows, so what is loaded and what
 * can be picked come from the same params.
 */
import { PagedList } from 'app/components/lists/PagedList';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useEffect } from 'react';
import { View } from 'react-native';
import { giftGoods } from '../item';
import { useGiftPicker } from '../parts/useGiftPicker';
import type { ItemGiftParams } from '../routes';

export default function ItemGift({ params }: { params: ItemGiftParams }) {
  const { renderItem, foot, query } = useGiftPicker(params);
  // Runs once after mounting, with the query of the first render; a later change of the query
  // doesn't start this load again.
  useEffect(() => {
    dispatch(giftGoods.load(query));
  }, []);

  // The key is read at the press, while this screen is still the current one.
  const search = () => router.push('ItemGiftSearch', { ...params, screenKey: router.current()?.key });
  return (
    <View style={{ flex: 1 }}>
      <PageNavBar rightContent={<HeaderIcon icon="antkeluoic_sousuo" label="搜索" onPress={search} />}>
        赠品列表
      </PageNavBar>
      <PagedList
        model={giftGoods}
        renderItem={renderItem}
        gap={0}
        emptyText="没有可选的赠品"
        endText="没有更多了"
      />
      {foot}
    </View>
  );
}
