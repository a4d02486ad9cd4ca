// `npm start`: the app in a device frame, against the local backend.
import { spawn } from 'node:child_process';
import { install } from './install.mjs';

install();
await import('./settings.mjs');
const { buildWeb } = await import('./webBuild.mjs');
const { waitUntilReady } = await import('./waitUntilReady.mjs');

const port = process.env.PORT ?? '8080';
const address = `http://localhost:${port}`;

console.log('Building the app…');
await buildWeb({ project: '.', out: 'dist/web' });

const backend = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, PORT: port },
});
backend.on('exit', code => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => backend.kill(signal));

await waitUntilReady(`${address}/health`);
console.log(`\nVelk is ready: ${address}\n`);
