/*
 * Connects React Native's `Linking` to the port: outgoing URLs pass `blockUnsafeUrls` first, and
 * incoming ones go through `createIncomingLinks`.
 */
import { Linking } from 'react-native';
import { blockUnsafeUrls } from './blockUnsafeUrls';
import { createIncomingLinks } from './createIncomingLinks';
import type { LinksPort } from './types';

export const links: LinksPort = {
  open: blockUnsafeUrls(url => Linking.openURL(url)),
  ...createIncomingLinks(
    () => Linking.getInitialURL(),
    listener => Linking.addEventListener('url', ({ url }) => listener(url)),
  ),
};
