import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type ContentId, type CtaData, CtaLinkTypes, EContentType } from '@/api/contentModel';
import { PAGE_SIZES } from '@/api/pageSizes';
import type { SeasonData, SeriesData } from '@/api/season';
import { VideoCollection } from '@/components/collections/VideoCollection';
import { useRealm } from '@/components/contexts/RealmContext';
import { useRequest } from '@/components/hooks/useRequest';
import { ActionSheetSelection } from '@/components/shell/ActionSheet';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Icon } from '@/components/ui/Icon';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import type { Screens } from '@/config/screens';
import {
  type ActionSheetContentProps,
  type ScreenComponentProps,
  showActionSheet,
} from '@/navigation';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { idleList } from '@/store/paging';
import { SeasonActions, SeasonSelectors } from '@/store/season/slice';
import { SeriesActions, SeriesSelectors } from '@/store/series/slice';

const getPlayButton = (seasonId: ContentId, id: ContentId): CtaData => ({
  ctaText: getLabel('play'),
  link: { type: CtaLinkTypes.CONTENT, event: { seasonId, id, type: EContentType.VOD } },
});

function SeasonScreen({ componentId, ...props }: ScreenComponentProps<typeof Screens.SEASON>) {
  const [seasonId, setSeasonId] = useState(props.seasonId);
  const { season, series, episodes, status, isFetching, retry, fetchNext } = useSeason(seasonId);
  const firstEpisode = season?.episodes[0];
  const rating = season?.contentRating?.rating;

  return (
    <VideoCollection
      componentId={componentId}
      title={series?.title}
      description={series?.description}
      coverUrl={series?.coverUrl}
      tags={rating ? [rating] : undefined}
      cta={firstEpisode && getPlayButton(seasonId, firstEpisode.id)}
      HeaderComponent={
        series && season && <SeasonPicker series={series} season={season} onChange={setSeasonId} />
      }
      content={episodes}
      isFetching={isFetching}
      paging={season?.paging}
      isFetchingNext={status?.isFetchingNext}
      hasNextPageFailed={status?.hasNextPageFailed}
      onEndReached={fetchNext}
      noResults={status?.error ? { hasFailed: true, action: retry } : undefined}
      adConfig={{ iuLevelFour: series?.ssai?.neighbourhood }}
      relatedVideoPayload={{ type: 'SEASON', id: String(seasonId) }}
      seasonId={seasonId}
    />
  );
}

export const Season = withScreenWrapper(SeasonScreen, { showDeviceManager: true });

interface SeasonPickerProps {
  series: SeriesData;
  season: SeasonData;
  /** Called for another season only. */
  onChange: (seasonId: number) => void;
}

const getSeasonName = (seasonNumber: number) => getLabel('seasonCounter', { seasonNumber });

/** Renders nothing for a series with a single season. */
function SeasonPicker({ series, season, onChange }: SeasonPickerProps) {
  const { fonts } = useRealm().theme;
  if (series.seasons.length < 2 || !season.seasonNumber) return null;

  const open = () =>
    showActionSheet(SeasonOptions, {
      seriesId: series.id,
      seasonId: season.id,
      onChange,
      canDragTopEdge: false,
    });
  return (
    <Touchable onPress={open} activeOpacity={0.6} accessibilityRole="button" style={styles.button}>
      <VLKText style={[styles.text, { fontFamily: fonts.secondaryName }]}>
        {getSeasonName(season.seasonNumber)}
      </VLKText>
      <Icon icon="ArrowDown" fill={StyleMetrics.WHITE_COLOR} width={14} height={14} />
    </Touchable>
  );
}

interface OptionsProps
  extends Pick<SeasonPickerProps, 'onChange'>,
    Pick<ActionSheetContentProps, 'onPressClose'> {
  seriesId: number;
  seasonId: number;
}

/** Reads the store itself, so that a next page of seasons appears in the open sheet. */
export function SeasonOptions({ seriesId, seasonId, onChange, onPressClose }: OptionsProps) {
  const dispatch = useAppDispatch();
  const { data, statuses } = useAppSelector(SeriesSelectors.getState);
  const series = data[seriesId];
  const hasMore = series?.paging.moreDataAvailable;
  const { isFetchingNext, hasNextPageFailed } = statuses[seriesId] ?? idleList;
  const hasFailed = hasMore && hasNextPageFailed;
  const fetchNext = () => dispatch(SeriesActions.fetchNextRequest({ seriesId }));

  return (
    <ActionSheetSelection
      options={series?.seasons.map(({ id, seasonNumber }) => ({
        label: getSeasonName(seasonNumber),
        value: String(id),
      }))}
      value={String(seasonId)}
      onChange={({ value }) => {
        if (Number(value) !== seasonId) onChange(Number(value));
      }}
      onEndReached={() => {
        // The footer moves the end of the list, which must not repeat a failed request.
        if (hasMore && !hasFailed) fetchNext();
      }}
      footer={
        <NextPageFooter showsLoader={isFetchingNext} hasFailed={hasFailed} onRetry={fetchNext} />
      }
      onPressClose={onPressClose}
    />
  );
}

const rpp = PAGE_SIZES.season;

/** Fetches a season whenever it changes, and its series once. */
function useSeason(seasonId: ContentId) {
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

  const status = seasons.statuses[seasonId];
  const series = allSeries.data[seriesId];
  const isSeriesPending =
    seriesId > 0 && !series && (isSeriesUnsent || !allSeries.statuses[seriesId]?.error);
  return {
    season,
    series,
    // The episodes appear together with the title and the picker.
    episodes: isSeriesPending ? undefined : season?.episodes,
    status,
    isFetching: isSeasonUnsent || isSeriesPending || status?.isFetching,
    retry: fetchSeason,
    fetchNext: () => dispatch(SeasonActions.fetchNextRequest({ seasonId, rpp })),
  };
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: StyleMetrics.GUTTER_XX_SMALL,
  },
  text: { color: StyleMetrics.WHITE_COLOR, fontSize: StyleMetrics.FONT_SIZE },
});
