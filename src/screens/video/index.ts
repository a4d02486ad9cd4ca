import { startWatchers } from '@/store';
import { upNextSagas } from '@/store/upNext/watchers';
import { videoSagas } from '@/store/video/watchers';

export { VideoOverlay } from './VideoOverlay';

startWatchers(upNextSagas, videoSagas);
