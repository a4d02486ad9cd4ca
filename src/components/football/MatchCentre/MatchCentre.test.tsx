/*
 * Drives the match centre against a test backend, with the real store and its live-statistics
 * sagas. A helper signs in, loads the match, overlays the changes a test asks for and renders the
 * screen. Later updates arrive either as published messages or as actions sent straight to the
 * store. The tests cover which tabs appear and stay selected, what hidden spoilers remove, which
 * messages count, and how missing or failed data is requested again.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import {
  FootballLiveStatApi,
  type FootballMatchStatsResponse,
  type FootballMatchStatus,
  footballPublicationSchema,
} from '@/api/football';
import { DeviceInfo } from '@/services/dependencyManager';
import { getStore, startWatchers } from '@/store';
import { FootballLiveStatActions } from '@/store/footballLiveStat/actions';
import { footballLiveStatSagas } from '@/store/footballLiveStat/watchers';
import { pubnubChannels } from '@/store/realtime';
import { renderInApp } from '@/testing/renderInApp';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { waitUntil } from '@/testing/waitUntil';
import * as s from '@/utils/schema';
import { MatchCentre } from './MatchCentre';

// Without these sagas, a fetch request would change no more than the store's own state and no
// response would follow.
startWatchers(footballLiveStatSagas);

/**
 * Messages refer to this match by the external id "g1801".
 */
const matchId = 1801;

/** Shows the backend's live match, 2–1 in minute 52, with the given changes. */
async function showMatch(changes: Partial<FootballMatchStatsResponse> = {}, hideSpoilers = false) {
  const app = await setupSignedInApp();
  await DeviceInfo.init();
  app.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
  // The first request has to finish before the changed data goes in, or its response could
  // overwrite the changes.
  await waitUntil(() => !app.state.footballLiveStat.isFetching);
  // The merge is shallow: a given field replaces the whole original field, and an explicit
  // undefined removes it.
  const data = { ...(await FootballLiveStatApi.get(matchId)), ...changes };
  app.dispatch(FootballLiveStatActions.fetchSuccess({ matchId, data }));

  const { account } = app.state;
  const { userPreferences } = account;
  // Copied level by level, so that only the spoiler setting differs from the signed-in account.
  const preferences = { ...userPreferences, data: { ...userPreferences.data, hideSpoilers } };
  await renderInApp(<MatchCentre componentId="host" matchId={matchId} />, {
    state: { ...app.state, account: { ...account, userPreferences: preferences } },
  });
  return app;
}

/**
 * Finds the tab by its accessible name, so the names are tested along the way.
 */
const openTab = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

test.each([
  ['LIVE', "52'", ['STATS', 'LINE-UP', 'SCORES', 'TABLE', 'INFO']],
  ['FULL_TIME', 'FT', ['REPORT', 'STATS', 'LINE-UP', 'SCORES', 'TABLE', 'INFO']],
  ['POSTPONED', 'P-P', ['LINE-UP', 'INFO']],
] as const)('a %s match reads %s and has its tabs', async (matchStatus, clock, tabs) => {
  // A postponed match has no date yet.
  const times =
    matchStatus === 'POSTPONED' ? { elapsedTime: 0, kickOffDate: undefined } : { elapsedTime: 52 };
  // The reports are emptied on purpose. Full time still has its report tab, because it shows every
  // tab, while a postponed match lists only tabs that have data.
  await showMatch({ matchStatus, matchReports: [], ...times });

  expect(screen.getByText(clock)).toBeVisible();
  // Takes the text of each tab in screen order, so the comparison below checks the order as well
  // as the set.
  const headers = screen.getAllByTestId(/_TAB$/).map(tab => within(tab).getByText(/./).children[0]);
  expect(headers).toEqual(tabs);
});

test('a match has no tabs until its own response, not that of one opened before', async () => {
  const app = await showMatch();
  // Match 1801 remains in the store when 1802 is opened, and must not supply tabs for it.
  app.dispatch(FootballLiveStatActions.fetchFailure({ matchId }));
  await renderInApp(<MatchCentre componentId="next" matchId={1802} />, { state: app.state });
  expect(screen.queryAllByRole('tab').length).toBe(0);
});

test('hiding spoilers removes scores, scorers and figures, also from accessible names', async () => {
  await showMatch({}, true);

  expect(screen.getByLabelText("Kelder Harbour, Eastmere United, 52'")).toBeVisible();
  // Matches bare figures, percentages and the scorer's name. The clock "52'" is not caught,
  // because its apostrophe follows the digits.
  expect(screen.queryAllByText(/^\d+( %)?$|Maren/)).toEqual([]);
  await openTab('SCORES');
  expect(screen.getAllByLabelText("Kelder Harbour, Eastmere United, 52'")).toHaveLength(2);
  expect(screen.queryAllByText(/^\d+$/)).toEqual([]);
});

