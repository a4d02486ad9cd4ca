/*
 * These tests run the slice end to end: an action starts the sagas, the fake backend answers, the
 * reducers store the result, and a selector or the raw state is checked. Each test builds its own
 * signed-in app, mostly through `openMatch`, and then feeds it live messages with `receive`. Many
 * checks compare references with `toBe`, because data that a message leaves alone must remain the
 * same object. Overrides of the backend have to be in place before the request that should meet
 * them.
 */
import { footballPublicationSchema } from '@/api/football';
import { startWatchers } from '@/store';
import { AuthenticationActionTypes } from '@/store/authentication/actions';
import { FootballLiveScoreSelectors } from '@/store/footballLiveScore/selectors';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import * as s from '@/utils/schema';
import { FootballLiveStatActions } from './actions';
import { FootballLiveStatSelectors } from './selectors';
import { footballLiveStatSagas } from './watchers';

startWatchers(footballLiveStatSagas);

/**
 * A number on purpose: the state is keyed by strings, so these tests also show that 1801 finds the
 * record under '1801'.
 */
const matchId = 1801;
const PATH = `/external-table/football/stats/${matchId}`;
const externalSources = [{ id: 'g1801' }];
/**
 * Has neither scores nor team statistics, so both sides start as the empty team and both scores
 * are undefined. The external source is needed because its id becomes `externalMatchId`.
 */
const smallMatch = { matchId, externalSources, homeTeam: { name: 'A' }, awayTeam: { name: 'B' } };
/**
 * One shape serves players, goals and bookings. As a goal, `by(20, 30)` gets the id 'GOAL.20.30';
 * in a list of players the time stays undefined.
 */
const by = (id: number | string, matchTime?: number) => ({ playerRef: { id }, matchTime });
const inPlace = (id: number | string, value: string) => ({
  ...by(id),
  playerStats: [{ type: 'formation_place', value }],
});

/** Fetches the backend's main match, or the given response in its place. */
async function openMatch(response?: { status?: number; body?: object; times?: number }) {
  const app = await setupSignedInApp();
  // The override comes before the dispatch, or the request could already have been answered by the
  // main match.
  if (response) await app.backend.override('GET', PATH, response);
  app.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
  // The flag is false at first, so this wait relies on the request raising it during the dispatch
  // above.
  await waitUntil(() => !app.state.footballLiveStat.isFetching);
  // Created once per app, outside `getMatch`: `getMatchById` builds new objects on each call, so
  // the reference checks need one selector that can share its earlier result.
  const getMatchById = FootballLiveStatSelectors.makeGetMatchById();
  return Object.assign(app, {
    getMatch: () => getMatchById(app.state, matchId),
    receive(message: object, id = matchId) {
      // Parsing fills in what the short literals omit. `by(110, 55)` has no `playerName`, for
      // instance, although the normaliser reads `playerName.first`.
      const publication = s.parse(footballPublicationSchema, { message }, 'message');
      app.dispatch(FootballLiveStatActions.onLiveMessage({ ...publication, matchId: id }));
    },
  });
}

test('one response fills the match, its table and the live scores', async () => {
  const app = await openMatch();

  expect(await app.backend.requests()).toMatchObject([{ path: PATH, version: 'v3' }]);
  // A goal's id holds the scorer and the minute, so 'GOAL.109.12' is player 109 in minute 12. The
  // ids are listed by rising minute.
  expect(app.getMatch()).toMatchObject({
    externalMatchId: 'g1801',
    homeTeamScore: 2,
    homeTeamStats: { goals: ['GOAL.109.12', 'GOAL.107.49'], teamFormation: '433' },
    matchData: { elapsedTime: 52, events: { items: [{ type: 'LIVE' }, { audioOnly: true }] } },
  });
  expect(app.getMatch()?.homeTeamStats.lineup).toHaveLength(11);
  expect(app.state.footballStanding.matchStandingIds).toEqual(['MATCH.8.RegularSeason']);
  expect(app.state.footballLiveScore.competitions[8]?.matches).toHaveLength(6);
});

