// `npm run bench`: runs all benchmarks, or those whose file name contains the given word, and prints
// their figures in one table.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { install } from './install.mjs';

// The settings are imported dynamically because a static import would run before the installation
// has finished.
await install();
await import('./testSettings.mjs');

// bench/report.ts appends one JSON line per figure.
process.env.BENCH_RESULTS = resolve('dist/bench.jsonl');
mkdirSync('dist', { recursive: true });
// Figures are appended, so those of an earlier run would otherwise show up again.
writeFileSync(process.env.BENCH_RESULTS, '');

/**
 * Without an argument the filter is empty, which every file name includes.
 */
const [filter = ''] = process.argv.slice(2);
const run = (...command) => spawnSync('npx', command, { stdio: 'inherit' }).status === 0;
const files = readdirSync('bench').filter(file => file.includes(filter));

/**
 * The filter runs each script as a side effect and keeps those that failed, so one failure does
 * not stop the rest.
 */
const failures = files.filter(file => file.endsWith('.mts') && !run('tsx', `bench/${file}`));
// Jest runs its benchmarks in one go, so they count as a single failure.
if (files.some(file => file.endsWith('.bench.ts'))) {
  if (!run('jest', '--config', 'bench/jest.config.js', filter)) failures.push('*.bench.ts');
}

printTable(readFileSync(process.env.BENCH_RESULTS, 'utf8').split('\n').filter(Boolean));
if (failures.length > 0) console.error(`Did not finish: ${failures.join(', ')}`);
process.exitCode = failures.length > 0 ? 1 : 0;

function printTable(lines) {
  const header = ['figure', 'result', 'at most', '', ''];
  // Cells follow the key order of each JSON line, and must be strings to be measured and padded.
  const rows = [header, ...lines.map(line => Object.values(JSON.parse(line)))];
  const widths = header.map((_, column) => Math.max(...rows.map(row => row[column].length)));
  const format = row => row.map((cell, column) => cell.padEnd(widths[column])).join('  ');
  console.log(`\n${rows.map(row => format(row).trimEnd()).join('\n')}`);
}
