import { useEffect, useRef } from 'react';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { NavigationState } from '@/navigation';
import { navigation } from '@/platform/navigation';

interface Options {
  tabIndex?: number;
  componentName?: string;
}

/** Returns the ref of a list that scrolls to its top when the user taps the selected tab. */
export function useScrollToTop<List extends Pick<ListHandle, 'scrollToOffset'> = ListHandle>({
  tabIndex,
  componentName,
}: Options) {
  const listRef = useRef<List>(null);
  useEffect(() => {
    if (tabIndex === undefined) return;
    const subscription = navigation.onBottomTabSelected(
      ({ selectedTabIndex, unselectedTabIndex }) => {
        const isReselected = selectedTabIndex === tabIndex && unselectedTabIndex === tabIndex;
        if (isReselected && NavigationState.componentName === componentName) {
          listRef.current?.scrollToOffset({ offset: 0, animated: true });
        }
      },
    );
    return () => subscription.remove();
  }, [tabIndex, componentName]);
  return listRef;
}
