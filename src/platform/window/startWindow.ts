import { startupConfig } from '@/config/device';
import { appWindow } from '.';

const { width, height, scale } = appWindow.size();
const isTurned = startupConfig.device === 'phone' && width > height;

/** The window that the app started in. A phone held sideways counts as upright: the launch turns it. */
export const startWindow = isTurned
  ? { width: height, height: width, scale }
  : { width, height, scale };
