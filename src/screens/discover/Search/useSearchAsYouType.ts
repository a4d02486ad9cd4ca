import { useEffect, useRef, useState } from 'react';
import { useOnFinished } from '@/components/hooks/useOnFinished';
import { useStableCallback } from '@/components/hooks/useStableCallback';
import { navigation } from '@/platform/navigation';
import { Analytics, AnalyticsEvents } from '@/services/analytics';
import { ConnectionStateSelector } from '@/store/connectionState/slice';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { SearchSelectors } from '@/store/search/selectors';
import { useSearchRequests } from './useSearchRequests';

const DEBOUNCE_MS = 300;

/** The text of the search field, which is searched once the user pauses. Offline it is read-only. */
export function useSearchAsYouType(componentId: string, initialQuery?: string) {
  const store = useAppStore();
  const isOffline = useAppSelector(ConnectionStateSelector.getIsOffline);
  const search = useStableCallback(useSearchRequests().search);
  // Results outlive the screen, so the field starts with the text that they belong to.
  const [query, setQuery] = useState(() => SearchSelectors.getState(store.getState()).query);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  // An empty text is searched too: its response brings the popular rows back.
  const changeQuery = useStableCallback((keyword: string) => {
    if (isOffline) return;
    setQuery(keyword);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      Analytics.track(AnalyticsEvents.SearchEvents.QUERY, { keyword });
      search(keyword);
    }, DEBOUNCE_MS);
  });

  useEffect(() => {
    if (!initialQuery) return;
    changeQuery(initialQuery);
    // The next link may have the same query.
    navigation.updateProps(componentId, { initialQuery: undefined });
  }, [componentId, initialQuery, changeQuery]);

  useOnFinished(isOffline, () => query && search(query));

  return [query, changeQuery] as const;
}
