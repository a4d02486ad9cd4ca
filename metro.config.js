/**
 * Builds Metro's configuration from the inside out, with the release settings check as the
 * outermost wrapper.
 */
const createMetroConfig = require('./scripts/metroConfig');
const withoutVendorCode = require('./scripts/native/withoutVendorCode');
const { withReleaseSettingsCheck } = require('./scripts/releaseSettings');

module.exports = withReleaseSettingsCheck(withoutVendorCode(createMetroConfig(__dirname)));
