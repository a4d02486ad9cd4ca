// `npm run dev`: runs the Metro dev server with reload on save, and the local backend.
import { spawn } from 'node:child_process';
import { install } from './install.mjs';
import { runBackend } from './runBackend.mjs';

await install();
await import('./settings.mjs');

// It would print the URL of the device page, which shows the last build and not the sources.
runBackend({ stdout: 'ignore' });
const host = `localhost:${process.env.PORT ?? 8080}`;
const bundler = spawn('npx', ['expo', 'start', '--web', '--localhost'], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_PUBLIC_HOST: host, VELK_BROWSER_BASE: '' },
});
bundler.on('exit', code => process.exit(code ?? 0));
