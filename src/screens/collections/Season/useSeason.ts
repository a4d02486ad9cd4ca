import { useCallback, useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { useRequest } from '@/components/hooks/useRequest';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SeasonActions, SeasonSelectors } from '@/store/season/slice';
import { SeriesActions, SeriesSelectors } from '@/store/series/slice';

const rpp = StyleMetrics.RESULTS_PER_BUCKET;

/** Fetches a season whenever it changes, and its series once. */
export function useSeason(seasonId: ContentId) {
  const dispatch = useAppDispatch();
  const seasons = useAppSelector(SeasonSelectors.getState);
  const allSeries = useAppSelector(SeriesSelectors.getState);
  const season = seasons.data[seasonId];

  const [seriesId, setSeriesId] = useState(0);
  if (!seriesId && season?.series?.seriesId) setSeriesId(season.series.seriesId);

  const fetchSeason = useCallback(
    () => dispatch(SeasonActions.fetchRequest({ seasonId, rpp })),
    [dispatch, seasonId],
  );
  const fetchSeries = useCallback(() => {
    if (seriesId) dispatch(SeriesActions.fetchRequest({ seriesId }));
  }, [dispatch, seriesId]);
  const isSeasonUnsent = useRequest(fetchSeason);
  const isSeriesUnsent = useRequest(fetchSeries);

  return {
    season,
    series: allSeries.data[seriesId],
    isFetching: isSeasonUnsent || isSeriesUnsent || seasons.isFetching || allSeries.isFetching,
    isFetchingNext: seasons.isFetchingNext,
    hasFailed: seasons.error,
    retry: fetchSeason,
    fetchNext: () => dispatch(SeasonActions.fetchNextRequest({ seasonId, rpp })),
  };
}
