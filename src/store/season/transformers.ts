import type { ContentItem } from '@/api/contentModel';
import type { SeasonData } from '@/api/season';
import { union, uniqueBy } from '@/store/lists';
import type { SeasonState } from './types';

const withIsDownloadable = (episode: ContentItem): ContentItem => ({
  ...episode,
  isDownloadable: episode.isDownloadable || episode.contentDownload?.permission === 'ALLOWED',
});

export const SeasonTransformers = {
  /** A first page replaces the stored list; a next page is appended. */
  normalize(season: SeasonData, { ids, data }: SeasonState, isNextPage: boolean) {
    const stored = isNextPage ? data[season.id] : undefined;
    const episodes = stored
      ? uniqueBy([...stored.episodes, ...season.episodes], ({ id }) => id)
      : season.episodes;
    return {
      ids: union(ids, [season.id]),
      data: {
        ...data,
        [season.id]: { ...stored, ...season, episodes: episodes.map(withIsDownloadable) },
      },
    };
  },
};
