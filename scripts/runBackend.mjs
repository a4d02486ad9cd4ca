import { spawn } from 'node:child_process';

/** The local backend, for as long as this process runs. It says where it can be reached. */
export function runBackend() {
  const backend = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    stdio: 'inherit',
  });
  backend.on('exit', code => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => backend.kill(signal));
}
