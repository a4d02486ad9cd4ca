// `npm test`: installs missing dependencies, runs every check, and prints the totals last.
import { spawn } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { install } from './install.mjs';

await install();
// Runs before any check is spawned, since the children inherit process.env. Variables that are
// already set win over an env file loaded later, so a .env read by a child cannot replace these
// values.
await import('./testSettings.mjs');
/**
 * A static import would be evaluated before install() had run, so this one has to stay dynamic and
 * below it.
 */
const { findChromium } = await import('./chromium.mjs');
const chromium = findChromium();
if (chromium) process.env.CHROMIUM_PATH = chromium;
// The Android and iOS bundles are only exported to prove that they build.
process.env.ALLOW_DEV_SETTINGS = 'true';

/** Runs a command and prints its output only if it fails. */
function run(name, command, ...args) {
  const started = Date.now();
  return new Promise(resolve => {
    const child = spawn(command, args, { stdio: ['ignore', 'pipe', 'pipe'] });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', data => {
        output += data;
      });
    }
    // Waits for `close` rather than `exit`, because only then have both output streams ended and
    // `output` is complete. A failed command resolves with ok: false instead of rejecting, so the
    // remaining checks still run.
    child.on('close', code => {
      const ok = code === 0;
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (!ok) console.log(output);
      resolve({ ok, output });
    });
  });
}

/**
 * Turns a check without counts of its own into one [passed, failed] pair, the form in which all
 * results are summed at the end.
 */
const countAsOne = async result => ((await result).ok ? [1, 0] : [0, 1]);
/** A runner that crashed before reporting its counts is counted as one failure. */
const toCounts = ({ ok }, passed, failed) => [passed, ok ? failed : Math.max(failed, 1)];

async function runUnitTests() {
  const report = join(tmpdir(), `velk-unit-${process.pid}.json`);
  const result = await run('unit tests', 'npx', 'jest', '--ci', '--json', `--outputFile=${report}`);
  // Without a report, both counts default to 0, and toCounts then turns the failed run into [0,
  // 1].
  const { numPassedTests = 0, numFailedTests = 0 } = JSON.parse(
    await readFile(report, 'utf8').catch(() => '{}'),
  );
  await rm(report, { force: true });
  return toCounts(result, numPassedTests, numFailedTests);
}

async function runE2eTests() {
  const result = await run('end-to-end tests', 'node', 'scripts/e2e.mjs');
  // Reads the totals from the very end of the output: "12 passed, 1 failed" gives [12, 1]. Without
  // such a line both counts are 0.
  const [, passed = 0, failed = 0] = result.output.match(/(\d+) passed, (\d+) failed\s*$/) ?? [];
  return toCounts(result, Number(passed), Number(failed));
}

const exportBundles = (...platforms) =>
  run(
    `${platforms.join(' and ')} bundles`,
    'npx',
    'expo',
    'export',
    ...platforms.flatMap(platform => ['--platform', platform]),
    '--output-dir',
    'dist/devices',
  );

/**
 * Takes functions rather than promises, so that a step starts only when the previous one has
 * finished.
 */
const runInSequence = async steps => {
  const counts = [];
  for (const step of steps) counts.push(await step());
  return counts;
};

/**
 * The two sequences run side by side. Each yields a list of pairs, and flat() removes one level,
 * which leaves a single list of pairs.
 */
const counts = (
  await Promise.all([
    runInSequence([
      () => countAsOne(run('types', 'npx', 'tsc', '--noEmit')),
      () => countAsOne(run('lint and format', 'npx', 'biome', 'check')),
      () => countAsOne(run('layers', 'node', 'scripts/checkLayers.mjs')),
      runUnitTests,
    ]),
    runInSequence([() => countAsOne(exportBundles('android', 'ios')), runE2eTests]),
  ])
).flat();

/**
 * Column 0 holds the passes and column 1 the failures: [[1, 0], [40, 2]] adds up to 41 passed, 2
 * failed.
 */
const [passed, failed] = [0, 1].map(column =>
  counts.reduce((sum, count) => sum + count[column], 0),
);
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
