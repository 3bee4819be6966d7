import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDoubleBackToExit } from './back';
import { type HomeName, homes, type TabName } from './homes';
import { MessageBadge } from './MessageBadge';
import { router, tabScreen } from './router';
import { screens } from './routes';
import { Screen } from './Screen';

const work = { label: '工作台', icon: 'antkorloMWork' };
const tabs: Record<TabName, { label: string; icon: string }> = {
  StoreDetail: work,
  Workbench: work,
  SmartWorkbench: work,
  Summary: { label: '数据', icon: 'antkorloMData' },
  Message: { label: '消息', icon: 'antkorloMMessage' },
  User: { label: '我', icon: 'antpersonInfo' },
};

const Tab = createBottomTabNavigator();

/** A home with the tabs of its kind. */
export function Home({ name, params }: { name: HomeName; params?: { needSkip?: boolean } }) {
  useDoubleBackToExit(params?.needSkip === true);
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false, lazy: true }}
      tabBar={(props) => <TabBar {...props} />}
    >
      {homes[name]
        .filter((tab) => tabScreen(tab) in screens)
        .map((tab) => (
          <Tab.Screen key={tab} name={tab}>
            {() => <Screen name={tabScreen(tab)} params={params} />}
          </Tab.Screen>
        ))}
    </Tab.Navigator>
  );
}

function TabBar({ state }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]} accessibilityRole="tablist">
      {state.routes.map(({ key, name }, index) => {
        const { label, icon } = tabs[name as TabName];
        const selected = index === state.index;
        const color = selected ? theme.brand_primary : theme.color_text_secondary;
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
              {name === 'Message' && <MessageBadge />}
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
