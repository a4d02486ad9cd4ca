import { useState } from 'react';
import { type ContentId, type CtaData, CtaLinkTypes, EContentType } from '@/api/contentModel';
import { VideoCollection } from '@/components/collections/VideoCollection';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { getLabel } from '@/services/translations';
import { SeasonPicker } from './SeasonPicker';
import { useSeason } from './useSeason';

const getPlayButton = (seasonId: ContentId, id: ContentId): CtaData => ({
  ctaText: getLabel('play'),
  link: { type: CtaLinkTypes.CONTENT, event: { seasonId, id, type: EContentType.VOD } },
});

function SeasonScreen({ componentId, ...props }: ScreenComponentProps<typeof Screens.SEASON>) {
  const [seasonId, setSeasonId] = useState(props.seasonId);
  const { season, series, isFetching, isFetchingNext, hasFailed, retry, fetchNext } =
    useSeason(seasonId);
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
      content={season?.episodes}
      isFetching={isFetching}
      paging={season?.paging}
      isFetchingNext={isFetchingNext}
      onEndReached={fetchNext}
      noResults={hasFailed ? { hasFailed, action: retry } : undefined}
      adConfig={{ iuLevelFour: series?.ssai?.neighbourhood }}
      relatedVideoPayload={{ type: 'SEASON', id: String(seasonId) }}
      seasonId={seasonId}
    />
  );
}

export const Season = withScreenWrapper(SeasonScreen, { showDeviceManager: true });
