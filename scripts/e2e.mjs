// `npm run e2e`: runs all end-to-end tests, or those whose path contains all the given words.
import './testSettings.mjs';
import { readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join, resolve } from 'node:path';
import { run } from 'node:test';
import { spec } from 'node:test/reporters';
import { findChromium } from './chromium.mjs';
import { buildWeb } from './webBuild.mjs';

const folder = resolve(import.meta.dirname, '../e2e');
const words = process.argv.slice(2);
/**
 * Without any words, `every` is true for each path, so the whole suite runs.
 */
const files = readdirSync(folder, { recursive: true })
  .filter(file => file.endsWith('.e2e.ts') && words.every(word => file.includes(word)))
  .map(file => join(folder, file))
  // This one takes the longest, and would otherwise still run when the others have ended.
  .sort((a, b) => b.includes('nativeApp') - a.includes('nativeApp'));
if (files.length === 0) {
  console.error(`No test's path contains all of: ${words.join(', ')}`);
  process.exit(1);
}

// Both variables must be set before `run`, whose test processes inherit them. `NODE_OPTIONS` loads
// tsx there, without which the `.ts` test files' imports would fail; it no longer affects this
// process.
process.env.CHROMIUM_PATH = findChromium() ?? '';
process.env.NODE_OPTIONS = '--import tsx';

/**
 * Searches the text of the selected tests, so a build is made only if one of them names its
 * helper. A test that reaches a helper through another module must still contain that name.
 */
const isUsed = helper => files.some(file => readFileSync(file, 'utf8').includes(helper));
if (['openApp', 'openPlayerSection', '#screen'].some(isUsed)) await buildWeb({ out: 'dist/web' });
if (isUsed('openHarness')) {
  const harness = { project: 'e2e/navigation/app', out: 'dist/e2e/navigation' };
  process.env.HARNESS_FOLDER = await buildWeb(harness);
}
if (isUsed('GALLERY_FOLDER')) {
  const gallery = { project: 'e2e/gallery', out: 'dist/e2e/gallery' };
  process.env.GALLERY_FOLDER = await buildWeb(gallery);
}

let passed = 0;
let failed = 0;
/**
 * A quarter of the cores, rounded up: 10 cores give 3 test files at a time, and 1 core still gives
 * 1.
 */
const tests = run({ files, concurrency: Math.ceil(availableParallelism() / 4) });
tests.on('test:pass', () => (passed += 1));
tests.on('test:fail', () => (failed += 1));
tests.compose(spec).pipe(process.stdout);
// Printing on exit puts the totals below the reporter's output.
tests.on('end', () => {
  process.exitCode = failed > 0 ? 1 : 0;
  process.on('exit', () => console.log(`${passed} passed, ${failed} failed`));
});
