import { settings } from './settings';

export type ApiEnvironment = keyof typeof settings.api.url;

export const apiConfig = {
  url: settings.api.url,
  /** The realm in the names of realtime channels, whatever realm the build is for. */
  realm: 'vlk.sandbox',
};

export const isApiEnvironment = (name: string | null | undefined): name is ApiEnvironment =>
  name != null && Object.hasOwn(apiConfig.url, name);
