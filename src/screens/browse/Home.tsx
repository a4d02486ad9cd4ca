import { ContentSection } from '@/api/contentModel';
import { SectionWithBuckets } from '@/components/catalogue/SectionWithBuckets';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.HOME>;

export const Home = withScreenWrapper(
  ({ componentId, tabIndex, tabIconName = 'Home' }: Props) => (
    <SectionWithBuckets
      componentId={componentId}
      componentName={Screens.HOME}
      section={ContentSection.HOME}
      tabIndex={tabIndex}
      noResults={{
        title: 'noResultsHome',
        description: 'noResultsHomeDescription',
        icon: tabIconName,
      }}
    />
  ),
  { testID: TestIDs.HOME_SCREEN },
);
