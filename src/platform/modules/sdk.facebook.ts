import { AccessToken, AppEventsLogger, LoginManager, Settings } from 'react-native-fbsdk-next';
import type { FacebookModule } from './types';

let isStarted = false;

/** Starting contacts the vendor, so it waits for consent or for the user to choose this sign-in. */
function start() {
  if (!isStarted) Settings.initializeSDK();
  isStarted = true;
}

/** The SDK drops an event that has a parameter other than a string or a number. */
function toParams(params: Record<string, unknown>) {
  const result: Record<string, string | number> = {};
  for (const [key, value] of Object.entries(params)) {
    if (typeof value === 'string' || typeof value === 'number') result[key] = value;
    else if (value !== undefined && value !== null) result[key] = JSON.stringify(value);
  }
  return result;
}

export const facebook: FacebookModule = {
  setCollectionEnabled(enabled) {
    Settings.setAutoLogAppEventsEnabled(enabled);
    Settings.setAdvertiserIDCollectionEnabled(enabled);
    if (enabled) start();
  },
  AppEventsLogger: {
    setUserID: id => AppEventsLogger.setUserID(id || null),
    logEvent: (name, params) =>
      AppEventsLogger.logEvent(name, ...(params ? [toParams(params)] : [])),
  },
  LoginManager: {
    logInWithPermissions(permissions) {
      start();
      // With the previous user's token still set, the SDK rejects a login to another account.
      LoginManager.logOut();
      return LoginManager.logInWithPermissions(permissions, 'enabled');
    },
  },
  AccessToken: { getCurrentAccessToken: () => AccessToken.getCurrentAccessToken() },
};
