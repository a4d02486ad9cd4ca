import { ContentSection } from '@/api/contentModel';
import { SectionList } from '@/components/catalogue/SectionList';
import { withScreenWrapper } from '@/components/shell/ScreenWrapper';
import type { Screens } from '@/config/screens';
import type { ScreenComponentProps } from '@/navigation';
import { ListTitle } from './ListTitle';

type Props = ScreenComponentProps<typeof Screens.NEWS>;

export const News = withScreenWrapper(
  ({ componentId, isBottomTab, tabIconName = 'news' }: Props) => (
    <SectionList
      componentId={componentId}
      section={ContentSection.NEWS}
      enableRefresh
      ListHeaderComponent={isBottomTab ? null : <ListTitle label="news" />}
      noResults={{
        title: 'noResultsNews',
        description: 'noResultsNewsDescription',
        icon: tabIconName,
      }}
    />
  ),
);
