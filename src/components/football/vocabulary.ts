/*
 * Maps the football API's statistics and cards to what the app shows for them: colours, headings,
 * translated labels and icons. A statistics view can walk the groups in order and look up the
 * label of each entry, as every grouped statistic has one.
 */
import {
  type FootballMatchStat,
  type FootballPenaltyCardType,
  FootballMatchStat as Stat,
} from '@/api/football';
import type { IconName } from '@/components/ui/Icon';
import type { LabelKey } from '@/services/translations';

export const FootballLiveStatColors = {
  arrowDown: '#C31717',
  arrowUp: '#268C24',
  redCard: '#C60C0C',
  yellowCard: '#FCED1C',
} as const;

/** The statistics in display order, by the label key of their heading. */
export const STAT_GROUPS = {
  GENERAL: [
    Stat.POSSESSION_PERCENTAGE,
    Stat.OFFSIDES,
    Stat.CARDS,
    Stat.CORNER_TAKEN,
    Stat.FOULS,
    Stat.TOUCHES,
  ],
  ATTACKING: [
    Stat.SHOTS,
    Stat.SHOTS_ON_TARGET,
    Stat.COUNTERS,
    Stat.BIG_CHANCES_CREATED,
    Stat.TOTAL_CROSS,
    Stat.ACCURATE_CROSS,
  ],
  DEFENSIVE: [
    Stat.DUEL_WON,
    Stat.INTERCEPTION,
    Stat.SAVES,
    Stat.TOTAL_TACKLE,
    Stat.BLOCKS,
    Stat.RECOVERIES,
  ],
} as const satisfies Partial<Record<LabelKey, readonly FootballMatchStat[]>>;

/**
 * The type check rejects an unknown statistic or label but accepts a missing one, so a statistic
 * added to STAT_GROUPS needs its label added here by hand. The pass counts have labels without
 * being in a group.
 */
export const keyLabelMap = {
  [Stat.POSSESSION_PERCENTAGE]: 'possession',
  [Stat.OFFSIDES]: 'offsides',
  [Stat.ACCURATE_PASSES]: 'accuratePasses',
  [Stat.TOTAL_PASSES]: 'totalPasses',
  [Stat.CORNER_TAKEN]: 'corners',
  [Stat.ACCURATE_CROSS]: 'accurateCross',
  [Stat.TOTAL_CROSS]: 'totalCross',
  [Stat.TOTAL_TACKLE]: 'totalTackle',
  [Stat.DUEL_WON]: 'duelWon',
  [Stat.FOULS]: 'fouls',
  [Stat.INTERCEPTION]: 'interception',
  [Stat.SAVES]: 'saves',
  [Stat.CARDS]: 'cards',
  [Stat.TOUCHES]: 'touches',
  [Stat.SHOTS]: 'shots',
  [Stat.SHOTS_ON_TARGET]: 'shotsOnTarget',
  [Stat.COUNTERS]: 'counters',
  [Stat.BIG_CHANCES_CREATED]: 'bigChancesCreated',
  [Stat.BLOCKS]: 'blocks',
  [Stat.RECOVERIES]: 'recoveries',
} as const satisfies Partial<Record<FootballMatchStat, LabelKey>>;

const { redCard, yellowCard } = FootballLiveStatColors;

/**
 * Record demands an entry for each card type. A second yellow is filled red like a sending-off,
 * and only its double icon tells it apart.
 */
export const bookingIconMap: Record<FootballPenaltyCardType, { icon: IconName; fill: string }> = {
  RED: { icon: 'FootballCard', fill: redCard },
  YELLOW: { icon: 'FootballCard', fill: yellowCard },
  SECOND_YELLOW: { icon: 'FootballDoubleCard', fill: redCard },
  STRAIGHT_RED: { icon: 'FootballCard', fill: redCard },
};
