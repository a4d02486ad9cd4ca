import { ContentSection, Endpoints } from '@/api/contentModel';
import { SectionList } from '@/components/catalogue/SectionList';
import type { NoResultsProps } from '@/components/shell/NoResults';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

type ListScreen = typeof Screens.FAVOURITES | typeof Screens.HISTORY;

interface Options {
  componentName: ListScreen;
  section: ContentSection;
  endpoint: Endpoints;
  noResults: NoResultsProps;
  testID: string;
}

function createListScreen({ componentName, section, endpoint, noResults, testID }: Options) {
  const adConfig = { iuLevelFour: componentName };
  return withScreenWrapper(
    ({ componentId }: ScreenComponentProps<ListScreen>) => (
      <SectionList
        componentId={componentId}
        section={section}
        endpoint={endpoint}
        enableRefresh
        adConfig={adConfig}
        noResults={{ ...noResults, action: undefined }}
      />
    ),
    { testID },
  );
}

export const Favourites = createListScreen({
  componentName: Screens.FAVOURITES,
  section: ContentSection.FAVOURITE,
  endpoint: Endpoints.FAVOURITE,
  noResults: {
    title: 'noResultsFavourites',
    description: 'noResultsFavouritesDescription',
    icon: 'StarOutlined',
  },
  testID: TestIDs.FAVOURITE_SCREEN,
});

export const History = createListScreen({
  componentName: Screens.HISTORY,
  section: ContentSection.HISTORY,
  endpoint: Endpoints.HISTORY,
  noResults: {
    title: 'noResultsHistory',
    description: 'noResultsHistoryDescription',
    icon: 'History',
  },
  testID: TestIDs.HISTORY_SCREEN,
});
