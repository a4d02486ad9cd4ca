/*
 * Checks the score colours and flag addresses as plain functions, then the leaderboard and
 * scorecard as rendered. No labels are provided, so buttons are found by label keys such as
 * 'golfHole 2'.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GOLF_COLORS, GolfLeaderboardDemo, GolfScorecard, getFlagUrl } from '.';
import { getLegendColor } from './scores';

// The rows cover numbers and numeric text, plus the two cases without a colour: an unplayed hole
// and a par that is not a number.
test.each([
  [1, 5, GOLF_COLORS.eagle],
  [3, 4, GOLF_COLORS.birdie],
  [4, '4', GOLF_COLORS.par],
  ['5', 4, GOLF_COLORS.bogey],
  [7, 4, GOLF_COLORS.doubleBogey],
  [0, 4, undefined],
  [4, 'four', undefined],
])('a score of %p on a par %p has the colour %p', (score, par, color) => {
  expect(getLegendColor(score, par)).toBe(color);
});

test.each([
  [2, 'https://golf.example/assets/img/flags/PNG/2x/NOR@2x.png'],
  [0, 'https://golf.example/assets/img/flags/PNG/NOR.png'],
])('a flag at scale %p is at %s', (scale, uri) => {
  expect(getFlagUrl('NOR', 'golf.example', scale)).toEqual({ uri });
});

test('only scores under par are red', async () => {
  await render(<GolfLeaderboardDemo />);
  expect(screen.getByText('-9')).toHaveStyle({ color: GOLF_COLORS.red });
  for (const text of ['E', '+1'])
    expect(screen.getByText(text)).toHaveStyle({ color: GOLF_COLORS.blue });
});

test('a scorecard summarises the next hole in playing order, until a press or new holes', async () => {
  // The round starts on hole 3, and each hole's yardage is its number times 100.
  const card = (...scores: number[]) => (
    <GolfScorecard
      holes={[2, 3, 1].map((order, index) => ({
        holeNumber: index + 1,
        order,
        par: 4,
        score: scores[index],
        yardage: 100 * (index + 1),
      }))}
      outScore={20}
      inScore={11}
    />
  );
  // Of all the texts on the scorecard, just the yardage ends in 00, so this shows which hole is
  // selected.
  const getYardage = () => screen.getByText(/00$/);

  await render(card(0, 0, 0));
  expect(getYardage()).toHaveTextContent('300');
  expect(screen.getByText('31')).toBeVisible();
  await fireEvent.press(screen.getByRole('button', { name: 'golfHole 2' }));
  expect(getYardage()).toHaveTextContent('200');

  // The new array clears the press on hole 2. All holes now have a score, so the default is hole
  // 1.
  await screen.rerender(card(8, 4, 3));
  expect(getYardage()).toHaveTextContent('100');
  // A scored hole's name goes on after its number, hence the open-ended pattern. The last view
  // inside a card is its lower half.
  const getLowerHalf = (hole: number) =>
    screen
      .getByRole('button', { name: new RegExp(`^golfHole ${hole}`) })
      .findAll(({ type }: { type: unknown }) => type === 'View')
      .at(-1);
  // Hole 2 is level with par and gets only a border; hole 3 is one under and is filled.
  expect(getLowerHalf(2)).toHaveStyle({ backgroundColor: undefined, borderColor: GOLF_COLORS.par });
  expect(getLowerHalf(3)).toHaveStyle({ backgroundColor: GOLF_COLORS.birdie });
});
