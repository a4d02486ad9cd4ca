import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { after, type TestContext } from 'node:test';
import { openPage } from './openPage';

/** Each file of journeys has a backend of its own. */
async function startBackend() {
  const backend = spawn(process.execPath, ['--import', 'tsx', 'backend/instances.ts', '1'], {
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  after(() => backend.kill());
  const [ports] = await once(backend.stdout, 'data');
  return `http://localhost:${JSON.parse(String(ports))[0]}`;
}

let started: ReturnType<typeof startBackend> | undefined;

/** The app as it is built, started anew. The query chooses realm, device and language. */
export async function openApp(
  journey: TestContext,
  { query = '', ...options }: { query?: string } & Parameters<typeof openPage>[2] = {},
) {
  started ??= startBackend();
  return openPage(journey, `${await started}/app/${query}`, options);
}
