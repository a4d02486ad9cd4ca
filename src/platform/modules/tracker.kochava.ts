import { KochavaTracker } from 'react-native-kochava-tracker';
import type { KochavaModule } from './types';

const tracker = KochavaTracker.instance;

export const kochava: KochavaModule = {
  // A sleeping tracker sends nothing; until `configure` it is not running at all.
  setCollectionEnabled: enabled => tracker.setSleep(!enabled),
  configure({ androidAppGUID, iosAppGUID, logLevel }) {
    if (androidAppGUID) tracker.registerAndroidAppGuid(androidAppGUID);
    if (iosAppGUID) tracker.registerIosAppGuid(iosAppGUID);
    tracker.setLogLevel(logLevel);
    if (androidAppGUID || iosAppGUID) tracker.start();
  },
  // The SDK cannot remove a link, so an empty one changes nothing until the next user replaces it.
  setIdentityLink(link) {
    for (const [name, value] of Object.entries(link)) {
      if (value) tracker.registerIdentityLink(name, value);
    }
  },
};
