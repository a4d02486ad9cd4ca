import { attempt } from './attempt';

/** Does nothing until the feature's room fills it in. */
function step() {
  let filled: () => unknown = () => {};
  return Object.assign(() => attempt(() => filled()), {
    fill(action: () => unknown) {
      filled = action;
    },
  });
}

/** What the launch sets off in features that have rooms of their own. */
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
