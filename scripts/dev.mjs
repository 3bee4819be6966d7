/*
 * Sets up the packages, then starts vite with the given arguments.
 */
import { run, setUpPackages, tool } from './setup.mjs';

setUpPackages();
run(tool('vite'), process.argv.slice(2));
