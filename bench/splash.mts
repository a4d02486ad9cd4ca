// Time to the splash compared with a blank app, and bundle sizes: `npm run bench splash`.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { createBackend } from '../backend/server';
import { serveFolder } from '../e2e/support/serveFolder';
import { buildWeb } from '../scripts/webBuild.mjs';
import { launchBrowser, median, RENDERED_BY_REACT, timeUntilRendered } from './browser';

const RUNS = 15;

const app = await buildWeb({ out: 'dist/web' });
const blank = await buildWeb({ project: 'bench/blank', out: 'dist/blank' });
const urls = {
  app: `http://localhost:${await createBackend().listen()}/app/`,
  blank: await serveFolder(blank),
};
const browser = await launchBrowser();

const LAUNCH_IMAGE = '#launch-logo';

const runs = { blank: [] as number[], splash: [] as number[], app: [] as number[] };
// Interleaved, so that machine noise affects all of them equally.
for (let run = 0; run < RUNS; run++) {
  runs.blank.push(await timeUntilRendered(browser, urls.blank, RENDERED_BY_REACT));
  runs.splash.push(await timeUntilRendered(browser, urls.app, LAUNCH_IMAGE));
  runs.app.push(await timeUntilRendered(browser, urls.app, RENDERED_BY_REACT));
}
const blankTime = median(runs.blank);
const show = (name: string, time: number) =>
  console.log(`${name}: ${time.toFixed(0)} ms, ${(time / blankTime).toFixed(2)} of a blank app`);
show('Navigation to a blank app', blankTime);
show('Navigation to the launch screen', median(runs.splash));
show('Navigation to the splash screen', median(runs.app));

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
