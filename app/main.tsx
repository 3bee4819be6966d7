import 'host/text';
import { rootTaps } from 'framework/ui-kit/rootTaps';
import { AppRegistry, LogBox } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { App } from './App';
import { start } from './start';

// The user has read of a handled failure, and routes do take functions.
LogBox.ignoreLogs(['HandledFailure', 'Non-serializable values were found in the navigation state']);

start();
AppRegistry.registerComponent('korlo-mobile', () => () => (
  <GestureHandlerRootView {...rootTaps} style={{ flex: 1 }}>
    <App />
  </GestureHandlerRootView>
));
