/*
 * Shows the user's stores and the ranking of goods categories as two cards under a header with the
 * deals. The screen reads no model itself: `onEnter` only starts the loads, and their answers land
 * in `storeList` and `summary`. Entry, return to the foreground and the refresh button all use
 * this one function.
 */
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { HomeHeader } from 'app/components/page/HomeHeader';
import { useForeground } from 'app/components/page/useForeground';
import { useDoubleBackToExit } from 'app/router/back';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Carousel } from 'framework/ui-kit/Carousel';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { CategoryCard } from '../parts/CategoryCard';
import { DealStatPanel } from '../parts/DealStatPanel';
import { StoreCard } from '../parts/StoreCard';
import { storeList } from '../storeList';
import { summary } from '../summary';

/**
 * No load waits for another. Their order doesn't matter, as each fills a field of its own: `list`,
 * `stat` and `productData`.
 */
export const onEnter = () => {
  dispatch(storeList.getStoreList());
  dispatch(storeList.getStoreStat());
  dispatch(summary.getProductData());
};

/** The user's stores, with what all of them sold. */
export default function StoreList() {
  useDoubleBackToExit();
  // The phone lay there over night: the figures are those of a new day.
  useForeground(onEnter);
  // The carousel's names stand in the order of its cards, so a card that is added or moved needs
  // its name in the same place.
  return (
    <View style={styles.page}>
      <HomeHeader
        title="今日成交"
        iconName="antswap"
        iconLabel="切换功能模块"
        onPress={() => router.navigate('FuncList')}
        rightContent={
          <HeaderIcon icon="antsync" label="刷新" size={18} color={theme.white} onPress={onEnter} />
        }
      >
        <DealStatPanel />
      </HomeHeader>
      <Carousel names={['门店', '类目排名']} style={styles.cards}>
        <StoreCard />
        <CategoryCard />
      </Carousel>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  // Its round corners lie over the header's picture.
  cards: {
    flex: 1,
    marginTop: -12,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: theme.white,
  },
});
