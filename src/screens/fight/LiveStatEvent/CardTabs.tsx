import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { ContentId } from '@/api/contentModel';
import { useRealm } from '@/components/contexts/RealmContext';
import { animateNextLayout } from '@/components/ui/animation/animateNextLayout';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { useAppSelector } from '@/store/hooks';
import { LiveStatSelectors } from '@/store/liveStat/selectors';
import type { CardTab } from '@/store/liveStat/types';
import { buildStyles } from './styles';

interface Props {
  tabs: (CardTab | undefined)[];
  selectedIndex: number;
  onSelect: (index: number) => void;
}

export function CardTabs({ tabs, selectedIndex, onSelect }: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.tabs}
      contentContainerStyle={styles.tabRow}
    >
      {tabs.map(
        (tab, index) =>
          tab && (
            <Touchable
              key={tab.card}
              onPress={() => onSelect(index)}
              accessibilityRole="tab"
              aria-selected={index === selectedIndex}
              style={[styles.tab, index === selectedIndex && styles.selectedTab]}
            >
              <VLKText style={[styles.tabLabel, index !== selectedIndex && styles.dimmed]}>
                {getLabel(tab.label).toUpperCase()}
              </VLKText>
            </Touchable>
          ),
      )}
    </ScrollView>
  );
}

/** The event's cards and the selected one, which becomes the live card when the event arrives. */
export function useCardTabs(eventId: ContentId) {
  const [getTabs] = useState(LiveStatSelectors.makeGetEventFightTypes);
  const eventFightTypes = useAppSelector(state => getTabs(state, eventId));
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const [tabCount, setTabCount] = useState(eventFightTypes.length);

  if (eventFightTypes.length !== tabCount) {
    setTabCount(eventFightTypes.length);
    const liveIndex = eventFightTypes.findIndex(tab => tab?.isLive);
    if (liveIndex >= 0) setCurrentTabIndex(liveIndex);
  }

  function selectTab(index: number) {
    animateNextLayout();
    setCurrentTabIndex(index);
  }

  return { eventFightTypes, currentTabIndex, selectTab };
}
