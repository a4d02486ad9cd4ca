import { GOLF_COLORS } from './colors';

export interface GolfHole {
  holeNumber: number;
  /** The hole's place in the order of play. */
  order: number;
  par?: number | string;
  /** 0 or absent until the hole is played. */
  score?: number;
  yardage?: number | string;
}

export function getLegendColor(score?: number | string, par?: number | string) {
  const difference = Number(score) - Number(par);
  if (!Number(score) || Number.isNaN(difference)) return undefined;
  if (difference <= -2) return GOLF_COLORS.eagle;
  if (difference < 0) return GOLF_COLORS.birdie;
  if (difference === 0) return GOLF_COLORS.par;
  return difference < 2 ? GOLF_COLORS.bogey : GOLF_COLORS.doubleBogey;
}

export const isHoleComplete = ({ score }: GolfHole) => Boolean(score);

export const getHoleScore = (score?: number) => (score === 0 ? '-' : score);

/** The hole that the golfer plays next, or hole 1 of a finished round. */
export function getDefaultHole(holes: GolfHole[]) {
  const inOrder = [...holes].sort((a, b) => a.order - b.order);
  return (
    inOrder.find(hole => !isHoleComplete(hole)) ??
    inOrder.find(hole => hole.holeNumber === 1) ??
    inOrder[0]
  );
}
