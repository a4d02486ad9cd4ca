import { SectionListPure } from '@/components/catalogue/SectionList';
import { CATALOGUE_ABSENCE, useOnReturn } from '@/components/hooks/useOnReturn';
import { NoResults } from '@/components/shell/NoResults';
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
  // The first page again updates the events in it, and a new search would start at the top.
  useOnReturn(() => !hasFailed && fetchPage(query, 0), CATALOGUE_ABSENCE);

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
      // The list repeats a failed request that `noResults` describes, and a search shows a loader.
      EmptyListComponent={
        <NoResults
          title="noResults"
          description="noResultsSearchDescription"
          icon={icon}
          hasFailed={hasFailed}
          action={hasFailed ? () => search(query) : undefined}
          style={styles.noResults}
        />
      }
    />
  );
}
