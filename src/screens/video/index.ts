import { startWatchers } from '@/store';
import { upNextSagas } from '@/store/upNext/watchers';

export { VideoOverlay } from './VideoOverlay';

startWatchers(upNextSagas);
