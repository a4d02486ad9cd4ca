/*
 * Spawns one child process for all backends and takes its first output as the ports. The process
 * stays on `globalThis`, where `stopBackends` finds it.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import type { Config } from 'jest';

declare global {
  var backends: ChildProcess | undefined;
}

/** Starts one local backend for each Jest worker, and passes the ports in `BACKEND_PORTS`. */
export default async function startBackends({ maxWorkers }: Config) {
  const command = ['--import', 'tsx', 'backend/instances.ts', String(maxWorkers)];
  const backends = spawn('node', command, { stdio: ['pipe', 'pipe', 'inherit'] });
  globalThis.backends = backends;
  const failed = once(backends, 'exit').then(() => {
    throw new Error('The local backend did not start');
  });
  // An exit before any output rejects here instead of waiting forever; a later one is ignored, as
  // the race has settled.
  const [ports] = await Promise.race([once(backends.stdout, 'data'), failed]);
  process.env.BACKEND_PORTS = String(ports);
}
