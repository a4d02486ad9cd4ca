/*
 * Shows one side's players as compact lists under a pair of tabs. The tabs set the side, the side
 * selects its stats, and a list that has players gets a heading and its rows. Starters appear here
 * whatever their formation place, as no pitch position is needed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FootballSide } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { VLKText } from '@/components/ui/VLKText';
import { getLabel } from '@/services/translations';
import { LineUpTabs } from './LineUpTabs';
import { PlayerList } from './PlayerList';
import { getSide, type LineUpProps } from './sides';
import { buildStyles } from './styles';

/**
 * Each name serves three times: as the field of the stats, as the label's key and as the React
 * key. The order here is the order on screen.
 */
const LISTS = ['lineup', 'substitutes'] as const;

/** The line-up tab of the panel beside the player, which has lists in place of the pitch. */
export function LineUpSmall({ data, hideSpoilers }: LineUpProps) {
  const styles = buildStyles(useRealm().theme);
  const [shownSide, setShownSide] = useState<FootballSide>(FootballSide.HOME);
  const shown = getSide(data, shownSide).stats;

  return (
    <View style={styles.smallLineUp}>
      <LineUpTabs isSmall data={data} shownSide={shownSide} onPress={setShownSide} />
      {!!shown.teamManager && (
        <View style={styles.managerLine} accessible>
          <VLKText style={styles.smallHeading}>{getLabel('manager')}</VLKText>
          <VLKText style={[styles.smallHeading, styles.manager]} numberOfLines={1}>
            {shown.teamManager}
          </VLKText>
        </View>
      )}
      {LISTS.filter(list => shown[list].length > 0).map(list => (
        <View key={list}>
          <VLKText style={styles.smallHeading} accessibilityRole="header">
            {getLabel(list)}
          </VLKText>
          <PlayerList isSmall players={shown[list]} hideSpoilers={hideSpoilers} />
        </View>
      ))}
    </View>
  );
}
