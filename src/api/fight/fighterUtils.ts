/*
 * Gathers the fighter helpers: image choice, label lookups, the result line and the win-loss-draw
 * record. `getFightResult` builds on two of the lookups, while the height formatter is passed on
 * from its own module.
 */
import { getOwn } from '@/utils/merge';
import {
  type FighterMediaTypes,
  FightOutcomeLabel,
  FightStatusLabel,
  WinMethodLabel,
} from './enumerations';

export { getHeightInFeet } from './fighterMeasures';

export type FighterGallery = { mediaType: string; imgUrl: string }[];

export const getFighterImage = (
  gallery: FighterGallery | undefined,
  mediaType: FighterMediaTypes,
) => gallery?.find(image => image.mediaType === mediaType)?.imgUrl ?? '';

/**
 * An unknown or missing name gives undefined, which callers must handle.
 */
export const mapWinMethods = (winMethod = '') => getOwn(WinMethodLabel, winMethod);
export const mapFightStatus = (status = '') => getOwn(FightStatusLabel, status);
export const mapFightOutcome = (outcome = '') => getOwn(FightOutcomeLabel, outcome);

/** Returns label keys, as in "win - koTko". */
export function getFightResult(outcome?: string, winMethod?: string) {
  const outcomeKey = mapFightOutcome(outcome);
  const methodKey = mapWinMethods(winMethod);
  // A known method alone isn't shown; the outcome has to be known first.
  if (!outcomeKey) return '-';
  return methodKey ? `${outcomeKey} - ${methodKey}` : outcomeKey;
}

type FightCounts = Partial<Record<'wins' | 'losses' | 'draws', number | null>>;

/** As in "21-3-0". */
export function formatRecord({ wins, losses, draws }: FightCounts) {
  const counts = [wins, losses, draws];
  // One defined count is enough to print all three, with gaps as 0: 5 wins alone give "5-0-0".
  return counts.every(count => count === undefined)
    ? '-'
    : counts.map(count => count ?? 0).join('-');
}
