/*
 * Holds which side is shown: the tabs report a press, that side is looked up in the match, and the
 * display redraws with its line-up.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FootballSide } from '@/api/football';
import { useRealm } from '@/components/contexts/RealmContext';
import { getTeamColour } from '../team';
import { LineUpDisplay } from './LineUpDisplay';
import { LineUpTabs } from './LineUpTabs';
import { getSide, type LineUpProps } from './sides';
import { buildStyles } from './styles';

/** The match centre's line-up tab, which shows one team at a time. */
export function LineUp({ data, hideSpoilers }: Partial<LineUpProps>) {
  const styles = buildStyles(useRealm().theme);
  const [shownSide, setShownSide] = useState<FootballSide>(FootballSide.HOME);
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!data) return null;
  // `getSide` returns a new object each time, so its fields are passed one by one to let the
  // memoised display compare them.
  const shown = getSide(data, shownSide);

  return (
    <View style={styles.lineUp}>
      <LineUpTabs data={data} shownSide={shownSide} onPress={setShownSide} />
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
