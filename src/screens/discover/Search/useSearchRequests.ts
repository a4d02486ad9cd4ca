import { useRealm } from '@/components/contexts/RealmContext';
import { getLanguage } from '@/services/translations';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SearchActions } from '@/store/search/actions';

/** Sends searches in the user's language, limited to the realm's partitions. */
export function useSearchRequests() {
  const dispatch = useAppDispatch();
  const preferred = useAppSelector(state => state.account.userPreferences.data.language);
  // Guests have no preferences.
  const locale = preferred || getLanguage();
  const facets = useRealm().settings.partitionSettings?.partitionSearchFacets;
  const filter = facets && { label: '', content: facets.join(' OR ') };

  return {
    search(query: string) {
      dispatch(SearchActions.fetchSearchRequest({ locale, query, filters: filter && [filter] }));
    },
    fetchPage(query: string, page: number) {
      dispatch(SearchActions.fetchSearchNextPageRequest({ filter, locale, query, page }));
    },
  };
}
