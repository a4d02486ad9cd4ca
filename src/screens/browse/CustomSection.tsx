import { ContentSection } from '@/api/contentModel';
import { SectionWithBuckets } from '@/components/catalogue/SectionWithBuckets';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.CUSTOM_SECTION>;

export const CustomSection = withScreenWrapper(
  ({ componentId, section }: Props) => (
    <SectionWithBuckets
      componentId={componentId}
      componentName={Screens.CUSTOM_SECTION}
      section={section}
      // Links can open the schedule outside its tab, and its rows have no titles of their own.
      isSchedule={section === ContentSection.SCHEDULE}
    />
  ),
  { enableEdgeSwipe: true, showDeviceManager: true },
);
