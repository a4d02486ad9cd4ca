/*
 * Shows the browse section as buckets inside the screen wrapper, and hands the list its tab index
 * and the texts for an empty result.
 */
import { ContentSection } from '../../api/contentModel';
import { withScreenWrapper } from '../../components/ScreenWrapper';
import { SectionWithBuckets } from '../../components/SectionWithBuckets';
import { Screens } from '../../config/screens';
import { TestIDs } from '../../config/testIDs';

interface Props {
  componentId: string;
  tabIndex?: number;
  /**
   * Doubles as the icon of the empty result, where "Browse" stands in if the screen gets no icon
   * name.
   */
  tabIconName?: string;
}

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
