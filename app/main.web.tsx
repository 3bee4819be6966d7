import 'host/phoneColumn';
import 'host/backButton';
import { createRoot } from 'react-dom/client';
import { enableScreens } from 'react-native-screens';
import { App } from './App';
import { start } from './start';
import { isHandled } from './state/failure';

window.addEventListener('unhandledrejection', (event) => {
  if (isHandled(event.reason)) event.preventDefault();
});

// Screens out of sight can't be reached by the keyboard.
enableScreens();
start();
createRoot(document.getElementById('root')!).render(<App />);
