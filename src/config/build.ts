import { startupConfig } from './device';
import { getOverrides } from './overrides';
import { settings } from './settings';

/** The build's realm, and the switches of its optional providers and features. */
export const buildConfig = {
  ...settings.build,
  ...getOverrides('build', settings.build),
  VELK_REALM: startupConfig.realm,
};
