import { ContentSection, Endpoints } from '@/api/contentModel';
import { SectionList } from '@/components/catalogue/SectionList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import { Screens } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import type { ScreenComponentProps } from '@/navigation';

const adConfig = { iuLevelFour: Screens.FAVOURITES };

export const Favourites = withScreenWrapper(
  ({ componentId }: ScreenComponentProps<typeof Screens.FAVOURITES>) => (
    <SectionList
      componentId={componentId}
      section={ContentSection.FAVOURITE}
      endpoint={Endpoints.FAVOURITE}
      enableRefresh
      adConfig={adConfig}
      noResults={{
        title: 'noResultsFavourites',
        description: 'noResultsFavouritesDescription',
        icon: 'StarOutlined',
        action: undefined,
      }}
    />
  ),
  { testID: TestIDs.FAVOURITE_SCREEN },
);
