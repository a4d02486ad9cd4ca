import { startWatchers } from '@/store';
import { athleteSagas } from '@/store/athlete/watchers';
import { AthleteProfile } from './AthleteProfile';
import { Athletes } from './Athletes';
import { AthleteVideos } from './AthleteVideos';

export { FighterStats } from '@/components/fight/FighterStats';

export const AthleteScreens = { Athletes, AthleteProfile, AthleteVideos };

startWatchers(athleteSagas);
