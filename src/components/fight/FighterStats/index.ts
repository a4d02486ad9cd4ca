import { startWatchers } from '@/store';
import { fighterProfileSagas } from '@/store/fighterProfile/watchers';

export { FighterStats } from './FighterStats';

// The comparison is also shown inside the player, without the fight screens' chunk.
startWatchers(fighterProfileSagas);
