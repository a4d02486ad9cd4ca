import type { LabelKey } from '@/services/translations';
import type { ValueOf } from '@/utils/valueOf';

/** In the order of the event screen's tabs. */
export const LiveStatEventCard = {
  MAIN: 'MAIN',
  PRELIMS1: 'PRELIMS1',
  PRELIMS2: 'PRELIMS2',
  PRELIMS3: 'PRELIMS3',
  UNKNOWN: 'UNKNOWN',
} as const;
export type LiveStatEventCard = ValueOf<typeof LiveStatEventCard>;

export const LiveStatEventCardLabelMap: Record<LiveStatEventCard, LabelKey> = {
  MAIN: 'mainCard',
  PRELIMS1: 'prelim',
  PRELIMS2: 'earlyPrelim',
  PRELIMS3: 'earlyPrelim',
  UNKNOWN: 'unknown',
};

export const ILiveStatEventStatus = {
  CANCELED: 'CANCELED',
  FINAL: 'FINAL',
  LIVE: 'LIVE',
  OVER: 'OVER',
  UPCOMING: 'UPCOMING',
} as const;
export type ILiveStatEventStatus = ValueOf<typeof ILiveStatEventStatus>;

/** In the order of the fight screen's rows. Each value is also the row's label key. */
export const LiveStatAthleteStats = {
  KNOCKDOWNS: 'knockdowns',
  TOTALSTRIKES: 'totalStrikes',
  SIGNIFICANTSTRIKES: 'significantStrikes',
  TAKEDOWNS: 'takedowns',
  SUBMISSIONATTEMPTS: 'submissionAttempts',
  REVERSALS: 'reversals',
  CONTROLTIME: 'controlTime',
} as const;
export type LiveStatAthleteStats = ValueOf<typeof LiveStatAthleteStats>;
