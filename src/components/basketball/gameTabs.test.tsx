import '@/testing/measuredLists';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ReactElement } from 'react';
import type { BasketballGameInformation } from '@/api/basketball';
import { PlayByPlay } from '@/components/stats';
import { STATS_UI_COLORS } from '@/components/stats/colors';
import { TestIDs } from '@/config/testIDs';
import { appState } from '@/platform/appState/index.scripted';
import { getStore, startWatchers } from '@/store';
import { BasketballBoxScoreActions } from '@/store/basketballBoxScore/slice';
import { basketballBoxScoreSagas } from '@/store/basketballBoxScore/watchers';
import { BasketballMatchUpActions } from '@/store/basketballMatchUp/slice';
import { basketballMatchUpSagas } from '@/store/basketballMatchUp/watchers';
import { BasketballPlayByPlayActions } from '@/store/basketballPlayByPlay/actions';
import { basketballPlayByPlaySagas } from '@/store/basketballPlayByPlay/watchers';
import { backend } from '@/testing/backend';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { BasketballBoxScore } from './BasketballBoxScore';
import { BasketballMatchUp } from './BasketballMatchUp';
import { BasketballPlayByPlay } from './BasketballPlayByPlay';
import { BasketballScoreBanner } from './BasketballScoreBanner';

startWatchers(basketballBoxScoreSagas);
startWatchers(basketballMatchUpSagas);
startWatchers(basketballPlayByPlaySagas);

const id = '42201';
const PATH = `/external-table/basketball/NBA/games/${id}`;

const gameInfo: BasketballGameInformation = {
  homeTeam: { logo: 'home.png', name: 'Herons', score: 61, teamId: '1', tricode: 'HER' },
  awayTeam: { logo: 'away.png', name: 'Otters', score: 0, teamId: '2', tricode: 'OTT' },
  clock: 'PT07M44.60S',
  period: 3,
};

type Override = Parameters<typeof backend.override>[2];

/** Shows a tab whose first request gets the given response. Returns the store's dispatch. */
async function showTab(tab: ReactElement, resource: string, response: Override) {
  const app = await setupSignedInApp();
  await backend.override('GET', `${PATH}/${resource}`, { times: 1, ...response });
  await renderInApp(tab, { state: app.state });
  return getStore().dispatch;
}

const getTexts = () =>
  screen
    .queryAllByText(/^/)
    .map(({ children }) => children.join(''))
    .join('|');

test.each([
  [0, 'PT12M', 'Pre-Game'],
  [2, 'PT00M00.00S', 'HT'],
  [4, '', 'End of Q4'],
  [3, 'PT07M44.60S', 'Q3|07:45'],
  [1, 'PT00M00.30S', 'Q1|00:00'],
  [5, 0, 'OT|00:00'],
])('the banner of period %d at %p reads %s', async (period, clock, texts) => {
  await renderInApp(<BasketballScoreBanner data={{ ...gameInfo, period, clock }} />);

  expect(getTexts()).toBe(`HER|61|${texts}|0|OTT`);
});

test('the banner requests its logos of 28 points at twice their size', async () => {
  const homeTeam = { ...gameInfo.homeTeam, logo: 'https://images.test/original/home.png' };
  await renderInApp(<BasketballScoreBanner data={{ ...gameInfo, homeTeam }} />);

  const [logo] = screen.UNSAFE_getAllByType(Image);
  expect(logo?.props.source).toEqual({ uri: 'https://images.test/56x56/home.png' });
});

test('the match-up shows overtimes and shooting, also without a banner or a statistic', async () => {
  const quarters = [20, 21, undefined, 23].map(score => ({ type: 'REGULAR', score }));
  const periods = [...quarters, { type: 'OVERTIME', score: 5 }, { type: 'OVERTIME', score: 6 }];
  const shooting = { fieldGoalsMade: 32, fieldGoalsAttempted: 70, fieldGoalsPercentage: 0.457 };
  await showTab(<BasketballMatchUp gameId={id} />, 'matchup', {
    body: {
      matchScore: {
        homeTeam: { periods, ...shooting, assists: 0 },
        awayTeam: { periods: periods.slice(0, 2) },
      },
      gameInfo: { ...gameInfo, homeTeam: { ...gameInfo.homeTeam, logo: null } },
    },
  });
  await screen.findByText('Herons');

  expect(getTexts()).toContain('|1|2|3|4|1OT|2OT|T|Herons|20|21||23|5|6|75|Otters|20|21|||||41|');
  expect(getTexts()).toContain('45.7%|32/70|FG|-|-/-');
  expect(getTexts()).toContain('0|ASSISTS|-');
  expect(screen.queryByText('HER')).toBeNull();
});

test.each([
  ['matchup', BasketballMatchUp, 'ASSISTS'],
  ['boxscore', BasketballBoxScore, 'PTS'],
])('a failed %s request can be retried', async (resource, Tab, content) => {
  await showTab(<Tab gameId={id} />, resource, { status: 500 });
  await screen.findByText('CONNECTION ERROR');

  await fireEvent.press(screen.getByRole('button', { name: /retry/i }));
  expect(await screen.findByText(content)).toBeVisible();
});

test.each([
  ['matchup', BasketballMatchUp, BasketballMatchUpActions],
  ['boxscore', BasketballBoxScore, BasketballBoxScoreActions],
])(
  'the %s is loading until its own response, not that of another game',
  async (resource, Tab, actions) => {
    const dispatch = await showTab(<Tab gameId={id} />, resource, { delayMs: 100 });
    const other = { id: '42101', data: {} };
    for (const response of [actions.fetchByIdSuccess(other), actions.fetchByIdFailure(other)]) {
      await act(() => dispatch(response));
      expect(screen.getByTestId(TestIDs.LOADER)).toBeVisible();
    }
    await act(waitForRequests);
  },
);

