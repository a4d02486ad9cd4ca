import { createSignal } from '@/utils/signal';
import type { LinksPort } from './types';

/**
 * Passes each URL to all listeners. The app only listens once it has launched, so a URL that arrives
 * earlier takes the place of the launch URL.
 */
export function createIncomingLinks(
  getLaunchUrl: LinksPort['initialUrl'],
  subscribe: (listener: (url: string) => void) => void,
): Pick<LinksPort, 'initialUrl' | 'onUrl' | 'checkRelaunchUrl'> {
  const arrivals = createSignal<string>();
  let isListening = false;
  let earlyUrl: string | undefined;
  /** On Android the system's launch URL is that of the current activity, so it can change. */
  let firstLaunchUrl: Promise<string | null> | undefined;
  let latestLaunchUrl: string | undefined;

  const getFirstLaunchUrl = () => (firstLaunchUrl ??= getLaunchUrl().catch(() => null));

  subscribe(url => {
    if (isListening) arrivals.send(url);
    else earlyUrl = url;
  });

  return {
    initialUrl: async () => earlyUrl ?? getFirstLaunchUrl(),
    onUrl(listener) {
      isListening = true;
      getFirstLaunchUrl();
      return arrivals.listen(listener);
    },
    async checkRelaunchUrl() {
      const [firstUrl, url] = await Promise.all([getFirstLaunchUrl(), getLaunchUrl()]);
      // An activity that the system restores has the URL of the one before it.
      if (!url || url === (latestLaunchUrl ?? firstUrl)) return;
      latestLaunchUrl = url;
      arrivals.send(url);
    },
  };
}
