/*
 * Nests the app's providers around the navigator: the redux store outermost, so that the badge,
 * the version prompt and everything else below can read it, then the safe-area metrics. The
 * prompt, the portal host and the tap shield are later siblings of the navigator, outside
 * `AboveKeyboard`, and by default later siblings are drawn over earlier ones.
 */
import { AboveKeyboard } from 'framework/ui-kit/AboveKeyboard';
import { PortalHost } from 'framework/ui-kit/Portal';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { VersionPrompt } from './features/session/login/VersionPrompt';
import { MessageBadge } from './features/session/message/MessageBadge';
import { RootNavigator } from './router/RootNavigator';
import { TapShield } from './router/TapShield';
import { store } from './state/store';

/** Until the window has been measured, which a browser does after the first frame. */
const wholeWindow = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * `SafeAreaProvider` draws no children until it knows the insets. Where `initialWindowMetrics` is
 * null, `wholeWindow` lets the first frame show the app instead of a blank.
 */
export function App() {
  return (
    <StoreProvider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow}>
        <AboveKeyboard style={{ flex: 1 }}>
          <RootNavigator messageBadge={<MessageBadge />} />
        </AboveKeyboard>
        <VersionPrompt />
        <PortalHost />
        <TapShield />
      </SafeAreaProvider>
    </StoreProvider>
  );
}
