import { hook } from '../../services/hook';

/** Asks for the permission to send push messages, unless it is known. */
export const checkPushPermission = hook(() => {});

const PAUSE = 2500;

/** Who has signed in may be asked for push messages, once the app is on screen. */
export const handleLoginSuccess = () => void setTimeout(checkPushPermission, PAUSE);
