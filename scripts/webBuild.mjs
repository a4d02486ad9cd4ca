// Builds the web app, or a test harness that renders parts of it.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { cp, mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import sharp from 'sharp';
import { realms } from '../src/config/realm/realms.js';
import './settings.mjs';

const root = resolve(import.meta.dirname, '..');
const APP_SOURCES = [
  'src',
  'public',
  'package-lock.json',
  'app.config.js',
  'babel.config.js',
  'metro.config.js',
  'scripts/metroConfig.js',
  'scripts/chunks',
  'scripts/native',
  'scripts/webBuild.mjs',
];

/** The most that the page may load before the splash, in KB after gzip. */
export const FIRST_BUNDLE_LIMIT = 255;

/** Exports the project to `out`, unless its sources and settings are unchanged. */
export async function buildWeb({ project: projectPath = '.', out: outPath }) {
  const project = resolve(root, projectPath);
  const out = resolve(root, outPath);
  const hashFile = join(out, '.build-hash');
  const sources = project === root ? APP_SOURCES : [...APP_SOURCES, project];
  const settings = sha256(
    JSON.stringify(
      Object.entries(process.env)
        .filter(([name]) => /^(EXPO_PUBLIC|VELK)_/.test(name))
        .sort(),
    ),
  );
  const inputs = createHash('sha256').update(settings);
  for (const source of sources) await addToHash(inputs, resolve(root, source));
  const buildHash = inputs.digest('hex');
  if (existsSync(hashFile) && (await readFile(hashFile, 'utf8')) === buildHash) return out;

  // Metro caches transformed code with the settings inlined, so each set of settings has its own cache.
  const cacheDir = join(tmpdir(), `velk-build-${settings.slice(0, 12)}`);
  await mkdir(cacheDir, { recursive: true });
  // The export goes to a temporary folder, so that the old build is served until it is complete.
  const next = `${out}-${process.pid}`;
  await run(
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', next],
    project,
    cacheDir,
  );
  if (project === root) await describeBuildInPage(join(next, 'index.html'));
  // Expo copies only the project's own public folder, but test projects show the realms' logos too.
  if (project !== root)
    await cp(join(root, 'public/realms'), join(next, 'realms'), { recursive: true });
  await shrinkIcons(next);
  await compressScripts(next);
  await writeFile(join(next, basename(hashFile)), buildHash);
  await rm(out, { recursive: true, force: true });
  await rename(next, out);
  return out;
}

/** The launch screen shows the realm's logo before any of the app's code has loaded. */
async function describeBuildInPage(page) {
  const build = {
    base: process.env.VELK_BROWSER_BASE ?? '/app',
    realm: process.env.EXPO_PUBLIC_VELK_REALM,
    allowUrlOverrides: process.env.EXPO_PUBLIC_ALLOW_URL_OVERRIDES === 'true',
    names: Object.fromEntries(Object.entries(realms).map(([realm, { name }]) => [realm, name])),
  };
  const html = await readFile(page, 'utf8');
  await writeFile(
    page,
    html.replace('/* BUILD */ null', () => JSON.stringify(build)),
  );
}

/** The browser decodes the tab's icon while the app starts, which takes 30 ms at an app icon's size. */
async function shrinkIcons(folder) {
  for (const realm of Object.keys(realms)) {
    const icon = join(folder, 'realms', realm, 'icon.png');
    await writeFile(icon, await sharp(icon).resize(64).png().toBuffer());
  }
}

/** The backend sends these copies, as a host of the app would. */
async function compressScripts(folder) {
  for (const name of await readdir(folder, { recursive: true })) {
    const file = join(folder, name);
    if (name.endsWith('.js')) await writeFile(`${file}.gz`, gzipSync(await readFile(file)));
  }
}

const sha256 = text => createHash('sha256').update(text).digest('hex');

async function addToHash(hash, path) {
  if ((await stat(path)).isFile()) {
    hash.update(path).update(await readFile(path));
    return;
  }
  for (const name of (await readdir(path)).sort()) {
    if (name !== '.expo' && !/\.test\.tsx?$/.test(name)) await addToHash(hash, join(path, name));
  }
}

function run(command, args, cwd, cacheDir) {
  return new Promise((done, fail) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, EXPO_OFFLINE: '1', CI: '1', TMPDIR: cacheDir },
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
