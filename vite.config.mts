import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { compression } from 'vite-plugin-compression2';
import reactNativeWeb from 'vite-plugin-react-native-web';
import { defineConfig } from 'vitest/config';
import { chartPagePlugin } from './scripts/build-charts.mts';
import { practiceBackend } from './scripts/practice-backend.mts';

const folder = (name: string) => ({
  find: new RegExp(`^${name}/`),
  replacement: fileURLToPath(new URL(`./${name}/`, import.meta.url)),
});

/** Packages that a browser needs little or nothing of. */
const light = ['react-native-svg', 'qs'].map((name) => ({
  find: new RegExp(`^${name}$`),
  replacement: fileURLToPath(new URL(`./host/packages/${name}.web`, import.meta.url)),
}));

/** The address of another backend for the development server to stand before. */
const backend = process.env.BACKEND;

export default defineConfig({
  plugins: [
    react(),
    reactNativeWeb(),
    chartPagePlugin(),
    compression({ algorithms: ['brotli'] }),
    !backend && practiceBackend(),
  ],
  resolve: { alias: [...['app', 'framework', 'host', 'backend'].map(folder), ...light] },
  server: { proxy: backend ? { '/api': backend, '/_practice': backend, '/pictures': backend } : {} },
  build: {
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      treeshake: { moduleSideEffects: true, propertyReadSideEffects: false },
      // Two files: what shows the login screen, and the rest, fetched while the user signs in.
      output: {
        codeSplitting: { groups: [{ name: 'start', tags: ['$initial'], priority: 1 }, { name: 'screens' }] },
      },
    },
  },
  test: {
    include: ['{app,framework,host,backend}/**/*.test.{ts,tsx}'],
    // The first test of a file also starts the backend, which takes a busy machine a while.
    testTimeout: 30_000,
  },
});
