import { SectionListPure } from '@/components/catalogue/SectionList';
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
  const { query, paging, error, hasNextPageFailed } = bucket;
  // After a failed search, the stored results still belong to the previous text.
  const hasFailed = error && !hasNextPageFailed;
  const fetchNext = () => fetchPage(query, (paging?.page ?? 0) + 1);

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
