import { startWatchers } from '@/store';
import { epgPlayerSagas } from '@/store/epgPlayer/watchers';

export { EPGVertical } from './EPGVertical';

startWatchers(epgPlayerSagas);
