// Turns autolinking off for the vendors that are not in this build.
const { getExcludedPackages } = require('./scripts/native/vendors');

const dependencies = {};
for (const platform of ['android', 'ios']) {
  for (const name of getExcludedPackages(platform)) {
    dependencies[name] = { platforms: { ...dependencies[name]?.platforms, [platform]: null } };
  }
}

module.exports = { dependencies };
