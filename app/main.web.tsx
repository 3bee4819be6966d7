import 'host/phoneColumn';
import 'host/backButton';
import 'host/spaceKey';
import 'framework/ui-kit/rootTaps';
import { createRoot } from 'react-dom/client';
import { InteractionManager } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { App } from './App';
// The first screen comes in one file with what starts it.
import './features/session/screens/Login';
import { isAnythingFilled } from './components/form/useLeaveGuard';
import { loadScreen } from './router/loadScreen';
import { start } from './start';
import { isHandled } from './state/failure';
import { allowNewModels } from './state/store';

import.meta.hot?.on('vite:beforeUpdate', allowNewModels);
window.addEventListener('unhandledrejection', (event) => {
  if (isHandled(event.reason)) event.preventDefault();
});

// The browser asks in its own words.
window.addEventListener('beforeunload', (event) => {
  if (isAnythingFilled()) event.preventDefault();
});

// Lists draw their further rows in such steps (ms). Without, they wait until the browser is idle, for seconds.
InteractionManager.setDeadline(50);
// Screens out of sight can't be reached by the keyboard.
enableScreens();
start();
loadScreen('Login').then(() => createRoot(document.getElementById('root')!).render(<App />));
