import { dimensions } from './dimensions';
import type { WindowPort } from './types';

// The initial window size counts as the device's screen; the desktop screen is irrelevant.
const screen = dimensions.size();

export const appWindow: WindowPort = { ...dimensions, screen: () => screen };
