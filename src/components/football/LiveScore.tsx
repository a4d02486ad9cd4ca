/*
 * Pages through the competitions in the live-score store and lists the matches of the one in view
 * as small cards. The chosen position is local state, corrected against the current list on each
 * render.
 */
import { useState } from 'react';
import { NoResults } from '@/components/shell/NoResults';
import { FootballLiveScoreSelectors } from '@/store/footballLiveScore/selectors';
import { useAppSelector } from '@/store/hooks';
import { ResultsCard } from './cards';
import { LeagueHeader } from './LeagueHeader';

/**
 * The match centre shows the same texts when the store has no scores at all.
 */
export const NO_SCORES = {
  title: 'noResultsTitleLiveScore',
  description: 'noResultsDescriptionLiveScore',
  icon: 'NoScores',
} as const;

/** The scores of the day's matches, one competition at a time. */
export function LiveScore({ hideSpoilers }: { hideSpoilers: boolean }) {
  // The factory is passed, not called, so React runs it once and this component keeps one selector
  // for its lifetime.
  const [getCompetitions] = useState(FootballLiveScoreSelectors.makeGetData);
  const competitions = useAppSelector(state => getCompetitions(state));
  // This is not written back when the list shrinks: position 4 of a list cut to 3 shows index 2.
  const [selectedIndex, select] = useState(0);
  // A refresh can leave out competitions.
  const index = Math.min(selectedIndex, competitions.length - 1);
  // An empty list makes the index -1, which finds no competition and leads to the empty state.
  const competition = competitions[index];
  if (!competition) return <NoResults {...NO_SCORES} />;

  return (
    <>
      <LeagueHeader
        isSmall
        competitionLogo={competition.competitionLogo}
        competitionName={competition.competitionName}
        disableLeftButton={index === 0}
        disableRightButton={index === competitions.length - 1}
        onLeftPress={() => select(index - 1)}
        onRightPress={() => select(index + 1)}
      />
      {/* Below the pager, which leads on to the other competitions. */}
      {competition.matches.length === 0 && <NoResults {...NO_SCORES} />}
      {competition.matches.map(match => (
        <ResultsCard
          key={match.matchId}
          {...match}
          isSmall
          showDateHeading={false}
          hideSpoilers={hideSpoilers}
        />
      ))}
    </>
  );
}
