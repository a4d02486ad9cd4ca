// The pre-commit hook: formats the staged files, and skips any that cannot be formatted.
import { execFileSync, spawnSync } from 'node:child_process';
import { createRequire } from 'node:module';
import { basename, dirname, join } from 'node:path';

const git = (args, options) =>
  execFileSync('git', ['--literal-pathspecs', ...args], { encoding: 'utf8', ...options });
const listChanged = (...args) =>
  git(['diff', '--name-only', '-z', ...args])
    .split('\0')
    .filter(file => /\.([cm]?[jt]sx?|jsonc?|css)$/.test(file));

function format(args, input) {
  const biome = createRequire(import.meta.url).resolve('@biomejs/biome/bin/biome');
  const command = [biome, 'check', '--write', '--linter-enabled=false', '--colors=off', ...args];
  return spawnSync(process.execPath, command, { input, encoding: 'utf8' });
}

function formatFullyStaged(files) {
  format(files.map(file => `./${file}`));
  git(['add', '--update', '--', ...files]);

  // `git commit <paths>` commits a temporary index, and the real one would keep the old content.
  const index = process.env.GIT_INDEX_FILE ?? '';
  if (basename(index).startsWith('next-index-')) {
    const env = { ...process.env, GIT_INDEX_FILE: join(dirname(index), 'index.lock') };
    git(['add', '--update', '--', ...files], { env });
  }
}

/** Formats the copy in the index only, so that unstaged changes stay out of the commit. */
function formatPartlyStaged(file) {
  const [mode, blob] = git(['ls-files', '--stage', '--', file]).split(' ');
  const { status, stdout } = format([`--stdin-file-path=${file}`], git(['cat-file', 'blob', blob]));
  if (status !== 0 || !stdout) return;
  const formatted = git(['hash-object', '-w', '--stdin'], { input: stdout }).trim();
  git(['update-index', '--cacheinfo', mode, formatted, file]);
}

try {
  const staged = listChanged('--cached', '--diff-filter=ACMR');
  const unstaged = new Set(listChanged());
  const fullyStaged = staged.filter(file => !unstaged.has(file));
  if (fullyStaged.length > 0) formatFullyStaged(fullyStaged);
  for (const file of staged) if (unstaged.has(file)) formatPartlyStaged(file);
} catch (error) {
  console.warn(`The staged files were not formatted: ${error.message.split('\n')[0]}`);
}
