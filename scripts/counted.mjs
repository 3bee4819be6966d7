import { existsSync, readFileSync } from 'node:fs';
import { attempt, root, tool } from './setup.mjs';

/** A run that ended badly without counting a failure (no report, a crash) counts as one. */
export function counted(done, file, count) {
  const report = new URL(`test-results/${file}`, root);
  const result = existsSync(report)
    ? count(JSON.parse(readFileSync(report, 'utf8')))
    : { passed: 0, failed: 0 };
  return done || result.failed ? result : { ...result, failed: 1 };
}

/** Plays journeys, whose report has that name. */
export function journeys(report, args = []) {
  const done = attempt(tool('playwright'), ['test', ...args]);
  return counted(done, report, ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  }));
}
