/*
 * Checks the day sheet from its headings to its rendered tabs and rows, using a schedule with
 * deliberate gaps.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';
import { renderInApp } from '@/testing/renderInApp';
import { formatHeading, getHeadings } from './columns';
import { DaySheet } from './DaySheet';

/**
 * The keys sort as text, so col10 comes before col2, and only the first value of each counts.
 */
const columnsTranslations = {
  col2: [{ value: 'Total Score' }],
  col10: [{ value: 'Bull score' }, { value: 'Unused' }],
  col1: [{ value: 'Rider' }],
};

// "Bull score" keeps its lowercase "score" whole, but "Total Score" shrinks to "T S" because the
// match is case-sensitive.
test.each([
  [{ columnsTranslations }, 'vlk.rusk', ['RIDER', 'B SCORE', 'T S']],
  [{}, 'vlk.rusk', ['RIDER', 'BULL', 'B SCORE', 'R SCORE', 'A SCORE']],
  [{}, 'vlk.ostrel', []],
])('the headings of %j in %s', (schedule, realm, headings) => {
  expect(getHeadings(schedule, realm).map(formatHeading)).toEqual(headings);
});

/**
 * The malformed round gets no tab but still occupies index 1, so "Three" stays at index 2. Its row
 * has three fields and is therefore not padded with dashes.
 */
const sections = [
  {
    title: 'One',
    tabs: [{ title: 'Early', rows: [{ col1: 'Ada', col2: 'Thunder' }] }, { title: 'Late' }],
  },
  'malformed',
  { title: 'Three', tabs: [{}, { title: 'Final', rows: [{ z: 'Bo', y: null, x: 88.5 }] }] },
];
/**
 * Queries rather than gets, so a missing role yields an empty array instead of an error.
 */
const getTexts = (role: 'tab' | 'listitem') =>
  screen.queryAllByRole(role).map(parent =>
    within(parent)
      .getAllByText(/.*/)
      .map(({ children }) => children.join('')),
  );

test('it opens on the given section, and another round opens on its first', async () => {
  await renderInApp(
    <DaySheet eventSchedule={{ sections }} initialRoundAndSection={{ round: 2, section: 1 }} />,
  );
  expect(getTexts('tab').flat()).toEqual(['ONE', 'THREE', 'FINAL']);
  expect(getTexts('listitem')).toEqual([['Bo', '', '88.5']]);

  fireEvent.press(screen.getByRole('tab', { name: 'ONE' }));
  expect(getTexts('listitem')).toEqual([['Ada', 'Thunder', '-', '-', '-']]);
});

test('an index out of range shows the rounds and an empty table', async () => {
  await renderInApp(
    <DaySheet eventSchedule={{ sections }} initialRoundAndSection={{ round: 9 }} />,
  );
  expect([getTexts('tab').flat(), getTexts('listitem')]).toEqual([['ONE', 'THREE'], []]);
  expect(screen.getByText('NO CONTENT AVAILABLE')).toBeVisible();
});
