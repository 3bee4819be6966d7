/*
 * Registers every known screen and home in one stack and joins React Navigation to the app's
 * router. Hardware back, push notifications and finished state changes are all passed to the
 * router's functions, so it can keep up with what the navigator shows. A route name that is a home
 * gets tabs; any other is drawn as a plain screen.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { EDGE } from 'framework/ui-kit/backSwipe';
import { theme } from 'framework/ui-kit/theme';
import { PushEventEmitter } from 'host/push';
import { type ReactNode, useEffect, useState } from 'react';
import { BackHandler, Easing } from 'react-native';
import { Home } from './Home';
import { entrances, homes, isHome } from './homes';
import { screenNames } from './loadScreen';
import { openPush, openWaiting } from './push';
import { container, follow, router, SLIDE_MS } from './router';
import { Screen } from './Screen';

const Stack = createStackNavigator();
/**
 * Copies the default theme and replaces its background alone.
 */
const colors = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: theme.fill_grey } };

/**
 * The duration is the router's own constant, so both work with the same length of slide.
 */
const slide = {
  animation: 'timing',
  config: { duration: SLIDE_MS, easing: Easing.out(Easing.cubic) },
} as const;

/** In a browser a screen would otherwise grow with its content, and lists would draw all their rows. */
const cardStyle = { flex: 1, overflow: 'hidden' } as const;

/** The one stack of the app, drawn from the route tables. */
export function RootNavigator({ messageBadge }: { messageBadge: ReactNode }) {
  // Computed once, so the set of registered routes stays fixed while the navigator is mounted.
  const [names] = useState(() => [...screenNames(), ...Object.keys(homes)]);
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      router.back();
      // True marks the press as handled; otherwise React Native would go on to its default and
      // close the app.
      return true;
    });
    return () => subscription.remove();
  }, []);
  // Whatever the subscription returns becomes the effect's cleanup on unmount.
  useEffect(() => PushEventEmitter.notification(openPush), []);

  // `transitionSpec` must follow the spread preset, which brings its own. Entrance screens have
  // the swipe gesture switched off, so they cannot be swiped away to whatever lies beneath.
  return (
    <NavigationContainer
      ref={container}
      theme={colors}
      documentTitle={{ enabled: false }}
      onReady={() => follow('open')}
      onStateChange={() => {
        // Changes that the router made are followed already: what is left is a swipe.
        follow('back');
        // Comes after `follow`, so the router has taken in the change before a waiting push is
        // opened.
        openWaiting();
      }}
    >
      <Stack.Navigator
        initialRouteName="Login"
        screenOptions={{
          headerShown: false,
          cardStyle,
          gestureResponseDistance: EDGE,
          ...TransitionPresets.SlideFromRightIOS,
          transitionSpec: { open: slide, close: slide },
        }}
      >
        {names.map((name) => (
          <Stack.Screen key={name} name={name} options={{ gestureEnabled: !entrances.has(name) }}>
            {({ route: { params } }) =>
              isHome(name) ? (
                <Home name={name} params={params} messageBadge={messageBadge} />
              ) : (
                <Screen name={name} params={params} />
              )
            }
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
