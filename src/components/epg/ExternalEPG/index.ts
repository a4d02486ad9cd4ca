import { startWatchers } from '@/store';
import { externalEPGSagas } from '@/store/externalEPG/watchers';

export { ExternalEPG } from './ExternalEPG';

startWatchers(externalEPGSagas);
