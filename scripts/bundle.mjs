/*
 * Runs the build steps one after another, then the phone journeys, and prints one count of what
 * passed and failed. Each step counts like a test, and a summary left by earlier tests is added.
 * The exit code is 1 as soon as anything has failed.
 */
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { journeys } from './counted.mjs';
import { attempt, root, tool } from './setup.mjs';

/** Builds what a host shell loads (a bundle and its pictures for each system, and Android's as bytecode), and plays it. */
mkdirSync(new URL('build', root), { recursive: true });
// Otherwise a crash before the new report is written would leave an old one to be counted.
rmSync(new URL('test-results/phone.json', root), { force: true });

const bundle = (platform) =>
  attempt(tool('react-native'), [
    'bundle',
    ...['--platform', platform, '--dev', 'false', '--entry-file', 'index.js'],
    ...['--bundle-output', `build/${platform}.bundle`, '--assets-dest', `build/${platform}`],
  ]);

const hermes = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform];
const bytecode = () =>
  attempt(`node_modules/hermes-compiler/hermesc/${hermes}/hermesc`, [
    ...['-emit-binary', '-O', '-w', '-out', 'build/android.hbc', 'build/android.bundle'],
  ]);

const chartPage = () => attempt(process.execPath, ['--import', 'tsx', 'scripts/build-charts.mts']);

/**
 * The order matters: bytecode is compiled from the bundle that the Android step writes.
 */
const steps = {
  'chart page': chartPage,
  'Android bundle': () => bundle('android'),
  'iOS bundle': () => bundle('ios'),
  bytecode,
};
/**
 * A failed step doesn't stop the later ones. With one of the four broken, 3 count as passed and 1
 * as failed.
 */
const broken = Object.entries(steps).filter(([name, build]) => {
  const done = build();
  console.log(`${name}: ${done ? 'ok' : 'failed'}`);
  return !done;
}).length;

const phone = journeys('phone.json', ['--config', 'tests/phone']);

// Behind the tests their count is carried on; tests that left none have failed.
const tests = new URL('test-results/summary.json', root);
const none = { passed: 0, failed: process.argv.includes('--after-tests') ? 1 : 0 };
const before = existsSync(tests) ? JSON.parse(readFileSync(tests, 'utf8')) : none;
const passed = before.passed + Object.keys(steps).length - broken + phone.passed;
const failed = before.failed + broken + phone.failed;
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
