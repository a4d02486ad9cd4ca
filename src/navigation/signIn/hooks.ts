import { DependencyManager } from '../../services/dependencyManager';
import { hook } from '../../services/hook';

/** Analytics knows the user no more. */
export const forgetAnalyticsUser = hook(() => {});
/**
 * Fetches the realm, and dresses the app for the part of it that the user belongs to, if it is one
 * only.
 */
export const setupTheme = hook(async (_partitionKey?: string) => {
  await DependencyManager.getInstance()?.realmService.fetch();
});
/** Asks for the permission to send push messages, unless it is known. */
export const checkPushPermission = hook(() => {});
