/*
 * Merges a fetched series into the collection and returns new `ids` and `data` instead of changing
 * the current ones.
 */
import type { SeriesData } from '@/api/season';
import { union, uniqueBy } from '@/store/lists';
import type { SeriesState } from './types';

export const SeriesTransformers = {
  /** A first page replaces the stored list; a next page is appended. */
  normalize(series: SeriesData, { ids, data }: SeriesState, isNextPage: boolean) {
    const stored = isNextPage ? data[series.id] : undefined;
    // `stored` is set only for a next page of a known series.
    const seasons = stored
      ? uniqueBy([...stored.seasons, ...series.seasons], ({ seasonNumber }) => seasonNumber)
      : series.seasons;
    return {
      ids: union(ids, [series.id]),
      data: { ...data, [series.id]: { ...stored, ...series, seasons } },
    };
  },
};
