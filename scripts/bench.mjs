// `npm run bench`: runs all benchmarks, or those whose file name contains the given word.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { install } from './install.mjs';

install();
await import('./settings.mjs');

const [filter = ''] = process.argv.slice(2);
const run = (...command) => spawnSync('npx', command, { stdio: 'inherit' }).status === 0;
const files = readdirSync('bench').filter(file => file.includes(filter));

const results = files
  .filter(file => file.endsWith('.mts'))
  .map(file => run('tsx', `bench/${file}`));
if (files.some(file => file.endsWith('.bench.ts'))) {
  results.push(run('jest', '--config', 'bench/jest.config.js', filter));
}
process.exitCode = results.every(Boolean) ? 0 : 1;
