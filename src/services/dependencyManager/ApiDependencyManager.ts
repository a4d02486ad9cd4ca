import { settings } from '@/config/settings';
import { openSearchIndex } from '@/platform/search';
import type { SearchIndex } from '@/platform/search/types';
import type { Http } from '@/services/http/Http';
import type { Realm } from '@/services/realm/Realm';

interface Instance {
  readonly httpService: Http;
  readonly realmService: Realm;
}

let services: { instance: Instance; searchClient: SearchIndex } | undefined;

function ready() {
  if (!services) throw new Error('The services are asked for before they are set up');
  return services;
}

/** How API clients reach the backend client of the moment, and the hosted search. */
export const ApiDependencyManager = {
  init(instance: Instance) {
    const { APP_ID, APP_KEY, url } = settings.search;
    const index = `prod-${instance.realmService.data.name}-livestreaming-events`;
    services = {
      instance,
      searchClient: openSearchIndex({ appId: APP_ID, key: APP_KEY, url, index }),
    };
  },

  get instance() {
    return ready().instance;
  },

  get searchClient() {
    return ready().searchClient;
  },
};

export const http = () => ApiDependencyManager.instance.httpService;
