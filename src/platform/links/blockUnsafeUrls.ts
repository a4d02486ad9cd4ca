// Links arrive in content, and these schemes would run code or open local files.
const UNSAFE_SCHEMES = /^(javascript|data|file|blob):/i;

export const blockUnsafeUrls = (open: (url: string) => Promise<unknown>) => async (url: string) => {
  if (UNSAFE_SCHEMES.test(url.replaceAll(/\s/g, ''))) {
    throw new Error('This URL scheme is blocked');
  }
  await open(url);
};
