/*
 * Checks that Expo's production exports stop when settings are missing, and which settings
 * `describeProblems` lets through. The example file serves twice: as it is, it must be rejected,
 * and with its placeholders filled in it becomes `deployment`, which must pass. The other cases
 * change `deployment` a little and expect exactly the matching complaint.
 */
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { parseEnv } from 'node:util';
import { describeProblems } from '../../scripts/releaseSettings';

const exampleFile = readFileSync('.env.example', 'utf8');
const example = parseEnv(exampleFile);
/**
 * The pattern turns a line such as EXPO_PUBLIC_API_KEY_IOS_PHONE=… into
 * EXPO_PUBLIC_API_KEY_IOS_PHONE=real. The values listed after the spread override those of the
 * file.
 */
const deployment = {
  ...parseEnv(
    exampleFile
      .replaceAll('{host}', 'velk.example')
      .replace(/(_KEY\w*|_APP_ID|_SECRET)=.*/g, '$1=real'),
  ),
  EXPO_PUBLIC_ALLOW_URL_OVERRIDES: 'false',
  EXPO_PUBLIC_FIREBASE_ENABLED: 'false',
  EXPO_PUBLIC_SEARCH_URL: '',
  EXPO_PUBLIC_VIDEO_ANALYTICS_HOST: '',
};

for (const command of [
  'export --platform android --output-dir dist/e2e/release',
  'export:embed --platform ios --dev false --entry-file src/app/index.ts --bundle-output dist/e2e/release.js',
]) {
  test(`expo ${command.split(' ')[0]} stops without settings and names them`, () => {
    // `env` replaces the whole environment, and EXPO_NO_DOTENV keeps Expo from reading .env files,
    // so no setting of the developer's machine hides the error.
    const { status, stdout, stderr } = spawnSync('npx', ['expo', ...command.split(' ')], {
      encoding: 'utf8',
      env: {
        PATH: process.env.PATH,
        NODE_ENV: 'production',
        EXPO_NO_DOTENV: '1',
        EXPO_OFFLINE: '1',
      },
    });
    assert.equal(status, 1);
    assert.match(stdout + stderr, /Missing settings:[\s\S]*EXPO_PUBLIC_API_URL_PRODUCTION/);
  });
}

test('a release accepts real settings and rejects each missing or development one', () => {
  assert.equal(describeProblems(deployment), '');
  assert.match(describeProblems(example), /^Settings with development values:/);

  const cases = [
    ['EXPO_PUBLIC_CHROMECAST_ENABLED', undefined, 'Missing settings'],
    ['EXPO_PUBLIC_API_KEY_IOS_PHONE', '', 'Missing settings'],
    ['EXPO_PUBLIC_XEO_SECRET', 'development-secret-of-32-letters', 'development values'],
    ['EXPO_PUBLIC_LOG_URL', 'http://localhost:8080/log', 'development values'],
    ['EXPO_PUBLIC_ASSET_URL', 'https://{host}/files', 'development values'],
    ['EXPO_PUBLIC_ALLOW_URL_OVERRIDES', 'true', 'development values'],
  ] as const;
  for (const [name, value, problem] of cases) {
    const message = describeProblems({ ...deployment, [name]: value });
    // Anchored at both ends, the pattern allows one heading and one name, so a second reported
    // setting fails the case. `[\w ]*` admits the "Settings with" before "development values".
    assert.match(message, new RegExp(`^[\\w ]*${problem}:\\s+${name}$`));
  }
});

test('a release needs the credential files of each vendor that is switched on', () => {
  // The credentials folder does not exist, so the file must be reported. Its path is made of the
  // folder, the realm and the vendor.
  const env = { ...deployment, VELK_CREDENTIALS_DIR: 'none', EXPO_PUBLIC_VELK_REALM: 'vlk.kest' };
  assert.equal(
    describeProblems({ ...env, EXPO_PUBLIC_FACEBOOK_ANALYTICS_ENABLED: 'true' }),
    'Missing credential files:\n  none/vlk.kest/facebook.json',
  );
});
