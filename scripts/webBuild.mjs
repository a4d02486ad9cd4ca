// Builds a web app of this project: the app itself, or a harness that draws parts of it.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import './settings.mjs';

const root = resolve(import.meta.dirname, '..');
const SHARED = [
  'src',
  'public',
  'package-lock.json',
  'app.config.js',
  'babel.config.js',
  'scripts/metroConfig.js',
  'scripts/chunks',
];

/** Leaves the page in `out`, and builds nothing when what it is made of has not changed. */
export async function buildWeb({ project: projectPath = '.', out: outPath }) {
  const project = resolve(root, projectPath);
  const out = resolve(root, outPath);
  const mark = join(out, '.made-of');
  const sources = project === root ? SHARED : [...SHARED, project];
  const settings = hashOf(
    JSON.stringify(
      Object.entries(process.env)
        .filter(([name]) => /^(EXPO_PUBLIC|VELK)_/.test(name))
        .sort(),
    ),
  );
  const madeOf = createHash('sha256').update(settings);
  for (const source of sources) await addTo(madeOf, resolve(root, source));
  const now = madeOf.digest('hex');
  if (existsSync(mark) && (await readFile(mark, 'utf8')) === now) return out;

  // The bundler keeps what it has transformed, settings and all: other settings need another store.
  const store = join(tmpdir(), `velk-build-${settings.slice(0, 12)}`);
  await mkdir(store, { recursive: true });
  // Whoever has the old page open keeps it until the new one is whole.
  const next = `${out}-${process.pid}`;
  await run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', next], project, store);
  await writeFile(join(next, basename(mark)), now);
  await rm(out, { recursive: true, force: true });
  await rename(next, out);
  return out;
}

const hashOf = text => createHash('sha256').update(text).digest('hex');

async function addTo(hash, path) {
  if ((await stat(path)).isFile()) {
    hash.update(path).update(await readFile(path));
    return;
  }
  for (const name of (await readdir(path)).sort()) {
    if (name !== '.expo' && !/\.test\.tsx?$/.test(name)) await addTo(hash, join(path, name));
  }
}

function run(command, args, cwd, store) {
  return new Promise((done, fail) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', TMPDIR: store },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    child.stdout.on('data', data => (output += data));
    child.stderr.on('data', data => (output += data));
    child.on('error', fail);
    child.on('close', code =>
      code === 0 ? done(output) : fail(new Error(`${command} ${args.join(' ')}\n${output}`)),
    );
  });
}
