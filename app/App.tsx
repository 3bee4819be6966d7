import Provider from '@ant-design/react-native/es/provider';
import { theme } from 'framework/ui-kit/theme';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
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

export function App() {
  return (
    <StoreProvider store={store}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SafeAreaProvider>
          <Provider theme={kitTheme}>
            <RootNavigator messageBadge={<MessageBadge />} />
            <VersionPrompt />
          </Provider>
        </SafeAreaProvider>
      </GestureHandlerRootView>
    </StoreProvider>
  );
}
