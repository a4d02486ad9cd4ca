import { spawn } from 'node:child_process';

/** Runs the local backend as a child process that exits together with this one. */
export function runBackend({ stdout = 'inherit' } = {}) {
  const backend = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    stdio: ['inherit', stdout, 'inherit'],
  });
  backend.on('exit', code => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => backend.kill(signal));
}