test('players and events are ordered, linked and stored once', async () => {
  // The input is deliberately awkward: players out of order, a goal sent twice, a booking for an
  // id that is also the name of an inherited object property, and a substitution whose outgoing
  // player 99 is not in the squad.
  const homeTeamStats = {
    players: [inPlace(20, '7'), by(3), by('p9'), { ...by(14), status: 'SUB' }],
    goals: [by(20, 30), by(3, 5), by(20, 30)],
    bookings: [by('constructor', 30)],
    substitutions: [{ subIn: { id: 14 }, subOff: { id: 99 }, matchTime: 60 }],
  };
  const app = await openMatch({ body: { ...smallMatch, homeTeamStats, referee: { name: 'X' } } });

  // Players sent as 20, 3, p9 come out as 3, 20, p9, since integer-like keys come first in rising
  // order. The repeated goal of minute 30 is stored once. At the tie in minute 30 the booking
  // precedes the goal, because bookings are merged first and the sort is stable.
  expect(app.getMatch()).toMatchObject({
    homeTeamStats: {
      lineup: [
        { id: '3', formationPlace: 0 },
        { id: '20', formationPlace: 7, goals: [{ id: 'GOAL.20.30' }] },
        { id: 'p9' },
      ],
      substitutes: [{ substitutions: [{ id: 'SUBSTITUTION.14.99.60' }] }],
      goals: ['GOAL.3.5', 'GOAL.20.30'],
      events: ['GOAL', 'BOOKING', 'GOAL', 'SUBSTITUTION'].map(type => ({ type })),
    },
    awayTeamStats: { lineup: [], substitutes: [], events: [], goals: [] },
    matchData: { referee: '' },
  });
});

/**
 * One competition without matches is enough, since its id '8' appears in the live score slice only
 * if the saga got as far as filling it.
 */
const liveScores = [{ competition: { competitionRef: { id: 8 } }, matchLiveScores: [] }];
const withScores = { ...smallMatch, competition: { competitionRef: { id: 8 } }, liveScores };

// The columns after the response are the error flag, whether the match is stored, and the
// competitions that have live scores. A table without a round fails after the match was stored but
// before the live scores are passed on, hence true, true and an empty list. An empty list of
// tables is no failure, because the competition is known.
test.each([
  ['a server error', { status: 500 }, true, false, []],
  ['no feed id', { body: { ...withScores, externalSources: [] } }, true, false, []],
  ['a table without a round', { body: { ...withScores, standings: [{}] } }, true, true, []],
  ['no tables', { body: { ...withScores, standings: [] } }, false, true, ['8']],
])('a response with %s', async (_case, response, error, isStored, competitionIds) => {
  const app = await openMatch(response);

  expect(app.state.footballLiveStat.error).toBe(error);
  expect(app.getMatch() !== undefined).toBe(isStored);
  expect(app.state.footballLiveScore.ids).toEqual(competitionIds);
  // For the failing rows `competitionIds[0]` is undefined, so this also checks that the standings
  // were left alone.
  expect(app.state.footballStanding.matchCompetitionId).toBe(competitionIds[0]);
});

test('a late response leaves the live scores of the match that was opened since', async () => {
  const app = await setupSignedInApp();
  // The delay makes the answer for 1801 arrive after that for 1802, although it was requested
  // first.
  await app.backend.override('GET', PATH, { delayMs: 200 });
  const body = { ...smallMatch, liveScores: [{ competition: { competitionRef: { id: 9 } } }] };
  await app.backend.override('GET', PATH.replace('1801', '1802'), { body });
  for (const id of [1801, 1802])
    app.dispatch(FootballLiveStatActions.fetchRequest({ matchId: id }));
  await app.waitForRequests();

  // Both matches are kept, each under its own id. Only the live scores depend on which match was
  // requested last, and here that is 1802 with competition 9.
  expect(Object.keys(app.state.footballLiveStat.data)).toEqual(['1801', '1802']);
  expect(app.state.footballLiveScore.ids).toEqual(['9']);
});

test('a response that arrives after log-out is dropped', async () => {
  const app = await openMatch();
  app.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
  // Dispatched while the second request is still open, so its response meets a signed-out app.
  app.dispatch({ type: AuthenticationActionTypes.LOGOUT_STARTED });
  await app.backend.requests();
  await app.waitForRequests();

  // The match stored by the first request has to be gone as well, not just the late one.
  expect(app.state.footballLiveStat).toEqual({ data: {}, error: false, isFetching: false });
});

