/*
 * Starts the video and cast watchers as an import side effect, and re-exports the listeners.
 */
import { startWatchers } from '@/store/store';
import { videoSagas } from '@/store/video/watchers';
import { ChromecastSagas, SessionSagas } from './watchers';

startWatchers(videoSagas, ChromecastSagas, SessionSagas);

export * from './listeners';
export { createCastSessionRequest } from './watchers';
