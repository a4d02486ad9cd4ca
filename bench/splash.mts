// From the address opened to the splash on screen, beside a blank app: `npx tsx bench/splash.mts`.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { createBackend } from '../backend/server';
import { serveFolder } from '../e2e/support/serveFolder';
import { buildWeb } from '../scripts/webBuild.mjs';
import { DRAWN_BY_REACT, launchBrowser, median, timeUntilDrawn } from './browser';

const RUNS = 15;

const app = await buildWeb({ out: 'dist/web' });
const blank = await buildWeb({ project: 'bench/blank', out: 'dist/blank' });
const addresses = {
  app: `http://localhost:${await createBackend().listen()}/app/`,
  blank: await serveFolder(blank),
};
const browser = await launchBrowser();

const LAUNCH_PICTURE = '#launch-screen svg';

const runs = { blank: [] as number[], splash: [] as number[], app: [] as number[] };
// In turns, so that what else the machine does falls on all of them.
for (let run = 0; run < RUNS; run++) {
  runs.blank.push(await timeUntilDrawn(browser, addresses.blank, DRAWN_BY_REACT));
  runs.splash.push(await timeUntilDrawn(browser, addresses.app, LAUNCH_PICTURE));
  runs.app.push(await timeUntilDrawn(browser, addresses.app, DRAWN_BY_REACT));
}
const blankTime = median(runs.blank);
const show = (name: string, time: number) =>
  console.log(`${name}: ${time.toFixed(0)} ms, ${(time / blankTime).toFixed(2)} of a blank app`);
show('Address opened to a blank app drawn', blankTime);
show('Address opened to the splash on screen', median(runs.splash));
show('Address opened to the splash drawn by the app itself', median(runs.app));

const scripts = readdirSync(app, { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.js'))
  .map(file => join(app, file))
  .filter(file => statSync(file).isFile());
const page = readFileSync(join(app, 'index.html'), 'utf8');
const kilobytes = (files: string[]) =>
  Math.round(files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1024);
const isFirst = (file: string) => page.includes(file.slice(app.length));
console.log(`First bundle: ${kilobytes(scripts.filter(isFirst))} KB compressed`);
console.log(`The rest: ${kilobytes(scripts.filter(file => !isFirst(file)))} KB`);

await browser.close();
process.exit();
