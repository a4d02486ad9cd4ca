import { useState } from 'react';
import { View } from 'react-native';
import { FootballSide } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { getTeamColour } from '../team';
import { LineUpDisplay } from './LineUpDisplay';
import { LineUpTab } from './LineUpTab';
import { getFormationLabel, getSide, type LineUpProps, SIDES } from './sides';
import { buildStyles } from './styles';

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
              highlight={getTeamColour(team)}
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
        highlight={getTeamColour(shown.team)}
        lineup={shown.stats.lineup}
        logoImage={shown.team.logoImage}
        manager={shown.stats.teamManager}
        substitutes={shown.stats.substitutes}
      />
    </View>
  );
}
