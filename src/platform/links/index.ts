import { Linking } from 'react-native';
import { blockUnsafeUrls } from './blockUnsafeUrls';
import { createIncomingLinks } from './createIncomingLinks';
import type { LinksPort } from './types';

export const links: LinksPort = {
  ...blockUnsafeUrls({
    // iOS rejects for a scheme that the build does not declare.
    canOpen: url => Linking.canOpenURL(url).catch(() => false),
    open: url => Linking.openURL(url),
  }),
  ...createIncomingLinks(
    () => Linking.getInitialURL(),
    listener => Linking.addEventListener('url', ({ url }) => listener(url)),
  ),
};
