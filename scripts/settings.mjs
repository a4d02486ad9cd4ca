// Loads .env, or .env.example if there is none; variables that are already set take precedence.
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { loadEnvFile } from 'node:process';

const root = resolve(import.meta.dirname, '..');
const settingsFile = ['.env', '.env.example']
  .map(name => resolve(root, name))
  .find(file => existsSync(file));

loadEnvFile(settingsFile);