test('a goal changes the score and its scorer, and nothing else', async () => {
  const app = await openMatch();
  const before = app.getMatch();
  const goal = {
    statType: 'TEAM',
    externalSources,
    homeTeamStats: { score: 3, goals: [by(110, 55)] },
  };
  app.receive(goal);
  const after = app.getMatch();

  expect(after?.homeTeamScore).toBe(3);
  // The filter compares references, so it keeps just the players whose object was replaced. Scorer
  // 110 should be the sole one.
  expect(
    after?.homeTeamStats.lineup.filter(it => !before?.homeTeamStats.lineup.includes(it)),
  ).toMatchObject([{ id: '110', goals: [{ matchTime: 55 }] }]);
  expect(after?.isOutdated).toBeUndefined();
  expect(after?.homeTeamStats.matchTeamData).toBe(before?.homeTeamStats.matchTeamData);
  expect(after?.awayTeamStats).toBe(before?.awayTeamStats);
  expect(after?.matchData).toBe(before?.matchData);

  // None of the following messages brings news: a goal already stored as 'GOAL.110.55', a team
  // message without a side, a player outside the squad, a player without a formation place, and
  // the elapsed time of 52 that is stored already. The whole root state must therefore remain the
  // same object.
  const { state } = app;
  app.receive(goal);
  app.receive({ statType: 'TEAM', externalSources });
  app.receive({
    statType: 'PLAYER',
    externalSources,
    homeTeamStats: { players: [inPlace(999, '1')] },
  });
  const playerStats = [{ type: 'touches', value: '40' }];
  app.receive({
    statType: 'PLAYER',
    externalSources,
    homeTeamStats: { players: [{ ...by(101), playerStats }] },
  });
  app.receive({ statType: 'MATCH', externalSources, elapsedTime: 52, referee: {} });
  expect(app.state).toBe(state);
});

// The stored home side has 2 goals, by 109 in minute 12 and by 107 in minute 49, and a booking of
// 105 in minute 34. Each row contradicts that: a lower score, another scorer in minute 12, a jump
// from 2 to 4 with one goal named, a falling card count, or another player booked in minute 34.
test.each([
  ['a disallowed goal', { score: 1 }],
  // The feed also sends 0 for "unchanged".
  ['a disallowed only goal', { score: 0 }],
  ['a goal given to another scorer', { goals: [by(110, 12)] }],
  ['a goal whose predecessor was missed', { score: 4, goals: [by(110, 60)] }],
  ['a withdrawn card', { matchTeamData: [{ type: 'CARDS', value: 0 }] }],
  ['a card given to another player', { bookings: [by(106, 34)] }],
])('%s marks the match as outdated until the next response', async (_case, homeTeamStats) => {
  const app = await openMatch();
  app.receive({ statType: 'TEAM', externalSources, homeTeamStats });
  // An ordinary message follows, to show that it does not clear the mark.
  app.receive({ statType: 'MATCH', externalSources, elapsedTime: 53 });
  expect(app.getMatch()?.isOutdated).toBe(true);

  app.dispatch(FootballLiveStatActions.refreshRequest({ matchId }));
  // A refresh leaves the loading flag down, so the test waits for the requests and not for the
  // flag.
  expect(app.state.footballLiveStat.isFetching).toBe(false);
  await app.waitForRequests();
  // The response replaces the record, which also removes a goal or booking that the message had
  // wrongly added.
  expect(app.getMatch()).toMatchObject({
    homeTeamScore: 2,
    homeTeamStats: { goals: ['GOAL.109.12', 'GOAL.107.49'], bookings: ['BOOKING.105.34'] },
  });
  expect(app.getMatch()?.isOutdated).toBeUndefined();
});

test('a score of 0, which can mean "unchanged", has each score looked up once', async () => {
  // Each response is used once, so every lookup has to set its own.
  const respond = (homeTeamScore: number) => ({
    body: { ...smallMatch, homeTeamScore },
    times: 1,
  });
  const app = await openMatch(respond(1));
  const receiveScore = (score: number, ...goals: object[]) =>
    app.receive({ statType: 'TEAM', externalSources, homeTeamStats: { score, goals } });
  async function lookUp(homeTeamScore: number) {
    await app.backend.override('GET', PATH, respond(homeTeamScore));
    app.dispatch(FootballLiveStatActions.refreshRequest({ matchId }));
    await app.waitForRequests();
  }

  // The stored score is 1, so 0 is either a disallowed goal or "unchanged", and a lookup has to
  // decide.
  receiveScore(0);
  expect(app.getMatch()?.isOutdated).toBe(true);
  await lookUp(1);
  // The lookup confirmed 1, so the same 0 now counts as "unchanged" and asks for nothing.
  receiveScore(0);
  expect(app.getMatch()?.isOutdated).toBeUndefined();

  // That goal was disallowed after all, and so is the next one.
  await lookUp(0);
  // The total goes from 0 back to 1, the value that was looked up before. Had that lookup not been
  // forgotten at 0, the next message with 0 would pass unnoticed.
  receiveScore(1, by(110, 55));
  expect(app.getMatch()?.isOutdated).toBeUndefined();
  receiveScore(0);
  expect(app.getMatch()?.isOutdated).toBe(true);
});

