/*
 * Builds a home screen from the tab names that `homes` lists for it. Each tab name is mapped by
 * `tabScreen` to the screen it shows, and names without a loadable screen are left out. The custom
 * bar draws the navigator's state but sends taps to the app's router, so tab changes take the same
 * path as other navigation.
 */
import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDoubleBackToExit } from './back';
import { type HomeName, homes, type TabName } from './homes';
import { isScreen } from './loadScreen';
import { router, tabScreen } from './router';
import { Screen } from './Screen';

/**
 * Shared by three tab names, so whichever of them a home uses looks the same to the user.
 */
const work = { label: '工作台', icon: 'antkorloMWork' };
/**
 * The `Record` type makes the compiler demand an entry for each new `TabName`.
 */
const tabs: Record<TabName, { label: string; icon: string }> = {
  StoreDetail: work,
  Workbench: work,
  SmartWorkbench: work,
  Summary: { label: '数据', icon: 'antkorloMData' },
  Message: { label: '消息', icon: 'antkorloMMessage' },
  User: { label: '我', icon: 'antpersonInfo' },
};

/**
 * Created once at module level; a navigator made during rendering would be a new component each
 * time and lose its state.
 */
const Tab = createBottomTabNavigator();

interface HomeProps {
  name: HomeName;
  params?: { needSkip?: boolean };
  /** Stands on the icon of the messages' tab. */
  messageBadge: ReactNode;
}

/** A home with the tabs of its kind. */
export function Home({ name, params, messageBadge }: HomeProps) {
  // Only a literal true counts; missing parameters give false.
  useDoubleBackToExit(params?.needSkip === true);
  // With `backBehavior` "none" the navigator keeps no tab history, so back does not step through
  // tabs visited earlier. `lazy` puts off mounting a tab until it is first shown. All tabs receive
  // the home's own parameters.
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false, lazy: true }}
      tabBar={(props) => <TabBar {...props} messageBadge={messageBadge} />}
    >
      {homes[name]
        .filter((tab) => isScreen(tabScreen(tab)))
        .map((tab) => (
          <Tab.Screen key={tab} name={tab}>
            {() => <Screen name={tabScreen(tab)} params={params} />}
          </Tab.Screen>
        ))}
    </Tab.Navigator>
  );
}

function TabBar({ state, messageBadge }: BottomTabBarProps & Pick<HomeProps, 'messageBadge'>) {
  // Added below the row of 50-high tabs, so the bar grows on devices with a bottom inset and the
  // tabs keep their height.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
      {state.routes.map(({ key, name }, index) => {
        // The cast holds because the routes were registered from the tab names in `homes`.
        const { label, icon } = tabs[name as TabName];
        const selected = index === state.index;
        const color = selected ? theme.brown : theme.color_text_secondary;
        // A tap on the selected tab does nothing. The badge lies in the icon's own box, so it is
        // placed relative to the icon and not to the whole tab.
        return (
          <Pressable
            key={key}
            style={styles.tab}
            accessibilityRole="tab"
            accessibilityLabel={label}
            aria-selected={selected}
            onPress={() => !selected && router.tab(name as TabName)}
          >
            <View>
              <Svg type={icon} size={22} color={color} />
              {name === 'Message' && messageBadge}
            </View>
            <Text style={[styles.label, { color }]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.white,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  tab: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 12, lineHeight: 14 },
});
