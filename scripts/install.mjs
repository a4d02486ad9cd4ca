// Installs the packages when they are missing or older than the lock file.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const installedLock = resolve(root, 'node_modules/.package-lock.json');
const projectLock = resolve(root, 'package-lock.json');

const npm = command =>
  spawnSync('npm', [command, '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    // The crash reporter's command-line tool is not used, and its download needs another host.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
  }).status === 0;

export function install() {
  if (existsSync(installedLock) && statSync(installedLock).mtimeMs >= statSync(projectLock).mtimeMs)
    return;
  console.log('Installing packages…');
  // `npm install` is the fallback for a registry that lacks one of the locked versions.
  if (!npm('ci') && !npm('install')) throw new Error('The packages could not be installed.');
}
