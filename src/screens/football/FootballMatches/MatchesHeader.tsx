/*
 * Draws the row of tabs above the match lists and, where the realm's settings hold a seasonal
 * calendar, a button that opens its link. It keeps no state of its own: the active tab comes in as
 * a prop, and a tap goes out through `onTabChange`.
 */
import { View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { ButtonIcon } from '@/components/ui/ButtonIcon';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { buildTabStyle } from '@/components/ui/Tabs';
import { Touchable } from '@/components/ui/Touchable';
import { VLKText } from '@/components/ui/VLKText';
import { TestIDs } from '@/config/testIDs';
import { openLink } from '@/navigation';
import { getLabel } from '@/services/translations';
import { styles } from './styles';

/**
 * The order here is the order on screen, and `as const` turns the values into the union type
 * below. A value is also the translation key of its tab, so a new one needs a label, and a branch
 * in FootballMatches, which shows the results for anything but `fixtures`.
 */
const TABS = ['fixtures', 'results'] as const;
export type MatchesTab = (typeof TABS)[number];

interface Props {
  componentId: string;
  activeTab: MatchesTab;
  /**
   * Also called for a tap on the tab that is already active.
   */
  onTabChange: (tab: MatchesTab) => void;
}

export function MatchesHeader({ componentId, activeTab, onTabChange }: Props) {
  const { theme, settings } = useRealm();
  const { seasonalCalendar } = settings;
  const tabStyles = buildTabStyle(theme);

  return (
    <View style={styles.header}>
      <View style={styles.tabs} role="tablist">
        {TABS.map(tab => {
          const isActive = tab === activeTab;
          return (
            <Touchable
              key={tab}
              onPress={() => onTabChange(tab)}
              hitSlop={StyleMetrics.GUTTER_SMALL}
              accessibilityRole="tab"
              aria-selected={isActive}
              style={[styles.tab, isActive && tabStyles.headerItemContainerActive]}
            >
              <VLKText
                style={[tabStyles.headerItem, isActive && tabStyles.headerItemActive]}
                numberOfLines={1}
              >
                {getLabel(tab).toUpperCase()}
              </VLKText>
            </Touchable>
          );
        })}
      </View>
      {!!seasonalCalendar && (
        <ButtonIcon
          icon="AddToCalendar"
          label={getLabel('addToCalendar')}
          testID={TestIDs.ADD_TO_CALENDAR_BUTTON}
          onPress={() => openLink(componentId, { link: seasonalCalendar }, true)}
        />
      )}
    </View>
  );
}
