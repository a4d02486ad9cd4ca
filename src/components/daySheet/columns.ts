import type { EventSchedule } from '@/api/daySheet';
import { findRealmConfig } from '@/config/realm/realmConfig';

export function getHeadings({ columnsTranslations }: EventSchedule, realm: string) {
  if (!columnsTranslations) return findRealmConfig(realm).daySheetHeadings ?? [];
  return Object.keys(columnsTranslations)
    .sort()
    .map(key => columnsTranslations[key]?.[0]?.value ?? '');
}

export const isScoreColumn = (heading: string) => heading.includes('score');

/** Abbreviates a heading of several words: "Bull score" becomes "B SCORE". */
export function formatHeading(heading: string) {
  const words = heading.split(' ');
  const short =
    words.length > 1 ? words.map(word => (word === 'score' ? word : [...word][0])) : words;
  return short.join(' ').toUpperCase();
}

/** A row of two fields is a ride that has no scores yet. */
export const getCells = (row: Record<string, string>) =>
  Object.values(Object.keys(row).length === 2 ? { ...row, col3: '-', col4: '-', col5: '-' } : row);
