/*
 * Renders one bucket either as a programme guide or as a row of cards, inside a shared animation
 * wrapper. The title is resolved first, because the guide, the card row's ad config and its banner
 * use the same string. Paging requests from either kind of row go to the shared `fetchNext`, with
 * this bucket's id already filled in.
 */
import { memo, type RefObject, useCallback, useMemo } from 'react';
import { type ContentBucket, isBucketEPG, isBucketPoster } from '@/api/contentModel';
import { EPGPlayer } from '@/components/epg/EPGPlayer';
import type { EmbeddedPlayer } from '@/components/player/VideoEmbed';
import { ContentAnimation } from '@/components/ui/ContentAnimation';
import { getScheduleTitle } from '@/services/dates';
import type { AdConfig } from '@/store/video/types';
import { Bucket } from '../Bucket';

export interface BucketRowProps {
  bucket: ContentBucket;
  adConfig?: AdConfig;
  componentId: string;
  canFetchMore: boolean;
  /**
   * Takes the bucket id as an argument, so one function can serve several rows without breaking
   * their memoisation.
   */
  fetchNext: (bucketId: string) => void;
  isSchedule?: boolean;
  playerRef?: RefObject<EmbeddedPlayer | null>;
}

/**
 * A configured row title wins even for a schedule. `||` also skips an empty title, so the schedule
 * title or the bucket name then takes its place.
 */
function getTitle({ contentList, name = '', rowTypeData }: ContentBucket, isSchedule?: boolean) {
  return rowTypeData?.title || (isSchedule ? getScheduleTitle(contentList, name) : name);
}

/** One bucket of a section: a programme guide, or cards side by side. */
export const BucketRow = memo(function BucketRow({
  bucket,
  adConfig,
  componentId,
  canFetchMore,
  fetchNext,
  isSchedule,
  playerRef,
}: BucketRowProps) {
  const { bucketId, contentList, rowTypeData, type } = bucket;
  const title = getTitle(bucket, isSchedule);
  const fetchMore = useCallback(() => fetchNext(bucketId), [fetchNext, bucketId]);
  // Spreading an undefined `adConfig` is harmless: the row then gets an object that holds just
  // `row`. The guide receives `adConfig` without the row title.
  const rowAdConfig = useMemo(() => ({ ...adConfig, row: title }), [adConfig, title]);
  const banner = useMemo(
    () => ({
      title,
      description: rowTypeData?.description,
      primaryCta: rowTypeData?.primaryCta,
      secondaryCta: rowTypeData?.secondaryCta,
      textAlignment: rowTypeData?.textAlignment,
    }),
    [title, rowTypeData],
  );

  // The guide reads its paging state from the bucket, while cards take `canFetchMore` from the
  // props. The programme window is converted from seconds to milliseconds, so 3600 becomes
  // 3600000; undefined or 0 is passed on unconverted.
  return (
    <ContentAnimation>
      {isBucketEPG(bucket) ? (
        <EPGPlayer
          adConfig={adConfig}
          bucketId={bucketId}
          bucketTitle={title}
          bucketType={type}
          categories={bucket.categories}
          channels={contentList}
          componentId={componentId}
          fetchNext={fetchMore}
          isBucketEPG
          isFetching={bucket.isFetching}
          isFetchingNext={bucket.isFetchingNext}
          maxProgrammeWindow={bucket.maxProgrammeWindowSecs && bucket.maxProgrammeWindowSecs * 1000}
          moreDataAvailable={bucket.paging?.moreDataAvailable}
          playerRef={playerRef}
        />
      ) : (
        <Bucket
          adConfig={rowAdConfig}
          background={rowTypeData?.background}
          banner={banner}
          bucketId={bucketId}
          canFetchMore={canFetchMore}
          componentId={componentId}
          contentList={contentList}
          fetchNext={fetchMore}
          hideMetadata={rowTypeData?.hideMetadata}
          isFetchingNext={bucket.isFetchingNext}
          isPoster={isBucketPoster(bucket)}
          playlistImageType={rowTypeData?.playlistImageType}
          rowCount={rowTypeData?.rowCount}
          rowType={rowTypeData?.rowType}
          type={type}
        />
      )}
    </ContentAnimation>
  );
});
