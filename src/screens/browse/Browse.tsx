/*
 * Shows the browse section of the catalogue as a tab screen, inside the shared screen wrapper.
 */
import { ContentSection } from '@/api/contentModel';
import { SectionWithBuckets } from '@/components/catalogue/SectionWithBuckets';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

type Props = ScreenComponentProps<typeof Screens.BROWSE>;

/**
 * `tabIconName` is used only for the empty state, so a tab with its own icon shows that icon there
 * too, and "Browse" is the fallback.
 */
export const Browse = withScreenWrapper(
  ({ componentId, tabIndex, tabIconName = 'Browse' }: Props) => (
    <SectionWithBuckets
      componentId={componentId}
      componentName={Screens.BROWSE}
      section={ContentSection.BROWSE}
      tabIndex={tabIndex}
      noResults={{
        title: 'noResultsBrowse',
        description: 'noResultsBrowseDescription',
        icon: tabIconName,
      }}
    />
  ),
  { testID: TestIDs.BROWSE_SCREEN },
);
