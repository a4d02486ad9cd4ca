/*
 * Measures how long one live team message takes from JSON text to the selected match. The store is
 * first filled with a full response that includes both line-ups, and each measured run then
 * parses, dispatches and selects a message with new statistics for the home team. The final checks
 * prove that the messages arrived and that the line-up was left alone. The watchers have to start
 * before the store is used, and `count` links the runs to the checks.
 */
import { footballPublicationSchema } from '@/api/football';
import { matchStatsSchema } from '@/api/football/schemas';
import { startWatchers } from '@/store';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { FootballLiveStatSelectors } from '@/store/footballLiveStat/selectors';
import { footballLiveStatSagas } from '@/store/footballLiveStat/watchers';
import { createTestStore } from '@/testing/createTestStore';
import * as s from '@/utils/schema';
import { measure } from './measure';

const matchId = 1;
const externalSources = [{ id: 'g1' }];
const numbers = (length: number) => Array.from({ length }, (_, index) => index);
const by = (id: number) => ({
  playerRef: { id },
  playerName: { first: 'A', last: 'B' },
  matchTime: id,
});

/**
 * Only the team data depends on `value`: 1 gives STAT_0 = 1 up to STAT_20 = 21, so raising it by
 * one changes all 21 statistics.
 */
const getTeamStats = (value: number) => ({
  matchTeamData: numbers(21).map(index => ({ type: `STAT_${index}`, value: value + index })),
  goals: numbers(4).map(by),
  bookings: numbers(4).map(by),
});

test('a live football message in the store', () => {
  startWatchers(footballLiveStatSagas);
  const store = createTestStore();
  const team = { ...getTeamStats(0), players: numbers(18).map(by) };
  const response = {
    matchId,
    externalSources,
    homeTeam: {},
    awayTeam: {},
    homeTeamStats: team,
    awayTeamStats: team,
  };
  store.dispatch(
    FootballLiveStatActions.fetchSuccess({
      matchId,
      data: s.parse(matchStatsSchema, response, 'match'),
    }),
  );
  const getMatch = FootballLiveStatSelectors.makeGetMatchById();
  const before = getMatch(store.getState(), matchId);

  let count = 0;
  measure('parse, store and select a team message that changes every statistic', () => {
    // Raising the count on each run keeps a message from repeating the values already in the
    // store.
    const text = JSON.stringify({
      message: { statType: 'TEAM', externalSources, homeTeamStats: getTeamStats(++count) },
    });
    const publication = s.parse(footballPublicationSchema, JSON.parse(text), 'message');
    store.dispatch(FootballLiveStatActions.onLiveMessage({ ...publication, matchId }));
    return getMatch(store.getState(), matchId);
  });

  const after = getMatch(store.getState(), matchId);
  expect(after?.homeTeamStats.matchTeamData.STAT_0).toBe(count);
  // Compares by identity. The messages carry no players, so a new line-up object would make its
  // consumers update for nothing.
  expect(after?.homeTeamStats.lineup).toBe(before?.homeTeamStats.lineup);
});
