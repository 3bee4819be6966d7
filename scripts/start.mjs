/*
 * Installs packages, builds the app and runs the backend, stopping at the first failure.
 */
import { run, setUpPackages, tool } from './setup.mjs';

setUpPackages();
run(tool('vite'), ['build', '--logLevel', 'error']);
run(process.execPath, ['--import', 'tsx', 'backend/main.ts']);
