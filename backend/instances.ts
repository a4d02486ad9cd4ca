/**
 * Several independent backends in one process, for tests that run side by side:
 * `node --import tsx backend/instances.ts 4` prints their ports as a JSON list once all are ready.
 */
import '../scripts/settings.mjs';
import { createBackend } from './server';

const count = Number(process.argv[2] || 1);
Promise.all(Array.from({ length: count }, () => createBackend().listen())).then(ports =>
  console.log(JSON.stringify(ports)),
);

// Whoever started them holds the other end, so they never outlive an interrupted test run.
process.stdin.on('end', () => process.exit()).resume();
