import '@/testing/measuredLists';
import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';
import { Concealable } from '@/components/ui/Concealable';
import { TestIDs } from '@/config/testIDs';
import { back } from '@/platform/back/index.scripted';
import { appeared, disappeared } from '@/platform/navigation/appearances';
import { withProviders } from '@/screens/withProviders';
import { backendReconnected } from '@/services/backendReconnected';
import { getStore } from '@/store';
import { AccountActions } from '@/store/account/actions';
import { AthleteActions } from '@/store/athlete/actions';
import { backend } from '@/testing/backend';
import { waitForRequests } from '@/testing/requests';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { AthleteScreens, FighterStats } from '.';

const { Athletes, AthleteProfile } = AthleteScreens;
const MMA = '/external-table/mma';

beforeEach(async () => {
  await setupSignedInApp();
  // Frozen timers keep animations from updating components between the steps of a test.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask', 'performance'] });
});
afterEach(() => jest.useRealTimers());

const mount = (element: ReactElement) =>
  render(element, { wrapper: withProviders(({ children }) => children, Provider, getStore()) });

async function show(element: ReactElement) {
  mount(element);
  await act(waitForRequests);
}

async function press(role: 'button' | 'radio' | 'tab', name: string | RegExp) {
  fireEvent.press(screen.getByRole(role, { name }));
  await act(waitForRequests);
}

async function reachEnd() {
  fireEvent(screen.UNSAFE_getByType(FlashList), 'endReached');
  await act(waitForRequests);
}

/** The query strings of the requests whose path includes `path`. */
const getQueries = async (path: string) =>
  (await backend.requests())
    .filter(request => request.path.includes(path))
    .map(({ query }) => String(new URLSearchParams(query)));

/** All rendered texts in order, joined by "|". */
const getTexts = () =>
  screen
    .getAllByText(/^/)
    .map(({ children }) => children.join(''))
    .join('|');

const profile = {
  fighterID: 5,
  firstName: 'Ada',
  lastName: 'Flint',
  rank: 'C',
  category: 'CATCHWEIGHT',
  wins: 21,
  losses: 3,
  draws: 0,
  weight: 0,
  weightMetric: 70,
  height: 71,
  heightMetric: 180,
  armReach: 74,
  promotionDebut: [2015, 3, 21],
  grappling: { takedownAvg: 0, defence: 80 },
  records: { winsStreak: 3 },
  fights: [
    {
      date: '2024-03-02',
      endRound: 2,
      outcome: 'LOSS',
      winMethod: 'DQ',
      opponent: { firstName: 'Una', lastName: 'Reed' },
    },
    { date: '2023-05-01T12:00:00Z', outcome: 'DRAW', winMethod: 'TKO_DOCTOR_STOPPAGE' },
  ],
};

const preferMetric = () =>
  act(() => {
    getStore().dispatch(
      AccountActions.fetchUserPreferencesSuccess({ preferredMeasurementUnit: 'metric' }),
    );
  });

