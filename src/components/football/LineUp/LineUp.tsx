import { useState } from 'react';
import { View } from 'react-native';
import { FootballSide, type FootballTeam } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { LineUpDisplay } from './LineUpDisplay';
import { LineUpTab } from './LineUpTab';
import { getFormationLabel, getSide, type LineUpProps, SIDES } from './sides';
import { buildStyles } from './styles';

const getColour = (team: FootballTeam) =>
  team.primaryColor || StyleMetrics.DEFAULT_FOOTBALL_TEAM_COLOR;

/** The match centre's line-up tab, which shows one team at a time. */
export function LineUp({ data, hideSpoilers }: Partial<LineUpProps>) {
  const styles = buildStyles(useRealm().theme);
  const [shownSide, setShownSide] = useState<FootballSide>(FootballSide.HOME);
  if (!data) return null;
  const shown = getSide(data, shownSide);

  return (
    <View style={styles.lineUp}>
      <View style={styles.tabs} role="tablist">
        {SIDES.map(side => {
          const { team, stats } = getSide(data, side);
          return (
            <LineUpTab
              key={side}
              highlight={getColour(team)}
              isActive={side === shownSide}
              label={getFormationLabel(stats.teamFormation)}
              onPress={setShownSide}
              tabId={side}
              team={team}
            />
          );
        })}
      </View>
      <LineUpDisplay
        formation={shown.stats.teamFormation}
        hideSpoilers={hideSpoilers}
        highlight={getColour(shown.team)}
        lineup={shown.stats.lineup}
        logoImage={shown.team.logoImage}
        manager={shown.stats.teamManager}
        substitutes={shown.stats.substitutes}
      />
    </View>
  );
}
