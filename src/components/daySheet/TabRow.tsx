/*
 * Renders the titled items as a horizontal strip of tabs and reports presses by the item's index.
 */
import { ScrollView } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { buildStyles, layout } from './styles';

interface Props {
  /** One without a title has no tab, but keeps its index. */
  items: ({ title: string } | undefined)[];
  /**
   * Counts positions in items, not visible tabs. An index that matches no tab leaves all of them
   * inactive.
   */
  selectedIndex: number;
  onSelect: (index: number) => void;
}

export function TabRow({ items, selectedIndex, onSelect }: Props) {
  const styles = buildStyles(useRealm().theme);
  // The index is taken before untitled items drop out: with titles at 0 and 2 only, pressing the
  // second tab reports 2.
  const tabs = items.flatMap((item, index) => (item?.title ? { title: item.title, index } : []));
  // Without any titled item the strip takes up no space.
  if (tabs.length === 0) return null;

  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.tabRow}
      contentContainerStyle={layout.tabs}
    >
      {tabs.map(({ title, index }) => (
        <Touchable
          key={index}
          accessibilityRole="tab"
          aria-selected={index === selectedIndex}
          style={[layout.tab, index === selectedIndex && styles.activeTab]}
          onPress={() => onSelect(index)}
        >
          <VLKText style={[styles.tabTitle, index === selectedIndex && layout.active]}>
            {title.toUpperCase()}
          </VLKText>
        </Touchable>
      ))}
    </ScrollView>
  );
}
