/*
 * Keeps the selected card as an index into the event's cards, and moves it to a live card when
 * their number changes.
 */
import { useState } from 'react';
import type { ContentId } from '@/api/contentModel';
import { animateNextLayout } from '@/components/ui/animation/animateNextLayout';
import { useAppSelector } from '@/store/hooks';
import { LiveStatSelectors } from '@/store/liveStat/selectors';

/** The event's cards and the selected one, which becomes the live card when the event arrives. */
export function useCardTabs(eventId: ContentId) {
  const [getTabs] = useState(LiveStatSelectors.makeGetEventFightTypes);
  const eventFightTypes = useAppSelector(state => getTabs(state, eventId));
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const [tabCount, setTabCount] = useState(eventFightTypes.length);

  // State is set during the render, so React renders again at once with the new index. Storing the
  // new count first makes this condition false next time, which ends the loop. A refresh that
  // leaves the count alone keeps the user's choice.
  if (eventFightTypes.length !== tabCount) {
    setTabCount(eventFightTypes.length);
    const liveIndex = eventFightTypes.findIndex(tab => tab?.isLive);
    // findIndex gives -1 when no card is live, and the selection then stays.
    if (liveIndex >= 0) setCurrentTabIndex(liveIndex);
  }

  function selectTab(index: number) {
    // Must come before the state change whose layout it animates.
    animateNextLayout();
    setCurrentTabIndex(index);
  }

  return { eventFightTypes, currentTabIndex, selectTab };
}
