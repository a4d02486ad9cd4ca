/*
 * Puts the goals and dismissals of a match above its grouped statistics, and colours each
 * statistic row by team. The match and the spoiler setting come in as props; nothing is fetched
 * here.
 */
import { useRealm } from '@/components/contexts/RealmContext';
import { LiveStatRow } from '@/components/stats/LiveStatRow';
import type { PopulatedMatch } from '@/store/footballLiveStat/types';
import { StatGroups } from '../StatGroups';
import { getTeamColour } from '../team';
import { MatchEvents } from './MatchEvents';
import { buildStyles } from './styles';

interface Props {
  data?: PopulatedMatch;
  hideSpoilers: boolean;
}

/** The goals and dismissals, then the statistics of both teams. */
export function LiveStat({ data, hideSpoilers }: Props) {
  // This hook has to stay above the return for a missing match, or the hook order would change
  // once data arrives.
  const styles = buildStyles(useRealm().theme);
  if (!data) return null;
  const { homeTeam, awayTeam, homeTeamStats, awayTeamStats } = data;

  // Hidden spoilers remove the events altogether, while each statistic row receives the flag and
  // stays in place.
  return (
    <>
      {!hideSpoilers && <MatchEvents home={homeTeamStats.events} away={awayTeamStats.events} />}
      <StatGroups
        match={data}
        headingStyle={styles.heading}
        renderStat={({ label, home, away, isPercentage }) => (
          <LiveStatRow
            label={label}
            leftValue={home}
            rightValue={away}
            homeTeamColour={getTeamColour(homeTeam)}
            awayTeamColour={getTeamColour(awayTeam)}
            isPercentage={isPercentage}
            hideSpoilers={hideSpoilers}
          />
        )}
      />
    </>
  );
}
