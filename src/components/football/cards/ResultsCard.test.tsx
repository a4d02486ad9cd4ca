/*
 * Checks the edge colour of a results card: a win, a loss and a draw from the club's side, then no
 * colour for a missing or hidden score.
 */
import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/renderInApp';
import { ResultsCard } from './ResultsCard';

/**
 * An away win by default; each row's props are spread after it and can replace a score.
 */
const result = {
  matchId: '1',
  homeTeam: { name: 'Old Port Ennis' },
  awayTeam: { name: 'Hollin F.C.' },
  homeTeamScore: 1,
  awayTeamScore: 2,
};

test.each([
  [{ partitionClubSide: 'AWAY' }, '#159315'],
  [{ partitionClubSide: 'HOME' }, '#BC0000'],
  [{ partitionClubSide: 'HOME', homeTeamScore: 2 }, '#6C6C6C'],
  [{ partitionClubSide: 'HOME', homeTeamScore: undefined }, 'transparent'],
  [{ partitionClubSide: 'AWAY', hideSpoilers: true }, 'transparent'],
] as const)('the edge of %j is %s', async (props, borderEndColor) => {
  await renderInApp(<ResultsCard {...result} {...props} onPress={jest.fn()} />);
  expect(screen.getByRole('button')).toHaveStyle({ borderEndColor });
});
