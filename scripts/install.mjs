// Installs the packages when they are missing or older than the lock file.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, statSync } from 'node:fs';
import { resolve } from 'node:path';

const root = resolve(import.meta.dirname, '..');
const installedLock = resolve(root, 'node_modules/.package-lock.json');
const projectLock = resolve(root, 'package-lock.json');

async function npm(command) {
  const child = spawn('npm', [command, '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    // The crash reporter's command-line tool is not used, and its download needs another host.
    env: { ...process.env, SENTRYCLI_SKIP_DOWNLOAD: '1' },
  });
  // On Ctrl+C, npm cleans up for up to a minute, which would break an installation started meanwhile.
  const stop = () => {
    child.kill('SIGKILL');
    process.exit(130);
  };
  process.on('SIGINT', stop);
  const [code] = await once(child, 'close');
  process.off('SIGINT', stop);
  return code === 0;
}

export async function install() {
  if (existsSync(installedLock) && statSync(installedLock).mtimeMs >= statSync(projectLock).mtimeMs)
    return;
  console.log('Installing packages…');
  // `npm install` is the fallback for a registry that lacks one of the locked versions.
  if (!(await npm('ci')) && !(await npm('install')))
    throw new Error('The packages could not be installed.');
}
