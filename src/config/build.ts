import { startupConfig } from './device';
import { getOverrides } from './overrides';
import { findRealmConfig } from './realm/realmConfig';
import { settings } from './settings';

/** The build's realm, and the switches of its optional providers and features. */
export const buildConfig = {
  ...settings.build,
  ...getOverrides('build', settings.build),
  VELK_REALM: startupConfig.realm,
};

/** The build's realm, as `config/realm/realms.js` describes it. */
export const getRealmConfig = () => findRealmConfig(buildConfig.VELK_REALM);
