/*
 * Listens for taps on the bottom tabs and animates the list in refList to offset 0. A page without
 * a tabIndex does not subscribe.
 */
import { type RefObject, useEffect } from 'react';
import type { ListHandle } from '@/components/shell/EnhancedFlatList';
import { NavigationState } from '@/navigation';
import { navigation } from '@/platform/navigation';

interface Page {
  tabIndex?: number;
  componentName?: string;
  refList: RefObject<ListHandle | null>;
}

/** A tap on the tab that is already shown takes its page back to the top. */
export function useScrollToTop({ tabIndex, componentName, refList }: Page) {
  useEffect(() => {
    if (tabIndex === undefined) return;
    const taps = navigation.onBottomTabSelected(({ selectedTabIndex, unselectedTabIndex }) => {
      // Both indexes are equal when the tap did not change the tab. The component name must match
      // too, so a different current screen in the same tab leaves this list alone.
      const isShown = selectedTabIndex === tabIndex && unselectedTabIndex === tabIndex;
      if (isShown && NavigationState.componentName === componentName) {
        refList.current?.scrollToOffset({ offset: 0, animated: true });
      }
    });
    return () => taps.remove();
  }, [tabIndex, componentName, refList]);
}
