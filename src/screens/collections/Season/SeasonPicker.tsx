import { StyleSheet } from 'react-native';
import type { SeasonData, SeriesData } from '@/api/season';
import { useRealm } from '@/components/contexts/RealmContext';
import { ActionSheetSelection } from '@/components/shell/ActionSheet';
import { Icon } from '@/components/ui/Icon';
import { NextPageFooter } from '@/components/ui/NextPageFooter';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { type ActionSheetContentProps, showActionSheet } from '@/navigation';
import { getLabel } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SeriesActions, SeriesSelectors } from '@/store/series/slice';

interface Props {
  series: SeriesData;
  season: SeasonData;
  /** Called for another season only. */
  onChange: (seasonId: number) => void;
}

const getSeasonName = (seasonNumber: number) => getLabel('seasonCounter', { seasonNumber });

/** Renders nothing for a series with a single season. */
export function SeasonPicker({ series, season, onChange }: Props) {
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
  extends Pick<Props, 'onChange'>,
    Pick<ActionSheetContentProps, 'onPressClose'> {
  seriesId: number;
  seasonId: number;
}

/** Reads the store itself, so that a next page of seasons appears in the open sheet. */
export function SeasonOptions({ seriesId, seasonId, onChange, onPressClose }: OptionsProps) {
  const dispatch = useAppDispatch();
  const { data, isFetchingNext, error } = useAppSelector(SeriesSelectors.getState);
  const series = data[seriesId];
  const hasMore = series?.paging.moreDataAvailable;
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
        if (hasMore && !isFetchingNext && !error) fetchNext();
      }}
      footer={
        <NextPageFooter
          showsLoader={isFetchingNext}
          hasFailed={hasMore && error}
          onRetry={fetchNext}
        />
      }
      onPressClose={onPressClose}
    />
  );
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
