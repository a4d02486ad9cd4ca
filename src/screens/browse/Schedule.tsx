import { ContentSection } from '@/api/contentModel';
import { SectionWithBuckets } from '@/components/catalogue/SectionWithBuckets';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.SCHEDULE>;

export const Schedule = withScreenWrapper(
  ({ componentId, tabIndex, tabIconName = 'Schedule' }: Props) => (
    <SectionWithBuckets
      componentId={componentId}
      componentName={Screens.SCHEDULE}
      section={ContentSection.SCHEDULE}
      isSchedule
      tabIndex={tabIndex}
      noResults={{
        title: 'noResultsSchedule',
        description: 'noResultsScheduleDescription',
        icon: tabIconName,
      }}
    />
  ),
  { testID: TestIDs.SCHEDULE_SCREEN },
);