describe('the directory', () => {
  test('pages a ranking, and forgets the letter when the tab changes', async () => {
    await show(<Athletes componentId="tab" />);
    expect(getTexts()).toContain('#1|LIGHTWEIGHT|DARIO VENN|"THE ACCOUNTANT"');
    await reachEnd();
    await reachEnd();
    await press('tab', 'A-Z');
    await press('radio', 'V');
    expect(getTexts()).not.toMatch(/#|CHAMPION/);
    await press('radio', 'V');
    await press('tab', 'RANKINGS');
    await press('tab', 'A-Z');

    const ranking = 'ctt=MENS_POUND_FOR_POUND&ranking=true&rpp=20&lastSeen=';
    const letter = (initial: string) =>
      `lastNameStartLetter=${initial}&ranking=false&rpp=20&lastSeen=0`;
    expect(await getQueries(MMA)).toEqual([
      `${ranking}0`,
      `${ranking}at%2B20%26`,
      letter('A'),
      letter('V'),
      `${ranking}0`,
      letter('A'),
    ]);
  });

  test('shows the letter that was chosen last, also while another was loading', async () => {
    await show(<Athletes componentId="tab" />);
    fireEvent.press(screen.getByRole('tab', { name: 'A-Z' }));
    await press('radio', 'V');
    await act(waitForRequests);
    expect(screen.getByText('DARIO VENN')).toBeTruthy();
    expect(await getQueries(`${MMA}/fighter`)).toEqual(
      ['A', 'V'].map(letter => expect.stringContaining(`lastNameStartLetter=${letter}`)),
    );
  });

  test('requests the next page while a profile loads', async () => {
    await show(<Athletes componentId="tab" />);
    await backend.override('GET', `${MMA}/fighter/profiles/1`, { delayMs: 500 });
    act(() => void getStore().dispatch(AthleteActions.fetchByIdRequest({ id: 1 })));
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
      nativeEvent: { contentOffset: { x: 0, y: 3500 } },
    });
    await act(async () => {
      while (getStore().getState().athlete.ids.length < 30) await new Promise(setImmediate);
    });
    expect(getStore().getState().athlete.profile.isFetching).toBe(true);
  });

  test('offers a retry after a failed first page and a failed next page', async () => {
    await backend.override('GET', `${MMA}/rankings`, { status: 500, times: 1 });
    await show(<Athletes componentId="tab" />);
    await press('button', /retry/i);
    expect(screen.getByText('DARIO VENN')).toBeTruthy();

    await backend.override('GET', `${MMA}/rankings`, { status: 500, times: 1 });
    await reachEnd();
    expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();
    await press('button', /retry/i);
    expect(getStore().getState().athlete.ids).toHaveLength(30);
  });

  test('shows no failure of another filter while it loads', async () => {
    await backend.override('GET', `${MMA}/rankings`, { status: 500 });
    await show(<Athletes componentId="tab" />);
    // The failed request is repeated.
    act(() => jest.advanceTimersByTime(30_000));
    fireEvent.press(screen.getByRole('tab', { name: 'A-Z' }));
    expect(screen.getByTestId(TestIDs.LOADER)).toBeOnTheScreen();
    await act(waitForRequests);
  });
});

describe('a profile', () => {
  test('that a link opens while the directory loads is loading too', async () => {
    await backend.override('GET', `${MMA}/fighter/profiles/5`, { body: profile, delayMs: 200 });
    mount(
      <View>
        <Athletes componentId="tab" />
        <AthleteProfile componentId="profile" id={5} />
      </View>,
    );
    await act(async () => {
      while (getStore().getState().athlete.ids.length === 0) await new Promise(setImmediate);
    });
    expect(screen.queryByText('CONNECTION ERROR')).toBeNull();
    await act(waitForRequests);
    expect(screen.getAllByText('FLINT')).not.toEqual([]);
  });

  test('shows what the record has, in the preferred unit', async () => {
    await backend.override('GET', `${MMA}/fighter/profiles/5`, { body: profile });
    await show(<AthleteProfile componentId="profile" id="5" />);

    expect(await getQueries('/tagged/vod')).toEqual(['tag=fm5&rpp=5']);
    const texts = getTexts();
    expect(texts).toContain('ADA|FLINT|CHAMPION|CATCHWEIGHT|WINS|21|LOSSES|3|DRAWS|0');
    expect(texts).toContain(`AGE|-|WEIGHT||HEIGHT|5' 11"|PROMOTION DEBUT|03/21/2015|REACH|74"`);
    expect(texts).toContain('ACCURACY|-|TAKEDOWN AVG.|0|TAKEDOWN DEFENCE|80%');
    expect(texts).toContain('ADA|FLINT|UNA|REED|WIN|2ND MAR, 2024|ROUND|2|METHOD|DQ');
    expect(texts).toContain('ADA|FLINT|||1ST MAY, 2023|ROUND|-|METHOD|TKO DOCTOR STOPPAGE');
    expect(texts).not.toMatch(/STRIKING|LATEST VIDEOS/);

    preferMetric();
    expect(getTexts()).toContain('WEIGHT|70 kg|HEIGHT|180 cm');
  });

  test('a failure offers a retry, and never shows the previous athlete', async () => {
    await show(<AthleteProfile componentId="first" id={1} externalId="7001" />);
    expect(screen.getAllByText('VENN')).not.toEqual([]);
    screen.unmount();

    await backend.override('GET', `${MMA}/fighter/profiles/2`, { status: 500, times: 1 });
    mount(<AthleteProfile componentId="second" id={2} />);
    expect(screen.getByTestId(TestIDs.LOADER)).toBeTruthy();
    await act(waitForRequests);
    expect(screen.queryByText('VENN')).toBeNull();
    await press('button', /retry/i);
    expect(getTexts()).toContain('MAKU|ODEN');
  });
});

