import { hook } from '../../services/hook';

/** Asks for the permission to send push messages, unless it is known. */
export const checkPushPermission = hook(() => {});
