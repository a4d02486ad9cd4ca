import { ContentSection, Endpoints } from '@/api/contentModel';
import { SectionList } from '@/components/catalogue/SectionList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

const adConfig = { iuLevelFour: Screens.HISTORY };

export const History = withScreenWrapper(
  ({ componentId }: ScreenComponentProps<typeof Screens.HISTORY>) => (
    <SectionList
      componentId={componentId}
      section={ContentSection.HISTORY}
      endpoint={Endpoints.HISTORY}
      enableRefresh
      adConfig={adConfig}
      noResults={{
        title: 'noResultsHistory',
        description: 'noResultsHistoryDescription',
        icon: 'History',
        action: undefined,
      }}
    />
  ),
  { testID: TestIDs.HISTORY_SCREEN },
);
