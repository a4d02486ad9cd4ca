import { hook } from '../services/hook';

/**
 * Features that the launch sets off and that have rooms of their own. Each does nothing until its
 * room fills it in.
 */
const nothing = () => hook(async () => {});

export const consent = { init: nothing(), askForConsent: nothing() };
export const deepLinks = { init: nothing(), handleInitialUrl: nothing() };
export const dynamicLinks = { init: nothing(), handleInitialLink: nothing() };
export const pushNotifications = {
  init: nothing(),
  handleFailedTokenRegistrations: nothing(),
  handleInitialNotification: nothing(),
  createListeners: nothing(),
};
export const shareplay = { onNewShareplayGroupSession: nothing() };
export const downloads = { start: nothing() };
export const cast = {
  initialiseDeviceManager: nothing(),
  addChromecastEventListeners: nothing(),
  removeChromecastEventListeners: nothing(),
};
export const realtime = { setup: nothing(), reconnect: nothing(), disconnect: nothing() };
