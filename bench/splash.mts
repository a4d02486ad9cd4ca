// Time to the splash compared with a blank app, and bundle sizes: `npm run bench splash`.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { createBackend } from '../backend/server';
import { serveFolder } from '../e2e/support/serveFolder';
import { buildWeb, FIRST_BUNDLE_LIMIT } from '../scripts/webBuild.mjs';
import { launchBrowser, median, RENDERED_BY_REACT, timeUntilRendered } from './browser';
import { report } from './report';

const RUNS = 15;

const app = await buildWeb({ out: 'dist/web' });
const blank = await buildWeb({ project: 'bench/blank', out: 'dist/blank' });
const urls = {
  app: `http://localhost:${await createBackend().listen()}/app/`,
  blank: await serveFolder(blank),
};
const browser = await launchBrowser();

const LAUNCH_IMAGE = '#launch-logo';

/**
 * The keys differ from the reported names: `splash` holds the times until the launch image,
 * reported as the launch screen, and `app` the times until React has rendered, reported as the
 * splash screen.
 */
const runs = { blank: [] as number[], splash: [] as number[], app: [] as number[] };
// Interleaved, so that machine noise affects all of them equally.
for (let run = 0; run < RUNS; run++) {
  runs.blank.push(await timeUntilRendered(browser, urls.blank, RENDERED_BY_REACT));
  runs.splash.push(await timeUntilRendered(browser, urls.app, LAUNCH_IMAGE));
  runs.app.push(await timeUntilRendered(browser, urls.app, RENDERED_BY_REACT));
}
const blankTime = median(runs.blank);
for (const [name, times] of [
  ['launch screen', runs.splash],
  ['splash screen', runs.app],
] as const) {
  const value = median(times);
  // With medians of 300 ms here and 200 ms for the blank app, this reads "1.50 of a blank app's
  // 200 ms".
  const detail = `${(value / blankTime).toFixed(2)} of a blank app's ${blankTime.toFixed(0)} ms`;
  report(`Navigation to the ${name}`, { value, unit: 'ms', detail });
}

const scripts = readdirSync(app, { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith('.js'))
  .map(file => join(app, file))
  .filter(file => statSync(file).isFile());
const page = readFileSync(join(app, 'index.html'), 'utf8');
/**
 * Compresses each file on its own and adds up the sizes, so nothing is gained from text that files
 * share. An empty list gives 0.
 */
const kilobytes = (files: string[]) =>
  files.reduce((sum, file) => sum + gzipSync(readFileSync(file)).length, 0) / 1024;
/**
 * A script belongs to the first bundle if index.html mentions its path below the output folder:
 * with `dist/web` as the folder, `dist/web/js/a.js` is looked up as `/js/a.js`. Scripts that fail
 * this test count as lazy, so no script is in both figures.
 */
const isFirst = (file: string) => page.includes(file.slice(app.length));
report('First bundle, gzip', {
  value: kilobytes(scripts.filter(isFirst)),
  unit: 'KB',
  atMost: FIRST_BUNDLE_LIMIT,
});
report('All lazy chunks, gzip', {
  value: kilobytes(scripts.filter(file => !isFirst(file))),
  unit: 'KB',
});

await browser.close();
process.exit();
