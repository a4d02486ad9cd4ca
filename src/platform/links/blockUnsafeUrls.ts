import type { LinksPort } from './types';

// Links arrive in content, and these schemes would run code or open local files.
const UNSAFE_SCHEMES = /^(javascript|data|file|blob):/i;
const isUnsafe = (url: string) => UNSAFE_SCHEMES.test(url.replaceAll(/\s/g, ''));

export const blockUnsafeUrls = ({ canOpen, open }: Pick<LinksPort, 'canOpen' | 'open'>) => ({
  canOpen: async (url: string) => !isUnsafe(url) && (await canOpen(url)),
  async open(url: string) {
    if (isUnsafe(url)) throw new Error('This URL scheme is blocked');
    await open(url);
  },
});
