import { startWatchers } from '@/store';
import { athleteSagas } from '@/store/athlete/watchers';
import { liveStatSagas } from '@/store/liveStat/watchers';
import { AthleteProfile } from './AthleteProfile';
import { Athletes } from './Athletes';
import { AthleteVideos } from './AthleteVideos';
import { LiveStatEvent } from './LiveStatEvent';
import { LiveStatEvents } from './LiveStatEvents';
import { LiveStatFightStat } from './LiveStatFightStat';

export { FighterStats } from '@/components/fight/FighterStats';

export const AthleteScreens = { Athletes, AthleteProfile, AthleteVideos };
export const LiveStatScreens = { LiveStatEvent, LiveStatEvents, LiveStatFightStat };

startWatchers(athleteSagas, liveStatSagas);
