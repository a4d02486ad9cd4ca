const { existsSync } = require('node:fs');
const { resolve } = require('node:path');
const {
  createRunOncePlugin,
  WarningAggregator,
  withDangerousMod,
  withPlugins,
  withPodfile,
  withSettingsGradle,
} = require('expo/config-plugins');
const { root } = require('./buildSettings');
const { getExcludedPackages, resolveVendors } = require('./vendors');

/** Expo links its own kind of module without reading react-native.config.js. */
function getExcludedExpoModules(platform) {
  const names = platform === 'ios' ? ['ios', 'apple'] : [platform];
  return getExcludedPackages(platform).filter(name => {
    const manifest = resolve(root, 'node_modules', name, 'expo-module.config.json');
    return existsSync(manifest) && require(manifest).platforms.some(item => names.includes(item));
  });
}

/** Each pattern also matches its own replacement, so a second prebuild updates the list. */
function replaceIn(file, pattern, replacement) {
  if (!pattern.test(file.contents)) throw new Error(`${file.path} does not match ${pattern}`);
  file.contents = file.contents.replace(pattern, replacement);
}

const withoutIosModules = config =>
  withPodfile(config, modConfig => {
    const list = JSON.stringify(getExcludedExpoModules('ios'));
    replaceIn(modConfig.modResults, /use_expo_modules!.*/, `use_expo_modules!(exclude: ${list})`);
    return modConfig;
  });

const withoutAndroidModules = config =>
  withSettingsGradle(config, modConfig => {
    const modules = getExcludedExpoModules('android');
    // An empty list would become an `--exclude` option without a value.
    const list = modules.length > 0 ? JSON.stringify(modules) : 'null';
    replaceIn(
      modConfig.modResults,
      /(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/,
      `expoAutolinking.exclude = ${list}\nexpoAutolinking.useExpoModules()`,
    );
    return modConfig;
  });

const warnOfMissingFiles = (vendors, platform) => config =>
  withDangerousMod(config, [
    platform,
    modConfig => {
      for (const { name, missingFiles } of vendors) {
        if (missingFiles.length === 0) continue;
        const warning = `Left out of this build. Missing: ${missingFiles.join(', ')}`;
        WarningAggregator.addWarningForPlatform(platform, name, warning);
      }
      return modConfig;
    },
  ]);

/** Prebuild applies the plugins of some installed packages unasked, unless they have already run. */
const skipPlugin = name => createRunOncePlugin(config => config, name);

/** An Expo config plugin: sets up the vendors of this build and keeps the others out. */
module.exports = function withVendors(config, app) {
  const vendors = resolveVendors();
  return withPlugins(config, [
    ...vendors.flatMap(vendor =>
      vendor.isIncluded ? vendor.getPlugins(app) : vendor.unaskedPlugins.map(skipPlugin),
    ),
    withoutAndroidModules,
    withoutIosModules,
    warnOfMissingFiles(vendors, 'android'),
    warnOfMissingFiles(vendors, 'ios'),
  ]);
};
