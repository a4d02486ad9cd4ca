import { AccessToken, AppEventsLogger, LoginManager, Settings } from 'react-native-fbsdk-next';
import { serializeParams } from './serializeParams';
import type { FacebookModule } from './types';

let isStarted = false;

/**
 * Starting contacts the vendor, so on Android it waits for consent or for the user to choose this
 * sign-in. On iOS, the library has already started the SDK at the launch.
 */
function start() {
  if (!isStarted) Settings.initializeSDK();
  isStarted = true;
}

export const facebook: FacebookModule = {
  setCollectionEnabled(enabled) {
    Settings.setAutoLogAppEventsEnabled(enabled);
    Settings.setAdvertiserIDCollectionEnabled(enabled);
    if (enabled) start();
  },
  AppEventsLogger: {
    setUserID: id => AppEventsLogger.setUserID(id || null),
    // The SDK drops an event that has a parameter of another type.
    logEvent: (name, params) =>
      AppEventsLogger.logEvent(
        name,
        ...(params ? [serializeParams(params, ['string', 'number'])] : []),
      ),
  },
  LoginManager: {
    logInWithPermissions(permissions) {
      start();
      // With the previous user's token still set, the SDK rejects a login to another account.
      LoginManager.logOut();
      return LoginManager.logInWithPermissions(permissions, 'enabled');
    },
  },
  AccessToken: {
    async getCurrentAccessToken() {
      const token = await AccessToken.getCurrentAccessToken();
      // The SDK would keep the token on the device, also after the user has logged out of the app.
      LoginManager.logOut();
      return token;
    },
  },
};
