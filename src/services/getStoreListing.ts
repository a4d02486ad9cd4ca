import type { RealmData } from './realm';
import { isIos } from './utilities';

/** The platform's app store, and the URL of the app's page in it. */
export const getStoreListing = ({ ios, android }: RealmData['appSettings']) =>
  isIos()
    ? { name: 'App Store', url: `https://apps.apple.com/app/id${ios.appleId ?? ''}` }
    : {
        name: 'Play Store',
        url: `https://play.google.com/store/apps/details?id=${android.id ?? ''}`,
      };
