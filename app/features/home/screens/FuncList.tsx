/*
 * Lets the user choose which side of the business to work in. The backend's list of keys is
 * matched with the `businesses` table, and each key found there becomes a card. A tap runs that
 * entry's `open` through `choose`, and a text that comes back is shown as a toast. Leaving matters
 * too: a step back puts back the store state noted at the first render, and unmounting calls
 * `backToAccount`.
 */
import { useNavigation } from '@react-navigation/native';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { RecordBody } from 'app/components/page/RecordBody';
import { backToAccount } from 'app/components/page/workplace';
import { useRecord } from 'app/components/record/useRecord';
import { useOneRun } from 'app/components/useOneRun';
import { signOut } from 'app/features/user/SignOutButton';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Svg } from 'framework/ui-kit/Svg';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { currentStore, stayInStore } from '../currentStore';
import { funcList } from '../funcList';
import { openDealerSide, openStoreSide } from '../openBusiness';
import type { HomeScreenRoutes } from '../routes';

interface Business {
  title: string;
  text: string;
  icon: string;
  color: string;
  /**
   * Resolves to the text that tells the user what stood in the way, or to undefined when there is
   * nothing to tell.
   */
  open: (dealerId?: number) => Promise<string | undefined>;
}

/**
 * The names are the keys that `funcList` yields. A new function needs an entry here before it
 * shows.
 */
const businesses: Record<string, Business> = {
  purchase: {
    title: '运营管理',
    text: '经销商端运营管理，功能跟营销系统后台类似，查看数据，建计划，下采购订单等',
    icon: 'korlo_shopcar',
    color: '#A8583C',
    open: openDealerSide,
  },
  store: {
    title: '门店管理',
    text: '管理已关联的门店，销售订单、商机管理、上样活动等',
    icon: 'korlo_store',
    color: theme.brown,
    // The arrow drops the dealer id that `choose` passes. Given directly, `openStoreSide` would
    // get that id in the place of its text.
    open: () => openStoreSide('非店长、店员、管理员无法使用该功能'),
  },
};

export default function FuncList({ params }: { params: HomeScreenRoutes['FuncList'] }) {
  const businessList = useRecord(() => dispatch(funcList.getFuncList()));
  // `params` is undefined when the screen is opened without a dealer account, as from the header
  // of the store list; `open` then gets undefined for the id.
  const { run: choose, busy } = useOneRun(async ({ open }: Business) => {
    const problem = await open(params?.dealerId);
    if (problem) Toast.info(problem);
  });
  // The effect does nothing but return its cleanup, so `backToAccount` runs when the screen
  // unmounts. By then no one is there to see a failure, and without the `catch` it would end as an
  // unhandled rejection.
  useEffect(() => () => void backToAccount().catch(() => {}), []);

  // A notification may have opened this over a store's screens: what they lead on to is about that store.
  const navigation = useNavigation();
  // `getState` is handed over uncalled: React calls it once, at the first render. `store`
  // therefore stays what it was then, even after a card has made another store current.
  const [store] = useState(currentStore.getState);
  // `beforeRemove` comes while the screen is still there, so before the cleanup above. Only a step
  // back restores the store; when the screen goes for another reason, the store chosen meanwhile
  // stays. `addListener` returns its own unsubscribe function, which the effect passes on as
  // cleanup. `store` can be left out of the dependencies because it never changes.
  useEffect(
    () => navigation.addListener('beforeRemove', () => router.isStepBack() && stayInStore(store)),
    [navigation],
  );

  return (
    <View style={styles.page}>
      <PageNavBar
        style={styles.header}
        iconName=""
        leftContent={<Text style={styles.signOut}>退出</Text>}
        onLeftPress={signOut}
      >
        选择功能模块
      </PageNavBar>
      <Text style={styles.caption}>请根据使用需求选择功能模块</Text>
      <View style={styles.panel}>
        <RecordBody of={businessList}>
          {(list) => (
            <ScrollView contentContainerStyle={styles.cards}>
              {list.map((key) => {
                // Undefined for a key that the table doesn't have; the `&&` below then draws
                // nothing for it.
                const business = businesses[key];
                return business && <Card key={key} business={business} onPress={() => choose(business)} />;
              })}
            </ScrollView>
          )}
        </RecordBody>
      </View>
      <LoadingMark visible={busy} />
    </View>
  );
}

/**
 * `color` serves twice, as the card's ground and as the icon's colour on the white circle, so the
 * icon looks cut out of the card.
 */
function Card({ business, onPress }: { business: Business; onPress: () => void }) {
  const { title, text, icon, color } = business;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, { backgroundColor: color }, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{text}</Text>
      </View>
      <View style={styles.circle}>
        <Svg type={icon} size={50} color={color} />
      </View>
    </Pressable>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  header: { backgroundColor: theme.transparent },
  signOut: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  caption: {
    marginTop: 8,
    marginBottom: 16,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: theme.color_text_secondary,
  },
  panel: { flex: 1, backgroundColor: theme.white, borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  cards: { padding: 20, gap: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 136,
    padding: 20,
    borderRadius: theme.radius,
  },
  pressed: { opacity: 0.85 },
  texts: { flex: 1, gap: 8 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: theme.white },
  text: { fontSize: 14, lineHeight: 20, color: theme.white },
  circle: {
    width: 84,
    height: 84,
    borderRadius: 42,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.white,
  },
});
