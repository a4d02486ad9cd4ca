import { prefetchVideoEngine } from '@/platform/videoEngine';
import { startWatchers } from '@/store';
import { footballLiveStatSagas } from '@/store/footballLiveStat/watchers';
import { liveAnnotationSagas } from '@/store/liveAnnotation/watchers';
import { upNextSagas } from '@/store/upNext/watchers';
import { videoSagas } from '@/store/video/watchers';

export type { MinimiseRequest } from './types';
export { VideoPlayerScreen } from './VideoPlayerScreen';

// This module is loaded lazily, either with the video area or by the inline player.
startWatchers(footballLiveStatSagas, liveAnnotationSagas, upNextSagas, videoSagas);
prefetchVideoEngine();
