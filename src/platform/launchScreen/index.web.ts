import type { LaunchScreenPort } from './types';

// A browser shows the page's own background until the app draws: there is no picture to take away.
export const launchScreen: LaunchScreenPort = { hide() {} };
