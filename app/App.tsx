import Provider from '@ant-design/react-native/es/provider';
import { theme } from 'framework/ui-kit/theme';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { VersionPrompt } from './features/session/login/VersionPrompt';
import { MessageBadge } from './features/session/message/MessageBadge';
import { RootNavigator } from './router/RootNavigator';
import { store } from './state/store';

/** The component kit's own colours follow the app's. */
const kitTheme = {
  brand_primary: theme.brand_primary,
  color_text_base: theme.color_text_base,
  fill_body: theme.fill_grey,
  border_color_base: theme.border_color_base,
};

/** Until the window has been measured, which a browser does after the first frame. */
const wholeWindow = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function App() {
  return (
    <StoreProvider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? wholeWindow}>
        <Provider theme={kitTheme}>
          <RootNavigator messageBadge={<MessageBadge />} />
          <VersionPrompt />
        </Provider>
      </SafeAreaProvider>
    </StoreProvider>
  );
}
