const createMetroConfig = require('./scripts/metroConfig');
const { withReleaseSettingsCheck } = require('./scripts/releaseSettings');

module.exports = withReleaseSettingsCheck(createMetroConfig(__dirname));
