import { crashReporter } from '@/platform/crashReporter';
import { AsyncStorageProvider, StorageKeys } from '@/services/dependencyManager';
import { lateBound } from '@/utils/lateBound';

/** The prompt waits until the splash has given way to the main layout. */
const LOGIN_DELAY = 2500;
const REGISTRATION_DELAY = 2000;

/** Requests the notification permission if needed, and registers the device for the new user. */
export const checkPushPermission = lateBound<() => void>('checkPushPermission');

export const handleLoginSuccess = () => void setTimeout(checkPushPermission, LOGIN_DELAY);

export const handleRegistrationSuccess = () =>
  void setTimeout(checkPushPermission, REGISTRATION_DELAY);

/** Makes the next main layout register the device again, so that it follows the change of user. */
export const resetPushRegistration = () =>
  new AsyncStorageProvider()
    .remove(StorageKeys.FIREBASE_TOKEN_REQUEST_STATUS)
    .catch(crashReporter.captureException);
