/*
 * Builds the table of statistics that the box score shows for a player. A small factory fills in
 * the usual formatter and width, so the list itself reads as pairs of a player field and a label
 * key, with extras where a column differs. A cell's text comes from passing the player's field
 * value through the column's format.
 */
import type { BasketballBoxScorePlayer } from '@/api/basketball';
import { getBasketballMatchTime } from '@/services/dates';
import type { LabelKey } from '@/services/translations';
import { formatRatio, MISSING } from '../formats';

type Value = number | string | undefined;

interface Column {
  field: keyof BasketballBoxScorePlayer;
  label: LabelKey;
  /**
   * Must accept undefined, because a player may lack the field.
   */
  format: (value: Value) => string;
  width: number;
}

/**
 * Uses ?? and not ||, so a real 0 prints as '0' while null and undefined print as MISSING.
 */
const formatValue = (value: Value) => String(value ?? MISSING);

/**
 * Parameters are positional, so a column with its own width must also pass a format, as timePlayed
 * does with 60. A plain count such as points gets formatValue and 50.
 */
const column = (
  field: Column['field'],
  label: LabelKey,
  format = formatValue,
  width = 50,
): Column => ({ field, label, format, width });

/** The columns that scroll beneath the player column. */
export const boxScoreColumns = [
  column('position', 'basketballStatsPosition'),
  column('timePlayed', 'basketballStatsMinute', time => getBasketballMatchTime(time ?? ''), 60),
  column('points', 'basketballStatsPoints'),
  column('totalRebounds', 'basketballStatsTotalRebounds'),
  column('assists', 'basketballStatsAssists'),
  column('steals', 'basketballStatsSteals'),
  column('blocks', 'basketballStatsBlocks'),
  column('blocksReceived', 'basketballStatsBlocksReceived'),
  column('fieldGoalsMade', 'basketballStatsFieldGoalsMade'),
  column('fieldGoalsAttempted', 'basketballStatsFieldGoalsAttempted'),
  column('fieldGoalsPercentage', 'basketballStatsFieldGoalsPercentage', formatRatio),
  column('threePointersMade', 'basketballStatsThreePointersMade'),
  column('threePointersAttempted', 'basketballStatsThreePointersAttempted'),
  column('threePointersPercentage', 'basketballStatsThreePointersPercentage', formatRatio),
  column('freeThrowsMade', 'basketballStatsFreeThrowsMade'),
  column('freeThrowsAttempted', 'basketballStatsFreeThrowsAttempted'),
  column('freeThrowsPercentage', 'basketballStatsFreeThrowsPercentage', formatRatio),
  column('offensiveRebounds', 'basketballStatsOffensiveRebounds'),
  column('defensiveRebounds', 'basketballStatsDefensiveRebounds'),
  column('turnovers', 'basketballStatsTurnovers'),
  column('personalFouls', 'basketballStatsPersonalFouls'),
  column('plusMinusPoints', 'basketballStatsPlusMinusPoints'),
];
