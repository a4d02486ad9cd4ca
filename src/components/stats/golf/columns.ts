import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ValueOf } from '@/utils/valueOf';

const VALUE_FIELDS = {
  POS: 'golfPos',
  PAR: 'golfPar',
  THRU: 'golfThru',
  ROUND: 'golfRound',
  WIN: 'golfWin',
  TOP10: 'golfTop10',
  CUT: 'golfCut',
  WIN_PROB: 'golfWinProb',
} as const;

/** A column's id is also its label key, and the key of its value in a row's data. */
export const GolfPlayerItemField = { ...VALUE_FIELDS, PLAYER: 'golfPlayer' } as const;
export type GolfPlayerItemField = ValueOf<typeof GolfPlayerItemField>;

const { CUT, PAR, PLAYER, POS, ROUND, THRU, TOP10, WIN } = GolfPlayerItemField;
/** The columns of the leaderboard's two tabs, in order. */
export const leaderboardFields = [POS, PLAYER, PAR, THRU, ROUND];
export const winProbabilityFields = [POS, PLAYER, WIN, TOP10, CUT];

export const GolfPlayerItemData = {
  ...VALUE_FIELDS,
  FIRST_NAME: 'golfFirstName',
  LAST_NAME: 'golfLastName',
  FLAG_COMPONENT: 'golfFlagComponent',
} as const;

export type GolfPlayerItemValues = {
  [Field in ValueOf<typeof VALUE_FIELDS>]?: string | number | null;
} & {
  golfFirstName?: string | null;
  golfLastName?: string | null;
  golfFlagComponent?: ReactNode;
};

const column = { width: '15%', maxWidth: 150 } as const;

/** The header and the rows share these, so that their columns line up. */
export const columnStyles = StyleSheet.create({
  golfPos: { ...column, width: '10%' },
  golfPlayer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  golfPar: column,
  golfThru: { ...column, minWidth: 80 },
  golfRound: column,
  golfWin: column,
  golfTop10: column,
  golfCut: column,
  golfWinProb: column,
});
