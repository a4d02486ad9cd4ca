import { useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { animateNextLayout } from '@/components/ui/animation/animateNextLayout';
import { useAppSelector } from '@/store/hooks';
import { LiveStatSelectors } from '@/store/liveStat/selectors';

/** The event's cards and the selected one, which becomes the live card when the event arrives. */
export function useCardTabs(eventId: ContentId) {
  const [getTabs] = useState(LiveStatSelectors.makeGetEventFightTypes);
  const tabs = useAppSelector(state => getTabs(state, eventId));
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const [tabCount, setTabCount] = useState(tabs.length);

  if (tabs.length !== tabCount) {
    setTabCount(tabs.length);
    const liveIndex = tabs.findIndex(tab => tab?.isLive);
    if (liveIndex >= 0) setCurrentTabIndex(liveIndex);
  }

  function selectTab(index: number) {
    animateNextLayout();
    setCurrentTabIndex(index);
  }

  return { tabs, currentTabIndex, selectTab };
}
