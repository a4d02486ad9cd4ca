/*
 * Exports the guide screen and starts its sagas when first imported.
 */
import { startWatchers } from '@/store';
import { epgSagas } from '@/store/epg/watchers';

export { EPGScreen } from './EPGScreen';

startWatchers(epgSagas);
