import { startupConfig } from './device';
import { settings } from './settings';

export const environmentConfig = {
  ...settings.environment,
  ENVIRONMENT: startupConfig.env ?? settings.environment.ENVIRONMENT,
};

type EnvironmentKey = keyof typeof environmentConfig;

/** The value of a key when it says something: false, 0 and an empty text count as not set. */
export const getEnvVar = <K extends EnvironmentKey>(key: K) => environmentConfig[key] || null;
