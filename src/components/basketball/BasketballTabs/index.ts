import { startWatchers } from '@/store';
import { basketballBoxScoreSagas } from '@/store/basketballBoxScore/watchers';
import { basketballMatchUpSagas } from '@/store/basketballMatchUp/watchers';
import { basketballPlayByPlaySagas } from '@/store/basketballPlayByPlay/watchers';
import { basketballScheduleSagas } from '@/store/basketballSchedule/watchers';

startWatchers(
  basketballMatchUpSagas,
  basketballBoxScoreSagas,
  basketballPlayByPlaySagas,
  basketballScheduleSagas,
);

export { BasketballTabs } from './BasketballTabs';
