import { dimensions } from './dimensions';
import type { WindowPort } from './types';

// The page's first size is the whole device: the desktop's screen around it says nothing.
const screen = dimensions.size();

export const appWindow: WindowPort = { ...dimensions, screen: () => screen };
