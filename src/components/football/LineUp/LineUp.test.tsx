/*
 * Renders both versions of the line-up against one made-up match and checks them through texts,
 * styles and accessibility labels. The first test covers the pitch version: positions, team
 * colours and the fallback formation. The later pair runs on both components, so they have to
 * agree on the marks and on hiding spoilers. `show` prepares the app and its labels before each
 * render.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { withProviders } from '@/screens/withProviders';
import { en_US } from '@/services/translations/en_US';
import { getStore } from '@/store';
import type { PopulatedMatch, PopulatedPlayer } from '@/store/footballLiveStat/types';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupApp } from '@/testing/setupApp';
import { LineUp, LineUpSmall } from '.';

const event = { playerId: '', playerFirstName: '', playerLastName: '', matchTime: 1 };
const goal = (id: string) => ({ ...event, id, type: 'GOAL' }) as const;
/**
 * One substitution, shared by the two players it concerns. Its ids must match theirs, which are
 * the shirt numbers as text: 10 goes off and 14 comes on.
 */
const change = {
  id: 'change',
  type: 'SUBSTITUTION',
  matchTime: 70,
  subInId: '14',
  subInFirstName: '',
  subInLastName: '',
  subOffId: '10',
  subOffFirstName: '',
  subOffLastName: '',
} as const;

/**
 * `fields` is spread last and so overrides the defaults. The formation place follows the shirt
 * number unless it is given.
 */
const player = (shirtNumber: number, fields?: Partial<PopulatedPlayer>): PopulatedPlayer => ({
  id: String(shirtNumber),
  shirtNumber,
  firstName: 'Ada',
  lastName: 'Moss',
  formationPlace: shirtNumber,
  bookings: [],
  goals: [],
  substitutions: [],
  ...fields,
});

const team = { bookings: [], goals: [], substitutions: [], events: [], matchTeamData: {} };
/**
 * Number 7 has formation place 0, which should keep it off the pitch. The away side has an
 * unconfirmed formation, no colour and no substitutes, so it exercises the fallbacks.
 */
const match: PopulatedMatch = {
  matchId: '1',
  externalMatchId: 'g1',
  matchData: {},
  homeTeam: { name: 'Home', primaryColor: '#123456' },
  awayTeam: { name: 'Away' },
  homeTeamStats: {
    ...team,
    teamFormation: '4231',
    lineup: [
      player(10, {
        goals: [goal('one'), goal('two')],
        bookings: [
          { ...event, id: 'first', type: 'BOOKING', cardType: 'YELLOW' },
          { ...event, id: 'second', type: 'BOOKING', cardType: 'SECOND_YELLOW' },
        ],
        substitutions: [change],
      }),
      player(7, { formationPlace: 0 }),
    ],
    substitutes: [player(14, { substitutions: [change] })],
  },
  awayTeamStats: {
    ...team,
    teamFormation: 'Unknown formation',
    lineup: [player(2)],
    substitutes: [],
  },
};

/**
 * The labels must be in the store before rendering, since the tests look for English texts such as
 * "Unconfirmed".
 */
async function show(element: ReactElement) {
  const app = await setupApp();
  app.dispatch({ type: LanguageActionTypes.BUILT_IN_LABELS_LOADED, labels: en_US });
  render(element, { wrapper: withProviders(({ children }) => children, Provider, getStore()) });
}

test("starters stand at their formation's points, or at the fallback's", async () => {
  await show(<LineUp data={match} />);
  expect(screen.getByLabelText(/^10 /)).toHaveStyle({ left: '50%', top: '38%' });
  expect(screen.queryByLabelText(/^7 /)).toBeNull();
  expect(screen.getByLabelText('Home, 4-2-3-1')).toHaveStyle({ borderColor: '#123456' });

  // The away tab is found by its formation label; pressing it swaps the pitch to the away team.
  fireEvent.press(screen.getByText('Unconfirmed'));
  expect(screen.getByLabelText(/^2 /)).toHaveStyle({ left: '15%', top: '65%' });
  expect(screen.getByLabelText('Away, Unconfirmed')).toHaveStyle({ borderColor: '#9A9A9A' });
  expect(screen.queryByText('Substitutes')).toBeNull();
});

describe.each([
  ['the tab', LineUp],
  ['the panel', LineUpSmall],
])('%s', (_name, Component) => {
  test('marks one goal, the latest card and each substitution', async () => {
    await show(<Component data={match} />);
    // Two goals give a single "Goal", and a yellow followed by a second yellow reads as "Red
    // card".
    expect(screen.getByLabelText("10 Ada Moss, Goal, Red card, Went off 70'")).toBeOnTheScreen();
    expect(screen.getByLabelText("14 Ada Moss, Came on 70'")).toBeOnTheScreen();
    expect(screen.getAllByText("70'")).toHaveLength(2);
  });

  test('tells no events while spoilers are hidden', async () => {
    await show(<Component data={match} hideSpoilers />);
    expect(screen.getByLabelText('10 Ada Moss')).toBeOnTheScreen();
    expect(screen.getByLabelText('14 Ada Moss')).toBeOnTheScreen();
    expect(screen.queryByText("70'")).toBeNull();
  });
});
