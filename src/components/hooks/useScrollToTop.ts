import { type RefObject, useEffect } from 'react';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { NavigationState } from '@/navigation';
import { navigation } from '@/platform/navigation';

interface Options {
  tabIndex?: number;
  componentName?: string;
  listRef: RefObject<Pick<ListHandle, 'scrollToOffset'> | null>;
}

/** Scrolls to the top when the user taps the tab that is already selected. */
export function useScrollToTop({ tabIndex, componentName, listRef }: Options) {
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
  }, [tabIndex, componentName, listRef]);
}
