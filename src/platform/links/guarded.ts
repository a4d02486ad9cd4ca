import type { LinksPort } from './types';

// Links come from content, and these would run as a program or open the device's own files.
const REFUSED = /^(javascript|data|file|blob):/i;
const isRefused = (url: string) => REFUSED.test(url.replaceAll(/\s/g, ''));

export const guarded = ({ canOpen, open }: Pick<LinksPort, 'canOpen' | 'open'>) => ({
  canOpen: async (url: string) => !isRefused(url) && (await canOpen(url)),
  async open(url: string) {
    if (isRefused(url)) throw new Error('Addresses of this kind are not opened');
    await open(url);
  },
});
