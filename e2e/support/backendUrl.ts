import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { after } from 'node:test';

let backend: ChildProcess | undefined;
// Registered at module level, so that the backend outlives each test.
after(() => backend?.kill());

async function startBackend() {
  const started = spawn(process.execPath, ['--import', 'tsx', 'backend/instances.ts', '1'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  backend = started;
  const [ports] = await once(started.stdout, 'data');
  return `http://localhost:${JSON.parse(String(ports))[0]}`;
}

let url: ReturnType<typeof startBackend> | undefined;

/** Each test file has its own backend. */
export const getBackendUrl = () => (url ??= startBackend());
