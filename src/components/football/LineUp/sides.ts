/*
 * Picks one side's team and stats out of a match and turns a formation into its label.
 */
import { FootballSide } from '@/api/football';
import { getLabel } from '@/services/translations';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { unknownFormation } from '../Pitch';

export interface LineUpProps {
  data: PopulatedMatch;
  hideSpoilers?: boolean;
}

/**
 * Also the order of the tabs: home first.
 */
export const SIDES = [FootballSide.HOME, FootballSide.AWAY];

/**
 * A side other than `HOME` gives the away team.
 */
export const getSide = (match: PopulatedMatch, side: FootballSide) =>
  side === FootballSide.HOME
    ? { team: match.homeTeam, stats: match.homeTeamStats }
    : { team: match.awayTeam, stats: match.awayTeamStats };

/** "4231" reads 4-2-3-1. */
export const getFormationLabel = (formation = '') =>
  formation === unknownFormation ? getLabel('unconfirmed') : [...formation].join('-');
