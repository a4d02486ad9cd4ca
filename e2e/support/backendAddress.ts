import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { after } from 'node:test';

let backend: ChildProcess | undefined;
// Said here and not within a journey, at whose end it would be done.
after(() => backend?.kill());

async function startBackend() {
  const started = spawn(process.execPath, ['--import', 'tsx', 'backend/instances.ts', '1'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  backend = started;
  const [ports] = await once(started.stdout, 'data');
  return `http://localhost:${JSON.parse(String(ports))[0]}`;
}

let address: ReturnType<typeof startBackend> | undefined;

/** Each file of journeys has a backend of its own. */
export const backendAddress = () => (address ??= startBackend());
