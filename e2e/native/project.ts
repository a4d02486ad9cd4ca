// Generates the Android and iOS projects in a temporary folder, as far as Node alone can.
import { execFile } from 'node:child_process';
import { cp, mkdir, mkdtemp, readFile, rm, symlink, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import type { TestContext } from 'node:test';
import { parseEnv, promisify } from 'node:util';

export type Platform = 'android' | 'ios';

const ROOT = resolve(__dirname, '../..');
const COPIED = ['package.json', 'app.config.js', 'react-native.config.js', 'firebase.json'];
const LINKED = ['node_modules', 'public', 'scripts', 'src'];

interface Options {
  realm: string;
  /** The build switches to turn on, besides those of .env.example. */
  switches?: string[];
  /** The contents of the credential files, by name. */
  credentials?: Record<string, string>;
}

export async function createProject(test: TestContext, options: Options) {
  const { realm, switches = [], credentials = {} } = options;
  const folder = await mkdtemp(join(tmpdir(), 'velk-native-'));
  test.after(() => rm(folder, { recursive: true, force: true }));
  for (const name of COPIED) await cp(join(ROOT, name), join(folder, name));
  for (const name of LINKED) await symlink(join(ROOT, name), join(folder, name));
  await mkdir(join(folder, 'credentials', realm), { recursive: true });
  for (const [name, contents] of Object.entries(credentials)) {
    await writeFile(join(folder, 'credentials', realm, name), contents);
  }

  const env: NodeJS.ProcessEnv = {
    ...parseEnv(await readFile(join(ROOT, '.env.example'), 'utf8')),
    ...Object.fromEntries(switches.map(name => [`EXPO_PUBLIC_${name}`, 'true'])),
    EXPO_PUBLIC_VELK_REALM: realm,
    VELK_CREDENTIALS_DIR: join(folder, 'credentials'),
    ALLOW_DEV_SETTINGS: 'true',
    EXPO_OFFLINE: '1',
    CI: '1',
    NODE_ENV: 'development',
    PATH: process.env.PATH,
  };

  const run = (script: string, args: string[], cwd = folder) =>
    promisify(execFile)(process.execPath, [join(ROOT, 'node_modules', script), ...args], {
      cwd,
      env,
      maxBuffer: Number.POSITIVE_INFINITY,
    });
  const autolink = async (...args: string[]) =>
    JSON.parse((await run('expo/bin/autolinking', [...args, '--json'])).stdout);
  const read = (path: string) => readFile(join(folder, path), 'utf8');

  return {
    read,

    /** Returns the command's output. */
    async prebuild() {
      const { stdout, stderr } = await run('expo/bin/cli', ['prebuild', '--no-install']);
      return stdout + stderr;
    },

    /** Runs both kinds of autolinking with the arguments of the generated Gradle file or Podfile. */
    async getLinkedPackages(platform: Platform): Promise<string[]> {
      const script = await read(platform === 'ios' ? 'ios/Podfile' : 'android/settings.gradle');
      const excluded: string[] = JSON.parse(script.match(/exclude(?::| =) (\[.*\])/)?.[1] ?? '[]');
      const [{ dependencies }, { modules }] = await Promise.all([
        autolink('react-native-config', '--platform', platform),
        autolink(
          'resolve',
          ...['--platform', platform === 'ios' ? 'apple' : platform],
          ...excluded.flatMap(name => ['--exclude', name]),
        ),
      ]);
      const expoModules = modules.map(({ packageName }: { packageName: string }) => packageName);
      return [...Object.keys(dependencies), ...expoModules];
    },

    /** Returns the native modules that are installed in more than one version. */
    getDuplicates: async () => (await autolink('verify')).duplicates,

    /** Generates the native interfaces of the linked libraries, and returns the log. */
    async codegen(platform: Platform) {
      const output = join(folder, 'codegen', platform);
      // Codegen takes the libraries from this file, which Gradle and CocoaPods write in a real build.
      const linked = join(output, 'build/generated/autolinking/autolinking.json');
      const config = await autolink('react-native-config', '--platform', platform);
      await mkdir(dirname(linked), { recursive: true });
      await writeFile(linked, JSON.stringify(config));
      const args = ['--path', folder, '--targetPlatform', platform, '--outputPath', output];
      return (await run('react-native/scripts/generate-codegen-artifacts.js', args)).stdout;
    },

    /** Bundles the app with this project's settings, and returns the paths of its modules. */
    async bundle(platform: Platform): Promise<string[]> {
      const output = join(folder, `${platform}.js`);
      await run(
        'expo/bin/cli',
        [
          'export:embed',
          ...['--platform', platform, '--dev', 'false', '--minify', 'false'],
          ...['--bundle-output', output, '--sourcemap-output', `${output}.map`],
        ],
        ROOT,
      );
      return JSON.parse(await read(`${platform}.js.map`)).sources;
    },
  };
}
