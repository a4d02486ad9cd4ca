import { Linking } from 'react-native';
import { guarded } from './guarded';
import type { LinksPort } from './types';

export const links: LinksPort = {
  ...guarded({
    canOpen: url => Linking.canOpenURL(url),
    open: url => Linking.openURL(url),
  }),
  initialUrl: () => Linking.getInitialURL(),
  onUrl(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
