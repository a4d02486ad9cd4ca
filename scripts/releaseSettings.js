// Keeps a native release build from shipping with missing settings or with the development values.
const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { resolve } = require('node:path');
const { parseEnv } = require('node:util');
const { WarningAggregator, withDangerousMod } = require('expo/config-plugins');
const { readSettings } = require('./native/buildSettings');
const { resolveVendors } = require('./native/vendors');

const example = parseEnv(readFileSync(resolve(__dirname, '../.env.example'), 'utf8'));
const NAMES = Object.keys(example).filter(name => name.startsWith('EXPO_PUBLIC_'));

/** The app cannot start when one of these is empty; an empty value elsewhere is a choice. */
const ESSENTIAL = /^EXPO_PUBLIC_(VELK_|ENVIRONMENT$|API_URL_PRODUCTION|API_KEY_|ASSET_URL)/;
/** The example's value for these is only good for the local backend. */
const DEPLOYMENT_SPECIFIC = /_(URL|HOST|DSN|APP_ID|KEY|SECRET)(_|$)/;
const LOCAL_HOST = /\{host\}|\blocalhost\b|\b127\.0\.0\.1\b/;

function isMissing(name, env) {
  if (ESSENTIAL.test(name)) return !env[name];
  return env[name] === undefined && example[name] !== '';
}

function isDevelopmentValue(name, env) {
  if (!env[name] || !DEPLOYMENT_SPECIFIC.test(name)) return false;
  const resolved = env[name].replace('{host}', env.EXPO_PUBLIC_HOST || '{host}');
  return env[name] === example[name] || LOCAL_HOST.test(resolved);
}

/** Returns a message that names the settings unfit for a release (never their values), if any. */
function describeProblems(env) {
  const groups = {
    'Missing settings': NAMES.filter(name => isMissing(name, env)),
    'Settings with development values': NAMES.filter(name => isDevelopmentValue(name, env)),
    'Missing credential files': resolveVendors(env).flatMap(vendor => vendor.missingFiles),
  };
  return Object.entries(groups)
    .filter(([, names]) => names.length > 0)
    .map(([title, names]) => [`${title}:`, ...names].join('\n  '))
    .join('\n');
}

function assertReleaseSettings() {
  const problems = describeProblems(process.env);
  if (!problems) return;
  if (process.env.ALLOW_DEV_SETTINGS === 'true') {
    console.warn('ALLOW_DEV_SETTINGS is set: this build has development settings. Do not ship it.');
    return;
  }
  throw new Error(
    `This release build needs the settings of your deployment.\n${problems}\n` +
      'Set them in .env (see .env.example), or set ALLOW_DEV_SETTINGS=true for a test build.',
  );
}

/** Extends a Metro config; `expo export` and the Gradle and Xcode bundle steps all use it. */
function withReleaseSettingsCheck(config) {
  const { getTransformOptions } = config.transformer;
  config.transformer.getTransformOptions = (entryPoints, options, ...rest) => {
    // Expo's CLI loads only .env, so a debug build without one gets the example's values here.
    if (options.dev) Object.assign(process.env, readSettings());
    else if (options.platform !== 'web') assertReleaseSettings();
    return getTransformOptions(entryPoints, options, ...rest);
  };
  // Metro caches modules with the settings inlined, so a release could reuse a test build's values.
  const values = JSON.stringify(NAMES.map(name => process.env[name]));
  config.cacheVersion += createHash('sha256').update(values).digest('hex');
  return config;
}

/** An Expo config plugin; a development prebuild only warns, since it also serves debug builds. */
function checkSettingsOnPrebuild(config) {
  const check = modConfig => {
    if (process.env.NODE_ENV === 'production') assertReleaseSettings();
    else if (describeProblems(process.env)) {
      const warning = 'Release builds will fail until .env has the settings of your deployment.';
      WarningAggregator.addWarningForPlatform(modConfig.modRequest.platform, 'settings', warning);
    }
    return modConfig;
  };
  return withDangerousMod(withDangerousMod(config, ['android', check]), ['ios', check]);
}

module.exports = { checkSettingsOnPrebuild, describeProblems, withReleaseSettingsCheck };
