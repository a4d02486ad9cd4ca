/*
 * Tests the football tables from dispatched action to selector, with the sagas answering fetch
 * requests. Helpers build feed rows and the tables of a match, and the tests then check how full
 * tables, match tables and live row updates share one state.
 */
import type { FootballFeedStandingEntry } from '@/api/football';
import { startWatchers } from '@/store';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { FootballStandingActions } from './actions';
import { FootballStandingSelectors } from './selectors';
import { footballStandingSagas } from './watchers';

startWatchers(footballStandingSagas);

const { getData, getStandingsByMatchId } = FootballStandingSelectors;
const totals = { played: 1, won: 1, drawn: 0, lost: 0, points: 3 };
/**
 * Position is 3 unless overridden, and without positionAtStartOfDay a row counts as unmoved.
 */
const row = (id: string, fields?: Partial<FootballFeedStandingEntry>) => ({
  id,
  team: { name: id },
  position: 3,
  ...totals,
  ...fields,
});
/**
 * The PARTITION_ENTRY highlight gets a table stored; one without such a row is dropped.
 */
const ownRow = row('801', { entryHighlight: 'PARTITION_ENTRY' });
const competition = { competitionRef: { id: '8' } };
const matchTable = (row: FootballFeedStandingEntry, match = { competition, roundId: 'Group A' }) =>
  FootballStandingActions.fetchSingleMatchSuccess({
    competition: match.competition,
    standings: [{ roundId: match.roundId, teamStandings: [row] }],
  });

test('full tables and those of a match are stored side by side and share their rows', async () => {
  const app = await setupSignedInApp();
  app.dispatch(matchTable(ownRow));
  app.dispatch(FootballStandingActions.fetchRequest());
  await app.waitForRequests();
  const getTables = FootballStandingSelectors.makeGetData();
  const [league, cup] = getTables(app.state);
  expect([league?.competitionName, cup?.competitionName]).toEqual(['Tarn League', 'Tarn Cup']);

  // Position 3 after 5 at the start of the day gives ASCEND.
  app.dispatch(FootballStandingActions.updateTeam(row('801', { positionAtStartOfDay: 5 })));
  const changed = [{ id: '801', team: '801', change: 'ASCEND' }];
  expect(
    getTables(app.state)[0]?.teamStandings.filter(it => !league?.teamStandings.includes(it)),
  ).toMatchObject(changed);
  // The updated row is not in the cup table, so even its reference has to stay the same.
  expect(getTables(app.state)[1]).toBe(cup);
  expect(getStandingsByMatchId(app.state, '8')).toMatchObject([{ teamStandings: changed }]);
  expect(getStandingsByMatchId(app.state, '9')).toEqual([]);

  // This row has no highlight, so no table is stored, yet matchStandingIds still becomes empty.
  app.dispatch(matchTable(row('1')));
  await app.backend.override('GET', '/external-table/football/standings', { status: 500 });
  app.dispatch(FootballStandingActions.fetchRequest());
  await app.waitForRequests();
  expect(app.state.footballStanding).toMatchObject({
    error: true,
    ids: ['8', '9'],
    matchStandingIds: [],
    standings: { 'MATCH.8.GroupA': { roundId: 'Group A' } },
  });
});

test('a match keeps its table while one of another competition is opened', async () => {
  const app = await setupSignedInApp();
  const cup = { competition: { competitionRef: { id: '9' } }, roundId: 'Final' };
  app.dispatch(matchTable(ownRow));
  app.dispatch(matchTable(ownRow, cup));
  // An empty full list must not remove match tables, whose ids are not in state.ids.
  app.dispatch(FootballStandingActions.fetchSuccess([]));
  // Competition 8 is no longer that of the last match, so its table is found by the prefix
  // MATCH.8. instead of matchStandingIds.
  expect(getStandingsByMatchId(app.state, '8')).toMatchObject([{ roundId: 'Group A' }]);
  expect(getStandingsByMatchId(app.state, '9')).toMatchObject([{ roundId: 'Final' }]);
  app.dispatch(matchTable(ownRow, { ...cup, roundId: 'Semi-final' }));
  expect(getStandingsByMatchId(app.state, '9')).toMatchObject([{ roundId: 'Semi-final' }]);
  // Competition 9 is still the last one fetched, now with no stored table, so the older Final and
  // Semi-final tables must not come back.
  app.dispatch(matchTable(row('1'), { ...cup, roundId: 'Group of others' }));
  expect(getStandingsByMatchId(app.state, '9')).toEqual([]);
});

test('of each competition, only the first table with the highlighted row is stored', async () => {
  const app = await setupSignedInApp();
  const table = (roundId: string, ...teamStandings: FootballFeedStandingEntry[]) => ({
    competitionMatchDay: { competition, roundId },
    teamStandings,
  });
  app.dispatch(
    FootballStandingActions.fetchSuccess([
      table('A', row('1')),
      table('B', ownRow, row('2', { positionAtStartOfDay: 2 })),
      table('C', ownRow),
    ]),
  );

  // A has no highlighted row and C comes after B in the same competition. In B, position 3 without
  // a start position is NO_CHANGE, and 3 after 2 is DESCEND.
  expect(getData(app.state)).toMatchObject([
    { roundId: 'B', teamStandings: [{ change: 'NO_CHANGE' }, { change: 'DESCEND' }] },
  ]);
});
