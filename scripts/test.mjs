// `npm test`: installs what is missing and runs everything. Its last line counts what passed.
import { spawn } from 'node:child_process';
import { readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { install } from './install.mjs';

install();
await import('./settings.mjs');
const { findChromium } = await import('./chromium.mjs');
const chromium = findChromium();
if (chromium) process.env.CHROMIUM_PATH = chromium;

/** Runs a command to its end and prints what it said if it failed. */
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
    child.on('close', code => {
      const ok = code === 0;
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (!ok) console.log(output);
      resolve({ ok, output });
    });
  });
}

const one = async result => ((await result).ok ? [1, 0] : [0, 1]);
/** The counts that a runner gives; a runner that broke down before counting has failed once. */
const counted = ({ ok }, passed, failed) => [passed, ok ? failed : Math.max(failed, 1)];

async function unitTests() {
  const report = join(tmpdir(), `velk-unit-${process.pid}.json`);
  const result = await run('unit tests', 'npx', 'jest', '--ci', '--json', `--outputFile=${report}`);
  const { numPassedTests = 0, numFailedTests = 0 } = JSON.parse(
    await readFile(report, 'utf8').catch(() => '{}'),
  );
  await rm(report, { force: true });
  return counted(result, numPassedTests, numFailedTests);
}

async function journeys() {
  const result = await run('journeys in the browser', 'node', 'scripts/e2e.mjs');
  const [, passed = 0, failed = 0] = result.output.match(/(\d+) passed, (\d+) failed\s*$/) ?? [];
  return counted(result, Number(passed), Number(failed));
}

const exported = (...platforms) =>
  run(
    `${platforms.join(' and ')} bundles`,
    'npx',
    'expo',
    'export',
    ...platforms.flatMap(platform => ['--platform', platform]),
    '--output-dir',
    'dist/devices',
  );

const inOrder = async steps => {
  const counts = [];
  for (const step of steps) counts.push(await step());
  return counts;
};

const counts = (
  await Promise.all([
    inOrder([
      () => one(run('types', 'npx', 'tsc', '--noEmit')),
      () => one(run('lint and format', 'npx', 'biome', 'check')),
      () => one(run('layers', 'node', 'scripts/checkLayers.mjs')),
      unitTests,
    ]),
    inOrder([() => one(exported('android', 'ios')), journeys]),
  ])
).flat();

const [passed, failed] = [0, 1].map(side => counts.reduce((sum, count) => sum + count[side], 0));
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
