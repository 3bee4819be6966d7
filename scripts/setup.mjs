import { spawnSync } from 'node:child_process';
import { existsSync, statSync, writeFileSync } from 'node:fs';

export const root = new URL('..', import.meta.url);
const at = (path) => new URL(path, root);

/** Runs a program in the project's folder; true when it ended well. */
export function attempt(program, args, env = {}) {
  const { status, error } = spawnSync(program, args, {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  if (error) console.error(error.message);
  return status === 0;
}

/** As `attempt`, and ends this program when the other failed. */
export function run(program, args, env) {
  if (!attempt(program, args, env)) process.exit(1);
}

export const has = (program) => spawnSync('which', [program]).status === 0;

export const tool = (name) => at(`node_modules/.bin/${name}`).pathname;

/** Installs the packages when there are none, or others than the lock file names. */
export function setUpPackages() {
  const mark = at('node_modules/.ready');
  if (existsSync(mark) && statSync(mark).mtimeMs >= statSync(at('package-lock.json')).mtimeMs) return;
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  writeFileSync(mark, '');
}