test('the box score starts with the home team and keeps the chosen one while live', async () => {
  const ada = { playerId: 1, playerName: 'Ada', points: 9, fieldGoalsPercentage: '0.333' };
  const boxScore = {
    homeTeam: { players: [ada] },
    awayTeam: { players: [{ playerId: 2, playerName: 'Bea' }] },
  };
  const dispatch = await showTab(<BasketballBoxScore gameId={id} />, 'boxscore', {
    body: { boxScore, gameInfo },
  });
  await screen.findByLabelText(/^Ada, p -, min 00:00, PTS 9, .*FG% 33\.3%/);

  await fireEvent.press(screen.getByRole('button', { name: 'Otters' }));
  const update = (playerId: string) => ({
    players: [{ playerId, statistics: { points: 12, minutes: 'PT61S' } }],
  });
  const data = { homeTeam: update('1'), awayTeam: update('2') };
  await act(() => dispatch(BasketballBoxScoreActions.updateLiveStat({ id, data })));

  expect(screen.getByRole('button', { name: 'Otters' })).toBeSelected();
  expect(screen.getByLabelText(/^Bea, p -, min 01:01, PTS 12/)).toBeVisible();
  expect(screen.queryByText('Ada')).toBeNull();
});

test('a play falls back to its team and period, can be corrected, and changes its stripe when another comes', async () => {
  const play = { period: 3, clock: 'PT45.3S', scoreHome: '61', scoreAway: '0' };
  const playByPlayActions = [
    { ...play, actionNumber: 3, teamId: 2, subType: 'jumpshot' },
    { ...play, actionNumber: 2, subType: 'constructor' },
  ];
  const dispatch = await showTab(<BasketballPlayByPlay gameId={id} />, 'playbyplay', {
    body: { playByPlayActions, pagingResponse: { moreDataAvailable: false }, gameInfo },
  });
  await screen.findByText('Jump Shot');
  expect(getTexts()).toContain('Otters|Jump Shot|OTT|61 - 0|Q3 00:45.3|3rd|||61 - 0');

  const texts = { actionType: '', actionSubType: '', gameClock: '', playerName: 'Ada' };
  const send = (actionNumber: number, description: string) => {
    const data = { ...texts, actionNumber, period: 4, description };
    return act(() => dispatch(BasketballPlayByPlayActions.updateLiveStat({ id, data })));
  };
  await send(3, 'Dunk');
  expect(screen.getByText('Dunk')).toBeVisible();
  expect(screen.queryByText('Jump Shot')).toBeNull();

  await send(4, 'Hook');
  const rows = screen.UNSAFE_getAllByType(PlayByPlay).map(({ props }) => props);
  const colours = Object.fromEntries(rows.map(row => [row.text, row.backgroundColor]));
  expect(colours).toMatchObject({ Hook: STATS_UI_COLORS.darkGrey, Dunk: 'transparent' });
});

test('choosing another period fetches its plays', async () => {
  await showTab(<BasketballPlayByPlay gameId={id} />, 'playbyplay', { status: 500 });
  await screen.findByText('CONNECTION ERROR');

  for (const [name, row] of [
    ['Q2', /^Q2 \d/],
    ['Q2', /^Q2 \d/],
    ['ALL', /^Q3 \d/],
  ] as const) {
    await fireEvent.press(screen.getByRole('button', { name }));
    await screen.findAllByText(row);
  }
  await act(waitForRequests);
  const requests = await backend.requests();
  const firstPages = requests.filter(
    ({ path, query }) => path.endsWith('/playbyplay') && !query.lastSeen,
  );
  expect(firstPages.map(({ query }) => query)).toEqual([{}, { period: '2' }, {}]);
});

test('a failed next page keeps the plays and can be retried', async () => {
  const pagingResponse = { moreDataAvailable: true, lastSeen: '0:2' };
  const playByPlayActions = [{ actionNumber: 2, description: 'Dunk' }];
  const app = await setupSignedInApp();
  const override = (rule: Override) => backend.override('GET', `${PATH}/playbyplay`, rule);
  await override({ times: 1, body: { playByPlayActions, pagingResponse, gameInfo } });
  await override({ times: 1, status: 500 });
  await renderInApp(<BasketballPlayByPlay gameId={id} />, { state: app.state });

  await fireEvent.press(await screen.findByRole('button', { name: /retry/i }));
  expect(await screen.findByText('Start')).toBeVisible();
  expect(screen.getByText('Dunk')).toBeVisible();
});

test('plays outlast a refresh and its failure, but not the choice of another period', async () => {
  const playByPlayActions = [{ actionNumber: 2, description: 'Dunk' }];
  await showTab(<BasketballPlayByPlay gameId={id} />, 'playbyplay', {
    body: { playByPlayActions, pagingResponse: { moreDataAvailable: false }, gameInfo },
  });
  await screen.findByText('Dunk');
  const failure = { status: 500, delayMs: 50 };
  await act(() => backend.override('GET', `${PATH}/playbyplay`, failure));

  const now = Date.now();
  await act(async () => appState.change('background'));
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 31_000);
  await act(async () => appState.change('active'));
  clock.mockRestore();
  expect(screen.getByText('Dunk')).toBeVisible();
  await act(waitForRequests);
  expect(screen.getByText('Dunk')).toBeVisible();

  await fireEvent.press(screen.getByRole('button', { name: 'Q1' }));
  await screen.findByText('CONNECTION ERROR');
  expect(screen.queryByText('Dunk')).toBeNull();
});
