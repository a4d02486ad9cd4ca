/*
 * Connects the logger to the app. One Logger is created when the module loads, with the build's
 * realm, version and API key. The access token is read again for every message, so a log follows
 * the current user.
 */
import { buildConfig } from '@/config/build';
import { environmentConfig } from '@/config/environment';
import { apiKey } from '@/services/dependencyManager/apiKey';
import { DeviceInfo } from '@/services/dependencyManager/DeviceInfo';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager/storage';
import { decode } from '@/services/session';
import { Logger, LoggerMessageLevels, type LogMessage } from './Logger';

const logger = new Logger({
  environment: environmentConfig.ENVIRONMENT,
  realm: buildConfig.VELK_REALM,
  version: DeviceInfo.appVersion,
  apiKey: apiKey(),
  appName: 'MOBILE',
});
const storage = new AsyncStorageProvider();

/** Reads the user's id and location from the access token. */
async function getUserContext() {
  try {
    const token = await storage.get(StorageKeys.AUTH_TOKEN);
    const { ip, loc: location, sub: userId } = token ? decode(token) : {};
    return { ip, location, userId };
  } catch {
    // A failed read or an undecodable token must not stop the message.
    return {};
  }
}

/** The app's remote log. Callers need not await it. */
export const LoggerService = {
  async logMessage(message: Partial<LogMessage>) {
    // Values from the token come last and replace the caller's.
    await logger.log({ ...message, ...(await getUserContext()) });
  },
  // The level comes first, so a caller can still pass another one.
  logError: (message: Omit<LogMessage, 'level'> & Partial<LogMessage>) =>
    LoggerService.logMessage({ level: LoggerMessageLevels.ERROR, ...message }),
};
