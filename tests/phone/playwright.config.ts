import { defineConfig } from '@playwright/test';
import type { PhoneSettings } from './phone';

// The phone and the practice backend live through the same days.
process.env.TZ = 'Asia/Shanghai';

/** Plays the bundles as `npm run bundle` has built them last. */
export default defineConfig<object, PhoneSettings>({
  testDir: '.',
  fullyParallel: true,
  workers: process.env.WORKERS ? Number(process.env.WORKERS) : '75%',
  timeout: 180_000,
  reporter: [['dot'], ['json', { outputFile: '../../test-results/phone.json' }]],
  outputDir: '../../test-results/phone',
  projects: [
    { name: 'Android', use: { system: 'android' } },
    { name: 'iOS', use: { system: 'ios' } },
  ],
});
