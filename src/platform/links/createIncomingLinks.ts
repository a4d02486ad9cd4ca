import { createSignal } from '@/utils/signal';
import type { LinksPort } from './types';

/**
 * Passes each URL to all listeners. The app only listens once it has launched, so a URL that arrives
 * earlier takes the place of the launch URL.
 */
export function createIncomingLinks(
  getLaunchUrl: LinksPort['initialUrl'],
  subscribe: (listener: (url: string) => void) => void,
): Pick<LinksPort, 'initialUrl' | 'onUrl'> {
  const arrivals = createSignal<string>();
  let isListening = false;
  let earlyUrl: string | undefined;

  subscribe(url => {
    if (isListening) arrivals.send(url);
    else earlyUrl = url;
  });

  return {
    initialUrl: async () => earlyUrl ?? getLaunchUrl(),
    onUrl(listener) {
      isListening = true;
      return arrivals.listen(listener);
    },
  };
}
