import { ScrollView } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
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
