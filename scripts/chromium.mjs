// Finds the Chromium that the end-to-end tests run in, and installs one if there is none.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];
// The realms bring their own fonts; these cover system-font text, Arabic and Cyrillic included.
const APT_PACKAGES = ['chromium', 'fonts-liberation', 'fonts-dejavu-core'];

const findOnPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .find(file => existsSync(file));

/** Runs a command and shows its output only if it fails. */
function runQuietly(command, ...args) {
  const { status, stdout, stderr, error } = spawnSync(command, args, {
    encoding: 'utf8',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    maxBuffer: Infinity,
  });
  if (status !== 0) throw error ?? new Error(`${command} ${args[0]} failed:\n${stdout}${stderr}`);
}

function installChromium() {
  console.log('Installing Chromium…');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    runQuietly('apt-get', 'update', '-qq');
    runQuietly('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...APT_PACKAGES);
    return findOnPath();
  }
  runQuietly('npx', 'playwright-core', 'install', 'chromium');
  return undefined;
}

/** Returns the path of a Chromium, or undefined to use the one that Playwright manages. */
export const findChromium = () => process.env.CHROMIUM_PATH || findOnPath() || installChromium();
