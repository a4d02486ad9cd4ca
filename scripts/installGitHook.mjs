// Installs the pre-commit hook during `npm install`, unless the developer has hooks set up already.
import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

// The hook outlives branch switches, so it tolerates a checkout without the script.
const HOOK = `#!/bin/sh
[ -f scripts/formatStaged.mjs ] && node scripts/formatStaged.mjs
exit 0
`;

const git = (...args) => spawnSync('git', args, { encoding: 'utf8' }).stdout?.trim();

const hook = existsSync('.git') && git('rev-parse', '--git-path', 'hooks/pre-commit');
if (hook && !existsSync(hook) && !git('config', 'core.hooksPath')) {
  try {
    mkdirSync(dirname(hook), { recursive: true });
    writeFileSync(hook, HOOK, { mode: 0o755 });
  } catch (error) {
    console.warn(`The pre-commit hook was not installed: ${error.message}`);
  }
}
