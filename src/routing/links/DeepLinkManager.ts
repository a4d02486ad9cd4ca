import { crashReporter } from '@/platform/crashReporter';
import { links } from '@/platform/links';
import { DependencyManager } from '@/services/dependencyManager';
import { lazyModule } from '@/utils/lazyModule';

const dispatcher = lazyModule(() => import('./dynamicLinkDispatch'));

/** The system delivers web links and links of the app's scheme through the same channel. */
export const isWebLink = (url: string) => /^https?:/i.test(url);

/** Opens a path such as "video/123". Never rejects, because links are outside input. */
export async function dispatch(path: string, isLaunchLink?: boolean) {
  try {
    await (await dispatcher.loadInBackground()).dynamicLinkDispatch(path, isLaunchLink);
  } catch (error) {
    crashReporter.captureException(error);
  }
}

const SCHEME = /^[a-z][a-z\d+.-]*:/i;

let baseUrl: string | undefined;
let isInitialUrlConsumed = false;

/** Opens the URLs of the app's own scheme. */
export const DeepLinkManager = {
  init() {
    const prefix = DependencyManager.getInstance()?.appSettings.deepLinkUrlPrefix;
    baseUrl = prefix ? `${prefix}://` : undefined;
    links.onUrl(handleSystemUrl);
  },

  /** Never rejects. */
  async handleLink(url: string, isLaunchLink?: boolean) {
    if (baseUrl) await dispatch(url.replace(baseUrl, ''), isLaunchLink);
  },

  /** Opens the URL that launched the app, once per process. */
  async handleInitialUrl() {
    const url = await links.initialUrl();
    if (!url || isInitialUrlConsumed) return;
    isInitialUrlConsumed = true;
    await handleSystemUrl(url, true);
  },
};

async function handleSystemUrl(url: string, isLaunchLink?: boolean) {
  // iOS also delivers the redirects of social sign-ins, which carry tokens and belong to their SDKs.
  const isOwn = baseUrl !== undefined && url.startsWith(baseUrl);
  if (isOwn || !SCHEME.test(url)) await DeepLinkManager.handleLink(url, isLaunchLink);
}
