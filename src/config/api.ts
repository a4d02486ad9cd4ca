import { settings } from './settings';

export type ApiEnvironment = keyof typeof settings.api.url;

export const apiConfig = {
  url: settings.api.url,
  /** Realtime channel names use this realm in every build. */
  realm: 'vlk.sandbox',
};

/** The hosted search index's account. */
export const SEARCH_CONFIG = settings.search;

export const isApiEnvironment = (name: string | null | undefined): name is ApiEnvironment =>
  name != null && Object.hasOwn(apiConfig.url, name);
