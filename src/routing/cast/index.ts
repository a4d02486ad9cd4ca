import { startWatchers } from '@/store/store';
import { videoSagas } from '@/store/video/watchers';
import { ChromecastSagas } from './watchers';

startWatchers(videoSagas, ChromecastSagas);

export * from './listeners';
export { createCastSessionId } from './watchers';
