import { checkPushPermission } from './hooks';

const PAUSE = 2500;

/** Who has signed in may be asked for push messages, once the app is on screen. */
export const handleLoginSuccess = () => void setTimeout(checkPushPermission, PAUSE);
