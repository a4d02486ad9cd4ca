import { createIncomingLinks } from './createIncomingLinks';
import type { LinksPort } from './types';

const WEB_SCHEMES = /^https?:/i;
const APP_SCHEMES = /^(mailto|tel|sms):/i;

/**
 * A deep link is the URL hash, as in /app/#/video/123. The hash is cleared so that the same link
 * can fire again.
 */
function consumeLink() {
  const link = location.hash.slice(1);
  if (link) history.replaceState(history.state, '', location.pathname + location.search);
  return link || null;
}

const initial = consumeLink();

export const links: LinksPort = {
  async open(url) {
    if (WEB_SCHEMES.test(url)) window.open(url, '_blank', 'noopener');
    else if (APP_SCHEMES.test(url)) location.assign(url);
    else throw new Error('A browser cannot open this URL');
  },
  ...createIncomingLinks(
    async () => initial,
    listener =>
      addEventListener('hashchange', () => {
        const link = consumeLink();
        if (link) listener(link);
      }),
  ),
};
