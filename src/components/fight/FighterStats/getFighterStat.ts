/*
 * Looks up one section or one figure of a fighter by position in the list, with null or a dash for
 * missing data.
 */
import { FighterStatKey } from '@/api/fight/enumerations';
import type { FighterStatsRecord } from '@/store/fighterProfile/transformers';

type Fighters = FighterStatsRecord[] | null;

export const getFighterSection = <Section extends keyof FighterStatsRecord>(
  fighters: Fighters,
  index: number,
  section: Section,
) => fighters?.[index]?.[section] ?? null;

export function getFighterStat<Section extends keyof FighterStatsRecord>(
  fighters: Fighters,
  index: number,
  section: Section,
  key: keyof FighterStatsRecord[Section],
) {
  // A count of 0 becomes the string `0`, which is not empty and so is kept.
  const value = String(getFighterSection(fighters, index, section)?.[key] ?? '');
  return value || (key === FighterStatKey.STREAK ? '' : '-');
}
