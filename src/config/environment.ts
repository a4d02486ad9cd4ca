import { startupConfig } from './device';
import { getOverrides } from './overrides';
import { settings } from './settings';

export const environmentConfig = {
  ...settings.environment,
  ...getOverrides('build', settings.environment),
  ENVIRONMENT: startupConfig.env ?? settings.environment.ENVIRONMENT,
};

type EnvironmentKey = keyof typeof environmentConfig;

/** Returns the key's value, or null if it is false, 0 or an empty string. */
export const getEnvVar = <K extends EnvironmentKey>(key: K) => environmentConfig[key] || null;
