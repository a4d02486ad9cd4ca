// Tests and benchmarks load .env.example first, so that a .env cannot point them at a real backend.
import { resolve } from 'node:path';
import { loadEnvFile } from 'node:process';

loadEnvFile(resolve(import.meta.dirname, '../.env.example'));
