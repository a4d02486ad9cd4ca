/**
 * Starts several independent backends in one process, for tests that run in parallel.
 * `node --import tsx backend/instances.ts 4` prints their ports as a JSON list once all are ready.
 */
import '../scripts/testSettings.mjs';
import { createBackend } from './server';

const count = Number(process.argv[2] || 1);
Promise.all(Array.from({ length: count }, () => createBackend().listen())).then(ports =>
  console.log(JSON.stringify(ports)),
);

// Stdin closes when the parent process ends, so the backends never outlive an interrupted run.
process.stdin.on('end', () => process.exit()).resume();
