import { links } from '@/platform/links';
import { DependencyManager } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { dispatch, isWebLink } from './DeepLinkManager';

interface Config {
  /** The origin of the realm's website. */
  baseUrl?: string;
  /** The origin of the realm's link domain. */
  domain?: string;
  hasAppIds: boolean;
}

let config: Config | undefined;
let isInitialUrlConsumed = false;

const toOrigin = (host?: string) => (host ? `https://${host}` : undefined);

/** Opens the realm's web links, which arrive as App Links and Universal Links. */
export const DynamicLinkManager = {
  init() {
    const realm = DependencyManager.getRealmData();
    if (!SupportedFeatures.config.enableDynamicLinks || !realm?.dynamicLinks) return;
    const { ios, android } = realm.appSettings;
    config = {
      baseUrl: toOrigin(realm.domains?.[0]),
      domain: toOrigin(realm.dynamicLinks.createLinkDomain),
      hasAppIds: Boolean(ios.id && android.id),
    };
    links.onUrl(url => DynamicLinkManager.handleLink({ url }));
  },

  /** Never rejects. */
  async handleLink({ url }: { url: string }, isLaunchLink?: boolean) {
    if (!config || !isWebLink(url)) return;
    // No service resolves links of the link domain, so their path is the route as well.
    const origin = [config.baseUrl, config.domain].find(it => it && url.startsWith(`${it}/`));
    await dispatch(url.slice(origin?.length), isLaunchLink);
  },

  /** Opens the web link that launched the app, once per process. */
  async handleInitialLink() {
    const url = config && (await links.initialUrl());
    if (!url || isInitialUrlConsumed) return;
    isInitialUrlConsumed = true;
    await DynamicLinkManager.handleLink({ url }, true);
  },

  /** Returns a link of the link domain that opens the route, or null if the realm has none. */
  createLink: async (route: string) =>
    config?.baseUrl && config.domain && config.hasAppIds ? `${config.domain}/${route}` : null,
};
