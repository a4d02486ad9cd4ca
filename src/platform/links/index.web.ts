import type { LinksPort } from './types';

const PAGES = /^https?:/i;
const OTHER_APPS = /^(mailto|tel|sms):/i;

/**
 * A link into the app is what follows the "#" of its address, as in /app/#/video/123. It is taken
 * out of the address, so that the same link can arrive again.
 */
function takeLink() {
  const link = location.hash.slice(1);
  if (link) history.replaceState(history.state, '', location.pathname + location.search);
  return link || null;
}

const initial = takeLink();

export const links: LinksPort = {
  canOpen: async url => PAGES.test(url) || OTHER_APPS.test(url),
  async open(url) {
    if (PAGES.test(url)) window.open(url, '_blank', 'noopener');
    else if (OTHER_APPS.test(url)) location.assign(url);
    else throw new Error('A browser cannot open this address');
  },
  initialUrl: async () => initial,
  onUrl(listener) {
    const tell = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    addEventListener('hashchange', tell);
    return () => removeEventListener('hashchange', tell);
  },
};
