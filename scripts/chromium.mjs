// Finds the browser that the journeys run in, and installs one where there is none.
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'chrome'];

const onPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => NAMES.map(name => join(folder, name)))
    .find(file => existsSync(file));

function installed() {
  console.log('Installing Chromium…');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], { stdio: 'inherit' });
    return onPath();
  }
  execFileSync('npx', ['playwright-core', 'install', 'chromium'], { stdio: 'inherit' });
  return undefined;
}

/** The path of a Chromium, or undefined for the one that Playwright keeps itself. */
export const findChromium = () => process.env.CHROMIUM_PATH || onPath() || installed();
