import { startupConfig } from './device';
import { settings } from './settings';

/** Which realm this build is for, and the switches of its optional providers and features. */
export const buildConfig = { ...settings.build, VELK_REALM: startupConfig.realm };
