/*
 * Does nothing: reporting, listening and restarting are all empty here.
 */
import type { OtherTabsPort } from './types';

export const otherTabs: OtherTabsPort = {
  reportUser() {},
  onUserReported() {},
  restart() {},
};
