import { hook } from '../services/hook';
import { attempt } from './attempt';

/** Does nothing until wiring.ts fills it in. A feature that fails holds up nobody. */
function step() {
  const action = hook((): unknown => undefined);
  return Object.assign(() => attempt(action), { fill: action.fill });
}

/** What the start sets off in features that have rooms of their own. */
export const consent = { init: step(), askForConsent: step() };
export const signInFlows = { preparePrimaryFlow: step() };
export const deepLinks = { init: step(), handleInitialUrl: step() };
export const dynamicLinks = { init: step(), handleInitialLink: step() };
export const pushNotifications = {
  init: step(),
  handleFailedTokenRegistrations: step(),
  handleInitialNotification: step(),
  createListeners: step(),
};
export const shareplay = { onNewShareplayGroupSession: step() };
export const downloads = { start: step() };
export const cast = {
  initialiseDeviceManager: step(),
  addChromecastEventListeners: step(),
  removeChromecastEventListeners: step(),
};
