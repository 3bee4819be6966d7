import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import reactNativeWeb from 'vite-plugin-react-native-web';
import { defineConfig } from 'vitest/config';
import { chartPagePlugin } from './scripts/build-charts.mts';

const folder = (name: string) => ({
  find: new RegExp(`^${name}/`),
  replacement: fileURLToPath(new URL(`./${name}/`, import.meta.url)),
});

/** `npm run dev` serves the sources; the practice backend answers behind it. */
const backend = process.env.BACKEND || 'http://localhost:8080';

export default defineConfig({
  plugins: [react(), reactNativeWeb(), chartPagePlugin()],
  resolve: { alias: ['app', 'framework', 'host', 'backend'].map(folder) },
  server: { proxy: { '/api': backend, '/_practice': backend, '/pictures': backend } },
  build: {
    chunkSizeWarningLimit: 2000,
    rolldownOptions: { treeshake: { moduleSideEffects: true, propertyReadSideEffects: false } },
  },
  test: {
    include: ['{app,framework,host,backend}/**/*.test.{ts,tsx}'],
  },
});
