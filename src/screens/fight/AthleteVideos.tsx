import { useState } from 'react';
import type { PagingInfo } from '@/api/contentModel';
import { VideoCollection } from '@/components/collections/VideoCollection';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { AthleteActions } from '@/store/athlete/actions';
import { AthleteSelectors } from '@/store/athlete/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFullName } from './fighterNames';
import { getProfileImage } from './galleryImages';
import { useAthlete } from './useAthlete';
import { getWeightLabel } from './weightClasses';

const AD_CONFIG = { iuLevelFour: 'athletes' };

/** All videos of the athlete whose profile is open. The profile has loaded the first page. */
export const AthleteVideos = withScreenWrapper(
  ({ componentId }: ScreenComponentProps<typeof Screens.ATHLETE_VIDEOS>) => {
    const dispatch = useAppDispatch();
    const { selectedAthlete, profile } = useAppSelector(AthleteSelectors.getState);
    const [{ fighterID = '', externalSource }] = useState(selectedAthlete);
    const { athlete, isFetching, fetch } = useAthlete(fighterID, externalSource?.id);
    const videos = athlete?.videos;

    function fetchNext({ lastSeen }: PagingInfo) {
      const id = externalSource?.id || fighterID;
      if (lastSeen) dispatch(AthleteActions.fetchNextVideosRequest({ id, lastSeen }));
    }

    return (
      <VideoCollection
        componentId={componentId}
        title={getFullName(athlete)}
        description={getWeightLabel(athlete?.category)}
        coverUrl={getProfileImage(athlete?.fighterGallery)}
        content={videos?.contentItems}
        isFetching={!athlete && isFetching}
        noResults={athlete ? undefined : { hasFailed: true, action: fetch }}
        paging={videos?.paging}
        isFetchingNext={profile.isFetchingNext}
        hasNextPageFailed={profile.hasNextPageFailed}
        onEndReached={fetchNext}
        relatedVideoPayload={{ type: 'ATHLETE', id: String(fighterID) }}
        adConfig={AD_CONFIG}
      />
    );
  },
  { showDeviceManager: true },
);
