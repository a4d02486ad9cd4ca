// The build's settings: .env, or the example as it stands. What the caller's environment sets wins.
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { loadEnvFile } from 'node:process';

const root = resolve(import.meta.dirname, '..');
export const settingsFile = ['.env', '.env.example']
  .map(name => resolve(root, name))
  .find(file => existsSync(file));

loadEnvFile(settingsFile);
