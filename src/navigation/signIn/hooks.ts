import { hook } from '../../services/hook';

/** Analytics knows the user no more. */
export const forgetAnalyticsUser = hook(() => {});
/** Dresses the app for the part of the realm that the user belongs to, if it is one only. */
export const setupTheme = hook(async (_partitionKey?: string) => {});
/** Asks for the permission to send push messages, unless it is known. */
export const checkPushPermission = hook(() => {});
