import { isOnAir } from '@/api/contentModel';
import { SectionListPure } from '@/components/catalogue/SectionList';
import { CATALOGUE_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { Screens } from '@/config/screens';
import { useAppSelector } from '@/store/hooks';
import { SearchSelectors } from '@/store/search/selectors';
import { ListTitle } from '../ListTitle';
import { styles } from './styles';
import { useSearchRequests } from './useSearchRequests';

const adConfig = { iuLevelFour: Screens.SEARCH };

export function SearchResults({
  componentId,
  icon = 'Search',
}: {
  componentId: string;
  icon?: string;
}) {
  const bucket = useAppSelector(SearchSelectors.getData);
  const { search, fetchPage } = useSearchRequests();
  const { query, contentList, paging, error, hasNextPageFailed } = bucket;
  // After a failed search, the stored results still belong to the previous text.
  const hasFailed = error && !hasNextPageFailed;
  const fetchNext = () => fetchPage(query, (paging?.page ?? 0) + 1);
  // A new search starts at the top, so results without a live event keep the user's place.
  useOnReturn(() => contentList.some(isOnAir) && search(query), CATALOGUE_ABSENCE);

  return (
    <SectionListPure
      componentId={componentId}
      buckets={hasFailed ? [] : [bucket]}
      fetchNext={fetchNext}
      adConfig={adConfig}
      drawBehindTopBar={false}
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.results}
      ListHeaderComponent={<ListTitle label="suggestedResults" />}
      noResults={{
        title: 'noResults',
        description: 'noResultsSearchDescription',
        icon,
        hasFailed,
        action: hasFailed ? () => search(query) : undefined,
        style: styles.noResults,
      }}
    />
  );
}
