// Installs the packages when a clone has none, or others than its lock file names.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const installed = resolve(root, 'node_modules/.package-lock.json');
const wanted = resolve(root, 'package-lock.json');

const npm = command =>
  spawnSync('npm', [command, '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    // The crash reporter's command-line tool is not used, and its download needs another host.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
  }).status === 0;

export function install() {
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return;
  console.log('Installing packages…');
  // A registry may lack one of the locked builds; the version ranges then still find one.
  if (!npm('ci') && !npm('install')) throw new Error('The packages could not be installed.');
}
