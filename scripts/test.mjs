/*
 * Runs the type check, lint, unit tests, build and journeys in turn and adds their results up in
 * test-results/summary.json and the exit code. A failed check doesn't stop those after it; only
 * the setup before them can end the program early. The build comes before the journeys, as they
 * open the app from `dist`.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { counted, journeys } from './counted.mjs';
import { attempt, has, root, run, setUpPackages, tool } from './setup.mjs';

setUpPackages();
setUpBrowser();
// Empties the folder, so that no report of an earlier run is taken for one of this run.
rmSync(new URL('test-results', root), { recursive: true, force: true });
mkdirSync(new URL('test-results', root));

const results = [
  step('type check', () => attempt(tool('tsc'), [])),
  step('lint', () => attempt(tool('biome'), ['check', '--diagnostic-level=error'])),
  units(),
  step('build', () => attempt(tool('vite'), ['build', '--logLevel', 'error'])),
  journeys('journeys.json'),
];
const sum = (name) => results.reduce((total, result) => total + result[name], 0);
const summary = { passed: sum('passed'), failed: sum('failed') };
writeFileSync(new URL('test-results/summary.json', root), JSON.stringify(summary));
console.log(`${summary.passed} passed, ${summary.failed} failed`);
process.exitCode = summary.failed ? 1 : 0;

function step(name, work) {
  // A step counts as one test however much it finds: a lint with ten errors gives { passed: 0,
  // failed: 1 }.
  const passed = work();
  console.log(`${name}: ${passed ? 'ok' : 'failed'}`);
  return { passed: Number(passed), failed: Number(!passed) };
}

function units() {
  const args = ['run', '--reporter=default', '--reporter=json', '--outputFile.json=test-results/units.json'];
  const done = attempt(tool('vitest'), args);
  return counted(done, 'units.json', (report) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests,
  }));
}

/** The journeys need Chromium, and a Chinese font to lay the screens out as users see them. */
function setUpBrowser() {
  if (process.env.CHROMIUM || has('chromium')) return;
  if (!has('apt-get') || process.getuid?.() !== 0) {
    console.error('The journeys need Chromium on the PATH, or its path in CHROMIUM.');
    process.exit(1);
  }
  const quiet = { DEBIAN_FRONTEND: 'noninteractive' };
  // Its failure is passed over; the install after it is what ends the program.
  spawnSync('apt-get', ['update', '-qq'], { stdio: 'ignore' });
  run('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-cjk'], quiet);
}
