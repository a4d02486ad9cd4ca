/*
 * Holds the process-wide services that API clients reach without being handed them. `init` must
 * run before the getters or `http` are used; until then they throw. A later `init` replaces both
 * the instance and the search client.
 */
import { SEARCH_CONFIG } from '@/config/api';
import { openSearchIndex } from '@/platform/search';
import type { SearchIndex } from '@/platform/search/types';
import type { Http } from '@/services/http/Http';
import type { Realm } from '@/services/realm/Realm';

interface Instance {
  readonly httpService: Http;
  readonly realmService: Realm;
}

let services: { instance: Instance; searchClient: SearchIndex } | undefined;

function getServices() {
  if (!services)
    throw new Error('ApiDependencyManager was used before DependencyManager.setup() finished');
  return services;
}

/** Gives API clients the current HTTP client, the realm service and the search client. */
export const ApiDependencyManager = {
  init(instance: Instance) {
    const { APP_ID, APP_KEY, url } = SEARCH_CONFIG;
    // The index name is fixed here from the realm's name at this moment.
    const index = `prod-${instance.realmService.data.name}-livestreaming-events`;
    services = {
      instance,
      searchClient: openSearchIndex({ appId: APP_ID, key: APP_KEY, url, index }),
    };
  },

  get instance() {
    return getServices().instance;
  },

  get searchClient() {
    return getServices().searchClient;
  },
};

/**
 * Call this for each use instead of keeping the result, as an environment change replaces the
 * client.
 */
export const http = () => ApiDependencyManager.instance.httpService;
