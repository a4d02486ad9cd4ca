import { Linking } from 'react-native';
import { guarded } from './guarded';
import type { LinksPort } from './types';

export const links: LinksPort = {
  ...guarded({
    // iOS rejects for a scheme that the build does not name.
    canOpen: url => Linking.canOpenURL(url).catch(() => false),
    open: url => Linking.openURL(url),
  }),
  initialUrl: () => Linking.getInitialURL(),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
