/*
 * Runs the real commit hook in temporary Git repositories, and compares what lands in the commit
 * with what stays in the working tree. `createRepository` gives each test its own repository with
 * the hook installed; the test then stages files, commits, and reads the result back with `git
 * show`. Relative paths are resolved from the current folder, so the tests must start in the
 * project's root.
 */
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type TestContext, test } from 'node:test';

/**
 * The accent and the tick would reveal a hook that garbles non-ASCII text.
 */
const UNFORMATTED = 'export const  a = "é ✓"\n';
const FORMATTED = "export const a = 'é ✓';\n";

function createRepository(context: TestContext) {
  const cwd = mkdtempSync(join(tmpdir(), 'velk-hook-'));
  context.after(() => rmSync(cwd, { recursive: true }));
  // Without HOME and GIT_* variables, the developer's own Git settings do not apply.
  const env = { PATH: process.env.PATH, NODE_ENV: process.env.NODE_ENV };
  // This throws on a non-zero exit code, so a commit that the hook blocks fails the test without
  // an assertion.
  const run = (command: string, ...args: string[]) =>
    execFileSync(command, args, { cwd, env, encoding: 'utf8', stdio: 'pipe' });
  // With no Git settings of the developer in reach, a commit needs its author given here.
  const git = (...args: string[]) =>
    run('git', '-c', 'user.name=Test', '-c', 'user.email=test@velk.example', ...args);

  for (const file of ['scripts/formatStaged.mjs', 'biome.json', '.gitignore']) {
    cpSync(file, join(cwd, file));
  }
  symlinkSync(resolve('node_modules'), join(cwd, 'node_modules'));
  // The hook's installer runs inside the new repository, so that has to exist first.
  git('init');
  run('node', resolve('scripts/installGitHook.mjs'));
  return {
    git,
    path: (file: string) => join(cwd, file),
    stage(file: string, content: string) {
      writeFileSync(join(cwd, file), content);
      git('add', file);
    },
  };
}

test('the hook formats what is staged and leaves unstaged changes out', context => {
  const { git, path, stage } = createRepository(context);
  const withUnstagedLine = `${UNFORMATTED}export const  b = 2\n`;
  // The space in the name checks that the hook passes file names on intact.
  stage('whole file.ts', UNFORMATTED);
  stage('partial.ts', UNFORMATTED);
  writeFileSync(path('partial.ts'), withUnstagedLine);
  git('commit', '-m', 'test');

  assert.equal(git('show', 'HEAD:whole file.ts'), FORMATTED);
  assert.equal(git('show', 'HEAD:partial.ts'), FORMATTED);
  assert.equal(readFileSync(path('partial.ts'), 'utf8'), withUnstagedLine);

  // A commit by path takes the file from the working tree, not from the index, so both lines are
  // committed and formatted. The status then lists only partial.ts, whose ' M' means a change that
  // is not staged.
  writeFileSync(path('whole file.ts'), withUnstagedLine);
  git('commit', '-m', 'by path', 'whole file.ts');
  assert.equal(git('show', 'HEAD:whole file.ts'), `${FORMATTED}export const b = 2;\n`);
  assert.equal(git('status', '--porcelain', '--untracked-files=no'), ' M partial.ts\n');
});

test('neither a syntax error nor missing packages block a commit', context => {
  const { git, path, stage } = createRepository(context);
  stage('whole.ts', 'const = {');
  stage('partial.ts', 'const = {');
  writeFileSync(path('partial.ts'), FORMATTED);
  git('commit', '-m', 'broken');
  assert.equal(git('show', 'HEAD:partial.ts'), 'const = {');

  // This removes only the link, not the project's packages.
  rmSync(path('node_modules'));
  stage('whole.ts', UNFORMATTED);
  git('commit', '-m', 'no packages');
  assert.equal(git('show', 'HEAD:whole.ts'), UNFORMATTED);
});
