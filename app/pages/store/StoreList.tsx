/*
 * Shows the deal figures in the header and, beneath them, a carousel of stores and category
 * ranking. The screen passes no data down: `onEnter` fills the models, and the refresh button runs
 * the same function again, so both ways load the same three things.
 */
import { Carousel } from 'framework/ui-kit/Carousel';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, View } from 'react-native';
import { HomeHeader } from '../../components/page/HomeHeader';
import { withLoading } from '../../components/page/withLoading';
import { dispatch } from '../../models/model';
import { storeList } from '../../models/storeList';
import { summary } from '../../models/summary';
import { useDoubleBackToExit } from '../../router/back';
import { router } from '../../router/router';
import { CategoryCard } from './CategoryCard';
import { DealStatPanel } from './DealStatPanel';
import { StoreCard } from './StoreCard';

export const onEnter = () => {
  // None of the three loads is awaited, so they run side by side and must not rely on one
  // another's results.
  dispatch(storeList.getStoreList());
  dispatch(storeList.getStoreStat());
  dispatch(summary.getProductData());
};

/** The user's stores, with what all of them sold. */
function StoreList() {
  // Back leads nowhere from this screen, so it is tied to leaving the app instead.
  useDoubleBackToExit();
  return (
    <View style={styles.page}>
      <HomeHeader
        title="今日成交"
        iconName="antswap"
        iconLabel="切换功能模块"
        onPress={() => router.navigate('FuncList')}
        rightContent={<Refresh />}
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

/**
 * The negative right margin in its style cancels the header's padding, so the button keeps its
 * full touch size while its icon sits nearer the edge.
 */
const Refresh = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="刷新"
    onPress={onEnter}
    style={({ pressed }) => [styles.refresh, pressed && styles.pressed]}
  >
    <Svg type="antsync" size={18} color={theme.white} />
  </Pressable>
);

export default withLoading(StoreList);

/**
 * The cards' upward shift of 12 equals their corner radius; change the two together, or the
 * background shows differently behind the corners.
 */
const styles = createStyles({
  page: { flex: 1 },
  refresh: {
    width: theme.touch,
    height: theme.touch,
    marginRight: -theme.padding,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
  // Its round corners lie over the header's picture.
  cards: {
    flex: 1,
    marginTop: -12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: theme.white,
  },
});
