import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { useMouseDrag } from '@/components/hooks/useMouseDrag';
import { ActionSheetSelection } from '@/components/shell/ActionSheet';
import { Icon } from '@/components/ui/Icon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { showActionSheet } from '@/navigation';
import { getLabel } from '@/services/translations';
import { AthleteWeights, getWeightLabel } from '../weightClasses';
import { buildStyles } from './styles';
import { type Filters, Tabs } from './useDirectory';

const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

interface Props extends Filters {
  onTabChange: (tab: Tabs) => void;
  onFilterChange: (code: string) => void;
  onLetterPress: (letter: string) => void;
}

export function FilterHeader({
  activeTab,
  activeFilter,
  activeLetter,
  onTabChange,
  onFilterChange,
  onLetterPress,
}: Props) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={styles.header}>
      <View role="tablist" style={styles.tabs}>
        {Object.values(Tabs).map(tab => (
          <Touchable
            key={tab}
            onPress={() => onTabChange(tab)}
            accessibilityRole="tab"
            aria-selected={tab === activeTab}
            style={[styles.tab, tab === activeTab && styles.activeTab]}
          >
            <VLKText style={[styles.tabText, tab === activeTab && styles.activeText]}>
              {tab === Tabs.AZ ? 'A-Z' : getLabel('rankings').toUpperCase()}
            </VLKText>
          </Touchable>
        ))}
      </View>
      {activeTab === Tabs.AZ ? (
        <AtoZ activeLetter={activeLetter} onPress={onLetterPress} />
      ) : (
        <WeightFilter activeFilter={activeFilter} onPress={onFilterChange} />
      )}
    </View>
  );
}

function AtoZ({
  activeLetter,
  onPress,
}: {
  activeLetter: string;
  onPress: (letter: string) => void;
}) {
  const styles = buildStyles(useRealm().theme);
  const scroller = useRef<ScrollView>(null);
  useMouseDrag(scroller);
  return (
    <>
      <ScrollView
        ref={scroller}
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.letters}
      >
        {LETTERS.map(letter => (
          <Touchable
            key={letter}
            onPress={() => onPress(letter)}
            accessibilityRole="radio"
            aria-checked={letter === activeLetter}
            style={[styles.letter, letter === activeLetter && styles.activeLetter]}
          >
            <VLKText style={[styles.letterText, letter === activeLetter && styles.activeText]}>
              {letter}
            </VLKText>
          </Touchable>
        ))}
      </ScrollView>
      <VLKText role="heading" style={styles.heading}>
        {activeLetter}
      </VLKText>
    </>
  );
}

function WeightFilter({
  activeFilter,
  onPress,
}: {
  activeFilter: string;
  onPress: (code: string) => void;
}) {
  const styles = buildStyles(useRealm().theme);
  const showOptions = () =>
    showActionSheet(ActionSheetSelection, {
      options: Object.values(AthleteWeights).map(value => ({
        value,
        label: getWeightLabel(value),
      })),
      value: activeFilter,
      canDragTopEdge: false,
      onChange: ({ value }) => onPress(String(value)),
    });
  return (
    <Touchable onPress={showOptions} accessibilityRole="button" style={styles.weightFilter}>
      <VLKText style={styles.weightText} numberOfLines={1}>
        {getWeightLabel(activeFilter)}
      </VLKText>
      <Icon icon="ArrowDown" fill={StyleMetrics.WHITE_COLOR} width={20} height={20} />
    </Touchable>
  );
}
