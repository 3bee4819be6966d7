import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import reactNativeWeb from 'vite-plugin-react-native-web';
import { defineConfig } from 'vitest/config';
import { chartPagePlugin } from './scripts/build-charts.mts';
import { practiceBackend } from './scripts/practice-backend.mts';

const folder = (name: string) => ({
  find: new RegExp(`^${name}/`),
  replacement: fileURLToPath(new URL(`./${name}/`, import.meta.url)),
});

/** The address of another backend for the development server to stand before. */
const backend = process.env.BACKEND;

export default defineConfig({
  plugins: [react(), reactNativeWeb(), chartPagePlugin(), !backend && practiceBackend()],
  resolve: { alias: ['app', 'framework', 'host', 'backend'].map(folder) },
  server: { proxy: backend ? { '/api': backend, '/_practice': backend, '/pictures': backend } : {} },
  build: {
    chunkSizeWarningLimit: 2000,
    rolldownOptions: { treeshake: { moduleSideEffects: true, propertyReadSideEffects: false } },
  },
  test: {
    include: ['{app,framework,host,backend}/**/*.test.{ts,tsx}'],
  },
});
