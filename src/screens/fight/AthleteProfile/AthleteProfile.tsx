/*
 * Loads one athlete and shows the profile as a scrolling column of sections. useAthlete supplies
 * the data, the loading flag and the fetch function, which serves both the first load and the
 * retry. Until an athlete is there, a loader or an error takes the whole screen. After that the
 * data is split among the section components, and those without data are left out.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ContentLoader } from '@/components/shell/ContentLoader';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { navigate, type ScreenComponentProps } from '@/navigation';
import { getImage, getProfileImage } from '../galleryImages';
import { useAthlete } from '../useAthlete';
import { Bio } from './Bio';
import { Fights } from './Fights';
import { ProfileHeader } from './ProfileHeader';
import { Section, SectionTitleLink } from './Section';
import { Grappling, Records, Striking } from './statistics';
import { buildStyles } from './styles';
import { Videos } from './Videos';

export const AthleteProfile = withScreenWrapper(
  ({ componentId, id, externalId }: ScreenComponentProps<typeof Screens.ATHLETE_PROFILE>) => {
    const styles = buildStyles(useRealm().theme);
    // fetch is used directly as the effect, so its result must be nothing or a clean-up function.
    // It must also keep its identity between renders, as a new one starts another load.
    const { athlete, isFetching, fetch } = useAthlete(id, externalId);
    // A layout effect, so that the error state is not painted before the loader.
    useLayoutEffect(fetch, [fetch]);

    // A reload hides a profile that is already there. When nothing is loading, a missing athlete
    // counts as a failure, with fetch as the way to try again. Hooks belong above this early
    // return, so that their order stays the same.
    if (!athlete || isFetching) {
      return (
        <ContentLoader
          isLoading={isFetching}
          noResults={{ hasFailed: true, icon: 'glove', action: fetch }}
        />
      );
    }

    // The defaults for fights and videos allow the length checks below, which drop a section for
    // an empty list as for a missing one.
    const { fighterGallery, significantStrikes, grappling, records, fights = [] } = athlete;
    const videos = athlete.videos?.contentItems ?? [];
    const showAllVideos = () => navigate({ componentId, screen: Screens.ATHLETE_VIDEOS });

    // The image prop comes after the spread, so the one picked from the gallery wins over an image
    // field of the athlete.
    return (
      <ScrollView
        contentInsetAdjustmentBehavior="never"
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        contentContainerStyle={styles.content}
      >
        <ProfileHeader {...athlete} image={getImage(fighterGallery)} />
        {videos.length > 0 && (
          <Section
            title="latestVideos"
            titleLink={<SectionTitleLink text="viewAll" onPress={showAllVideos} />}
          >
            <Videos componentId={componentId} videos={videos} fighterID={id} />
          </Section>
        )}
        <Bio athlete={athlete} />
        <View style={styles.pair}>
          {significantStrikes && <Striking {...significantStrikes} />}
          {grappling && <Grappling {...grappling} />}
        </View>
        {records && (
          <Section title="kestRecords">
            <Records {...records} />
          </Section>
        )}
        {fights.length > 0 && (
          <Section title="recentFights">
            <Fights
              fights={fights}
              firstName={athlete.firstName}
              lastName={athlete.lastName}
              image={getProfileImage(fighterGallery)}
            />
          </Section>
        )}
      </ScrollView>
    );
  },
  { showDeviceManager: true },
);
