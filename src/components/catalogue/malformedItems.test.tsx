/*
 * Checks that one malformed item cannot take down a whole page. An object in place of a text makes
 * React throw while rendering, and the tests expect the neighbours to remain and the failure to be
 * reported. The builders make minimal cards, rows, heroes and pages, with visible texts of the
 * form "Item n", which getItems reads back as numbers.
 */
import '@/testing/measuredLists';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image, ScrollView } from 'react-native';
import type { ContentBucket, ContentItem, HeroData } from '@/api/contentModel';
import type { SectionData } from '@/components/hooks/useSection';
import { crashReporter } from '@/platform/crashReporter/index.scripted';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { SectionListPure } from './SectionList';
import { SectionWithBucketsPure } from './SectionWithBuckets';

/** React throws when it renders an object as text. */
const MALFORMED: string = JSON.parse('{ "en": "text" }');

/**
 * The default title applies to undefined as well, which the recycling test uses for its
 * well-formed cards.
 */
const card = (id: number, title = `Item ${id}`): ContentItem => ({ id, type: 'VOD', title });
/**
 * The default card is called "Film" so that getItems finds the row's name and not its card.
 * String() keeps the id a string when the name is the malformed object.
 */
const row = (name: string, contentList = [card(0, 'Film')]): ContentBucket => ({
  bucketId: String(name),
  exid: null,
  type: 'VOD',
  name,
  contentList,
});
const hero = (heroId: number, description = `Item ${heroId}`): HeroData => ({
  heroId,
  enabled: true,
  background: { imageUrl: 'https://images.test/1' },
  description,
});
/**
 * The fetch callbacks do nothing, so the page shows exactly the data that a test passes in.
 */
const page = (data: Partial<SectionData>) => (
  <SectionWithBucketsPure
    section="home"
    componentId="home"
    data={{ buckets: [], fetch() {}, fetchNext() {}, ...data }}
  />
);
/**
 * Cuts off the five characters of "Item ", so "Item 3" becomes "3".
 */
const getItems = () => screen.getAllByText(/^item/i).map(text => text.children.join('').slice(5));

let errorLog: jest.SpyInstance;

beforeEach(() => {
  // Emptying the array in place keeps the reference that the reporter holds, and stops reports
  // from leaking into the next test.
  crashReporter.reports.length = 0;
  jest.spyOn(Image, 'getSize').mockImplementation();
  // React logs every error that a boundary catches.
  errorLog = jest.spyOn(console, 'error').mockImplementation();
});

// Each case builds the same content around the text of its second item, so one test body can
// render it malformed and then repaired.
test.each([
  ['hero', (text: string) => page({ heroes: [hero(1), hero(2, text), hero(3)] })],
  ['row', (text: string) => page({ buckets: [row('Item 1'), row(text), row('Item 3')] })],
  [
    'card of a row',
    (text: string) => page({ buckets: [row('', [card(1), card(2, text), card(3)])] }),
  ],
  [
    'card of a grid',
    (text: string) => (
      <SectionListPure componentId="list" buckets={[row('', [card(1), card(2, text), card(3)])]} />
    ),
  ],
  [
    'anchor',
    (text: string) => {
      const items = ['Item 1', text, 'Item 3'].map((name, index) => ({ exid: `${index}`, name }));
      const paging = { lastSeen: null, moreDataAvailable: false };
      return page({ bucketShortcuts: { items, paging } });
    },
  ],
])('a %s that throws is reported and left out until a refresh repairs it', async (_, build) => {
  const { rerender } = await renderInApp(build(MALFORMED));
  await act(waitForRequests);
  expect(getItems()).toEqual(['1', '3']);
  expect(crashReporter.reports).toHaveLength(1);

  rerender(build('Item 2'));
  await act(waitForRequests);
  // Sorting leaves the order out of this check: what counts is that the repaired item is back.
  expect(getItems().sort()).toEqual(['1', '2', '3']);
  errorLog.mockClear();
});

test('a recycled cell that receives a malformed card leaves no gap', async () => {
  const cards = Array.from({ length: 30 }, (_, id) => card(id, id === 20 ? MALFORMED : undefined));
  await renderInApp(page({ buckets: [row('', cards)] }));
  await act(waitForRequests);
  const scroller = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.horizontal);
  const cellCount = getItems().length;
  // Jumps to an offset of 20 * 316 = 6320, around the malformed card with id 20, so that mounted
  // cells receive new cards.
  fireEvent.scroll(scroller ?? screen.root, {
    nativeEvent: {
      contentOffset: { x: 20 * 316 },
      contentSize: { width: 9500 },
      layoutMeasurement: { width: 360 },
    },
  });
  expect(getItems()).toEqual(expect.arrayContaining(['19', '21']));
  // As many cards as before the scroll means that another card has made up for the one that threw.
  expect(getItems()).toHaveLength(cellCount);
  errorLog.mockClear();
});

test('a page whose only row throws shows the empty state with a retry button', async () => {
  await renderInApp(page({ buckets: [row(MALFORMED)] }));
  await act(waitForRequests);
  expect(screen.getByRole('button', { name: /retry/i })).toBeOnTheScreen();
  errorLog.mockClear();
});