test('only the messages about this match and its competition are applied', async () => {
  const { backend } = await showMatch();
  // Wraps the message in the envelope in which it travels over the channel.
  const publish = (message: object) =>
    backend.publish(pubnubChannels.liveStat(), JSON.stringify({ message }));
  const setMinute = (id: string, elapsedTime: number) =>
    publish({ statType: 'MATCH', externalSources: [{ id }], elapsedTime });
  // A message that is published before the subscription is established is lost.
  await waitFor(async () => {
    // Published anew on each attempt; the query throws until the minute is on screen, which makes
    // the wait try again.
    await setMinute('g1801', 60);
    screen.getByText("60'");
  });

  await openTab('SCORES');
  // The match id follows from the minute: 82 gives match 1802 and 83 gives 1803. Competition 8 is
  // in both messages, so the one led by competition 9 must be ignored as a whole.
  const setScores = (competitionId: string, matchTime: number) =>
    publish({
      statType: 'LIVE_SCORES',
      liveScores: [competitionId, '8'].map(id => ({
        competition: { competitionRef: { id } },
        matchLiveScores: [{ matchId: 1800 + (matchTime % 10), matchTime }],
      })),
    });
  // The messages to be ignored go first. Once "83'" is shown they have been sent too, so the
  // checks for their absence do not merely run too early.
  await act(async () => {
    await setMinute('g1802', 70);
    await setScores('9', 82);
    await setScores('8', 83);
  });
  await screen.findByText("83'");

  expect(screen.getByText("60'")).toBeVisible();
  expect(screen.queryByText("82'")).toBeNull();
}, 30_000);

/**
 * Skips the channel and puts the status into the store directly; the act wrapper lets the
 * resulting renders finish.
 */
function setStatus(matchStatus: FootballMatchStatus) {
  const update = FootballLiveStatActions.liveUpdate({
    matchId,
    data: { statType: 'MATCH', externalSources: [{ id: 'g1801' }], matchStatus },
  });
  return act(async () => getStore().dispatch(update));
}

// At full time the report moves to the front, yet the open tab stays. An abandoned match loses its
// scores tab, so the selection falls to the first tab left, the line-up.
test.each([
  [undefined, 'FULL_TIME', 'STATS'],
  ['INFO', 'FULL_TIME', 'INFO'],
  ['INFO', 'ABANDONED', 'INFO'],
  ['SCORES', 'ABANDONED', 'LINE-UP'],
] as const)('tab %s of a live match that is now %s leads to %s', async (tab, matchStatus, open) => {
  await showMatch();
  if (tab) await openTab(tab);
  await setStatus(matchStatus);

  expect(screen.queryByRole('tab', { name: 'REPORT' }) !== null).toBe(matchStatus === 'FULL_TIME');
  expect(screen.getByRole('tab', { name: open, selected: true })).toBeVisible();
});

test('a match that was opened on its preview stays on its statistics at full time', async () => {
  // Before the match the preview makes the report tab the first one. Going live removes that tab
  // and moves the selection to the statistics, where it stays when the report returns.
  await showMatch({ matchStatus: 'PRE_MATCH', matchReports: [{ title: 'Preview', body: '' }] });
  expect(screen.getByRole('tab', { name: 'REPORT', selected: true })).toBeVisible();
  for (const matchStatus of ['LIVE', 'FULL_TIME'] as const) {
    await setStatus(matchStatus);
    expect(screen.getByRole('tab', { name: 'STATS', selected: true })).toBeVisible();
  }
});

test('a message that contradicts the match has it requested again', async () => {
  const { backend } = await showMatch();
  const path = `/external-table/football/stats/${matchId}`;
  // Counted beforehand, because opening the match has already made requests to this path.
  const before = await backend.requestsTo(path);
  jest.spyOn(Math, 'random').mockReturnValue(0);
  // The stored match has the home team on 2 goals, so a score of 1 contradicts it.
  const message = {
    statType: 'TEAM',
    externalSources: [{ id: 'g1801' }],
    homeTeamStats: { score: 1 },
  };
  // Parsed with the publication schema, so the action gets the shape that a received message would
  // have.
  const publication = s.parse(footballPublicationSchema, { message }, 'message');
  const update = FootballLiveStatActions.onLiveMessage({ ...publication, matchId });
  await act(async () => getStore().dispatch(update));
  await waitFor(async () => {
    expect(await backend.requestsTo(path)).toHaveLength(before.length + 1);
  });
  // Gives later tests the real random numbers back.
  jest.restoreAllMocks();
});

test('a line-up that was announced after the match opened can be requested', async () => {
  // Without home statistics there are no home players, so the tab offers a retry, which fetches
  // the unchanged match.
  await showMatch({ homeTeamStats: undefined });
  await openTab('LINE-UP');
  await fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  expect(await screen.findByLabelText(/Maren, Goal/)).toBeVisible();
});

// A 404 counts as an absent report and shows the text of the first tab, while a 500 is reported as
// a failed connection.
test.each([
  [500, 'CONNECTION ERROR'],
  [404, 'NO REPORT AVAILABLE'],
])(
  'after a %d, a match reads %s and can be requested again',
  async (status, title) => {
    const app = await setupSignedInApp();
    // Only one request fails, so the retry succeeds. The match is live, which takes the report tab
    // away and brings the goal into view on the statistics.
    await app.backend.override('GET', `/external-table/football/stats/${matchId}`, {
      status,
      times: 1,
    });
    app.dispatch(FootballLiveStatActions.fetchRequest({ matchId }));
    await waitUntil(() => app.state.footballLiveStat.error);
    await renderInApp(<MatchCentre componentId="host" matchId={matchId} />, { state: app.state });

    screen.getByText(title);
    await fireEvent.press(screen.getByRole('button', { name: /retry/i }));
    expect(await screen.findByLabelText("Goal, Maren, 12'")).toBeVisible();
  },
  30_000,
);
