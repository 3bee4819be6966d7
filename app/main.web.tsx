import 'host/phoneColumn';
import 'host/backButton';
import { createRoot } from 'react-dom/client';
import { App } from './App';
import { isHandled } from './models/failure';
import { start } from './start';

window.addEventListener('unhandledrejection', (event) => {
  if (isHandled(event.reason)) event.preventDefault();
});

start();
createRoot(document.getElementById('root')!).render(<App />);
