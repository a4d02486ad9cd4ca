import { ContentSection } from '@/api/contentModel';
import { SectionWithBuckets } from '@/components/catalogue/SectionWithBuckets';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

type SectionScreen = typeof Screens.BROWSE | typeof Screens.HOME | typeof Screens.SCHEDULE;

interface Options {
  componentName: SectionScreen;
  section: ContentSection;
  isSchedule?: boolean;
  noResults: NoResultsProps;
  testID: string;
}

const createSectionScreen = ({ noResults, testID, ...page }: Options) =>
  withScreenWrapper(
    ({
      componentId,
      tabIndex,
      tabIconName = noResults.icon,
    }: ScreenComponentProps<SectionScreen>) => (
      <SectionWithBuckets
        {...page}
        componentId={componentId}
        tabIndex={tabIndex}
        noResults={{ ...noResults, icon: tabIconName }}
      />
    ),
    { testID },
  );

export const Browse = createSectionScreen({
  componentName: Screens.BROWSE,
  section: ContentSection.BROWSE,
  noResults: {
    title: 'noResultsBrowse',
    description: 'noResultsBrowseDescription',
    icon: 'Browse',
  },
  testID: TestIDs.BROWSE_SCREEN,
});

export const Home = createSectionScreen({
  componentName: Screens.HOME,
  section: ContentSection.HOME,
  noResults: { title: 'noResultsHome', description: 'noResultsHomeDescription', icon: 'Home' },
  testID: TestIDs.HOME_SCREEN,
});

export const Schedule = createSectionScreen({
  componentName: Screens.SCHEDULE,
  section: ContentSection.SCHEDULE,
  isSchedule: true,
  noResults: {
    title: 'noResultsSchedule',
    description: 'noResultsScheduleDescription',
    icon: 'Schedule',
  },
  testID: TestIDs.SCHEDULE_SCREEN,
});
