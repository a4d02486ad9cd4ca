import { startupConfig } from '@/config/device';

const isIos = startupConfig.os === 'ios';

export const TOP_BAR_HEIGHT = isIos ? 44 : 56;
export const TAB_BAR_HEIGHT = isIos ? 49 : 56;
export const TOUCH_SIZE = 44;