test.each([
  ['directory', `${MMA}/rankings`, <Athletes key="below" componentId="below" />],
  [
    'profile',
    `${MMA}/fighter/profiles/2`,
    <AthleteProfile key="below" componentId="below" id={2} />,
  ],
])(
  'a %s that has failed below a profile loads when the user returns to it',
  async (_, path, below) => {
    const screenBelow = { componentId: 'below', componentName: 'below' };
    await backend.override('GET', path, { status: 500, times: 1 });
    await show(<View>{[below, <AthleteProfile key="top" componentId="top" id={1} />]}</View>);
    act(() => disappeared.send(screenBelow));
    act(() => backendReconnected.send());
    await act(waitForRequests);
    expect(getStore().getState().athlete.selectedAthlete.fighterID).toBe(1);

    act(() => appeared.send(screenBelow));
    await act(waitForRequests);
    expect(await backend.requestsTo(path)).toHaveLength(2);
  },
);

describe('the comparison', () => {
  test('shows dashes for missing values and for a missing fighter', async () => {
    await backend.override('GET', `${MMA}/fighter/profiles`, { body: [profile] });
    await show(<FighterStats componentId="stats" id1={5} id2={6} />);

    const texts = getTexts();
    expect(texts).toContain('Ada|Flint|21-3-0|3-Fight Win Streak||-|-|-|-');
    expect(texts).toContain('03/02/2024|LOSS - Disqualified|U Reed|LAST FIGHT|-');
    expect(texts).toContain(`-|WEIGHT|-|5' 11"|HEIGHT|-|74"|REACH|-`);
    expect(texts).toContain('0|TAKEDOWNS|-');

    preferMetric();
    expect(getTexts()).toContain('70 kg|WEIGHT|-|180 cm|HEIGHT|-|-|REACH|-');
  });

  test('inline, it finds fighters by feed id and closes after fading out', async () => {
    const onClose = jest.fn();
    const props = { componentId: 'player', displayInline: true, withExternalIds: true, onClose };
    await show(<FighterStats {...props} id1="7002" id2="7001" />);
    expect(getTexts()).toMatch(/^Maku\|Oden\|.*Dario\|Venn/);

    await press('button', 'Back');
    expect(onClose).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(250));
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('inline, a back press closes it, unless something covers it', async () => {
    const onClose = jest.fn();
    const within = (isConcealed: boolean) => (
      <Concealable isConcealed={isConcealed}>
        <FighterStats componentId="player" id1={1} id2={2} displayInline onClose={onClose} />
      </Concealable>
    );
    await show(within(true));
    expect(back.press()).toBe(false);
    screen.rerender(within(false));
    expect(back.press()).toBe(true);
    act(() => jest.advanceTimersByTime(250));
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('a failure ends in the empty state, without the previous fighters', async () => {
    await show(<FighterStats componentId="first" id1={1} id2={2} />);
    screen.unmount();
    await backend.override('GET', `${MMA}/fighter/profiles`, { status: 500, times: 1 });

    mount(<FighterStats componentId="second" id1={3} id2={4} />);
    expect(screen.queryByText('Venn')).toBeNull();
    await act(waitForRequests);
    expect(screen.getByText('NO STATS AVAILABLE')).toBeTruthy();
    expect(getStore().getState().fighterProfile.error).toBe(true);
    await press('button', /retry/i);
    expect(screen.getByText('Strand')).toBeTruthy();
  });

  test.each([
    ['has opened before', 1],
    ['loads at the same time', 2],
  ])('keeps its fighters when another one %s', async (_, shownCount) => {
    const first = <FighterStats key="pane" componentId="player" id1={1} id2={2} displayInline />;
    const second = <FighterStats key="panel" componentId="player" id1={3} id2={4} displayInline />;
    await show(<View>{[first, second].slice(0, shownCount)}</View>);
    screen.rerender(<View>{[first, second]}</View>);
    await act(waitForRequests);
    await act(waitForRequests);
    expect(getTexts()).toMatch(/^Dario\|Venn.*Ilya\|Strand/);
  });
});