test('a match that was opened before its kick-off starts at 0', async () => {
  const app = await openMatch({ body: smallMatch });
  // With no stored score, 0 is taken as the real score.
  app.receive({ statType: 'TEAM', externalSources, homeTeamStats: { score: 0 } });
  expect(app.getMatch()?.homeTeamScore).toBe(0);
});

test('messages change only what they name, and the away side wins', async () => {
  const app = await openMatch();
  const before = app.getMatch();
  // The first message below carries both sides, so its home score of 7 is ignored and the home
  // side keeps its 2.
  const matchTeamData = [{ type: 'FOULS', value: 40 }];
  app.receive({
    statType: 'TEAM',
    externalSources,
    homeTeamStats: { score: 7 },
    awayTeamStats: { matchTeamData },
  });
  app.receive({
    statType: 'PLAYER',
    externalSources,
    homeTeamStats: { players: [{ ...inPlace(101, '4'), status: 'SUB' }] },
  });
  app.receive({
    statType: 'MATCH',
    externalSources,
    matchStatus: 'FULL_TIME',
    venue: null,
    events: { items: [] },
  });
  const after = app.getMatch();

  // From the player message just the formation place is taken, so player 101 stays in the line-up
  // in spite of the status 'SUB'. In the match data null replaces the venue, while the empty list
  // of events and the absent fields change nothing.
  expect(after?.homeTeamScore).toBe(2);
  expect(after?.awayTeamStats.matchTeamData).toEqual({
    ...before?.awayTeamStats.matchTeamData,
    FOULS: 40,
  });
  expect(after?.homeTeamStats.lineup[0]).toEqual({
    ...before?.homeTeamStats.lineup[0],
    formationPlace: 4,
  });
  expect(after?.matchData).toEqual({ ...before?.matchData, matchStatus: 'FULL_TIME', venue: null });
});

test('a message for a match that is not stored is a failure', async () => {
  const app = await openMatch();
  const { data } = app.state.footballLiveStat;
  // The message names 1802, but the app has opened 1801 alone.
  app.receive({ statType: 'MATCH', externalSources, elapsedTime: 80 }, 1802);

  expect(app.state.footballLiveStat).toMatchObject({ error: true, isFetching: false });
  expect(app.state.footballLiveStat.data).toBe(data);
});

test('live scores and table rows go to their own slices', async () => {
  const app = await openMatch();
  const getData = FootballLiveScoreSelectors.makeGetData();
  const [before, { footballLiveStat }] = [getData(app.state)[0]?.matches ?? [], app.state];
  const entry = (id: number, ...matchLiveScores: object[]) => ({
    competition: { competitionRef: { id } },
    matchLiveScores,
  });
  // The entries cover a known match of the shown competition, a competition that is not shown, and
  // one without a competition reference.
  app.receive({
    statType: 'LIVE_SCORES',
    liveScores: [
      entry(8, { matchId: 1802, homeTeamScore: 5, homeTeam: { name: 'Other' } }),
      entry(9, { matchId: 9001 }),
      { matchLiveScores: [{ matchId: 1801 }] },
    ],
  });
  app.receive({
    statType: 'TEAM_STANDING',
    teamStanding: { id: 801, team: { name: 'A' }, position: 1 },
  });

  // Match 1802 takes the new score but keeps its stored teams, so the name 'Other' is not used.
  // Match 9001 is stored without its competition being shown.
  const [competition, ...others] = getData(app.state);
  const { homeTeam, awayTeam } = before[1] ?? {};
  const changed = competition?.matches.filter(match => !before.includes(match));
  expect(others).toEqual([]);
  expect(changed).toMatchObject([{ matchId: '1802', homeTeam, awayTeam, homeTeamScore: 5 }]);
  // A field that the message lacks must not be added as an undefined key.
  expect(changed?.[0]).not.toHaveProperty('matchTime');
  expect(app.state.footballLiveScore.matches).toHaveProperty('9001');
  expect(app.state.footballStanding.teamStandings[801]?.team).toBe('A');
  expect(app.state.footballLiveStat).toBe(footballLiveStat);
});
