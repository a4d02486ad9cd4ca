/*
 * Tests a catalogue row through what the user sees: its texts, its card labels and its loader or
 * retry button. The row helper mounts a bucket inside a section provider, scrollTo fakes the
 * native scroll event, and a rerender plays the part of new data from the parent. Since no real
 * layout happens, the positions used in the tests are plain arithmetic on the sizes that scrollTo
 * reports.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import {
  AccessTypes,
  type ContentBucket,
  type ContentItem,
  CtaLinkTypes,
  EContentType,
  RowTypes,
} from '@/api/contentModel';
import { SectionProvider } from '@/components/contexts/SectionContext';
import { TestIDs } from '@/config/testIDs';
import { Analytics } from '@/services/analytics';
import { renderInApp } from '@/testing/renderInApp';
import { Bucket } from '.';

type Props = Partial<ContentBucket> & { fetchNext?: () => void };

/**
 * Ids and titles both count from 0, so the label of a card tells its index in the list.
 */
const vods = (count: number) =>
  Array.from(
    { length: count },
    (_, index): ContentItem => ({
      id: index,
      type: EContentType.VOD,
      title: `${index}`,
      accessLevel: AccessTypes.GRANTED,
    }),
  );
/**
 * Overrides are spread last and win over the defaults. fetchNext is split off because the row
 * takes it from the section context, not from the bucket.
 */
const row = ({ fetchNext, ...overrides }: Props = {}) => (
  <SectionProvider section="home" componentId="home" fetchNext={fetchNext}>
    <Bucket
      bucket={{
        bucketId: '7',
        exid: '7',
        type: 'VOD',
        name: 'Stories',
        contentList: vods(30),
        ...overrides,
      }}
    />
  </SectionProvider>
);
/** The visible texts, without the durations on the cards. */
const texts = () => screen.queryAllByText(/^[^:]+$/).map(text => text.children.join(''));
const cards = () => screen.getAllByRole('button').map(card => card.props.accessibilityLabel);
/**
 * Only the offset varies. With 9500 of content and 360 visible, the end is reached at 9140.
 */
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {
      contentOffset: { x },
      contentSize: { width: 9500 },
      layoutMeasurement: { width: 360 },
    },
  });

test('a row recycles the same few cards while it scrolls', async () => {
  await renderInApp(row());
  const count = cards().length;
  expect(cards()[0]).toBe('0');
  // At 316 per cell, this puts card 20 at the left edge. The number of mounted cards must stay the
  // same, which shows that cells are reused instead of added.
  scrollTo(20 * 316);
  expect(cards()).toHaveLength(count);
  expect(cards()).toContain('20');
  // 9480 lies beyond the last possible offset of 9140, so this also covers overscrolling: the last
  // card is still 29.
  scrollTo(30 * 316);
  expect(cards().at(-1)).toBe('29');
});

// The second render changes the bucket's type and poster flag along with its content. Only the new
// content may have an effect, as the layout is settled at mount.
test('a row keeps the card type that it mounted with', async () => {
  const { rerender } = await renderInApp(row({ contentList: vods(2) }));
  rerender(
    row({ rowTypeData: { displayPosters: true }, type: 'SECTION_LINK', contentList: vods(3) }),
  );
  expect(texts()).toEqual(['STORIES', '0', '1', '2']);
});

test('the end of a row requests the next page once, if there is one', async () => {
  const fetchNext = jest.fn();
  const { rerender } = await renderInApp(
    row({ paging: { lastSeen: '29', moreDataAvailable: true }, fetchNext }),
  );
  // 9040 of content is still ahead here, too far from the end for a request.
  scrollTo(100);
  expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();
  expect(fetchNext).not.toHaveBeenCalled();
  // Both offsets are near the end, with 140 and then 40 left, yet together they may cause only one
  // request.
  scrollTo(9000);
  scrollTo(9100);
  expect(screen.getByTestId(TestIDs.LOADER)).toBeOnTheScreen();
  expect(fetchNext).toHaveBeenCalledTimes(1);

  // The new bucket has no paging, so reaching the end again must not request anything.
  rerender(row({ contentList: vods(40), fetchNext }));
  expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();
  scrollTo(12_000);
  expect(fetchNext).toHaveBeenCalledTimes(1);
});

test('a failed next page leaves a retry button in place of the spinner', async () => {
  const props = { paging: { lastSeen: '29', moreDataAvailable: true }, fetchNext: jest.fn() };
  const { rerender } = await renderInApp(row({ ...props, isFetchingNext: true }));
  scrollTo(8500);
  rerender(row({ ...props, hasNextPageFailed: true }));
  expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  // A single call in total also proves that neither the scroll during the fetch nor the failure
  // itself requested a page.
  expect(props.fetchNext).toHaveBeenCalledTimes(1);
});

const cta = { link: { type: CtaLinkTypes.SECTION, name: 'series' } };
/**
 * Without a rowType this gives only a plain heading, in which the title replaces the bucket's name
 * and the description is not shown. The tests add a rowType to get the banner.
 */
const banner = { title: 'Start', description: 'With these', secondaryCta: cta };

test.each<[string, Props, string[]]>([
  ['has a title', { rowTypeData: banner }, ['START', '0']],
  ['may have no title', { name: '' }, ['0']],
  [
    'opens with a banner',
    { rowTypeData: { ...banner, rowType: RowTypes.FEATURED } },
    ['START', 'With these', 'WATCH NOW', '0'],
  ],
  ['shows nothing without items', { rowTypeData: banner, contentList: [] }, []],
])('a row %s', async (_, props, shown) => {
  // The props come after the single default card, so the case with an empty contentList really
  // renders no items.
  await renderInApp(row({ contentList: vods(1), ...props }));
  expect(texts()).toEqual(shown);
});

test('a banner button reports its bucket to analytics', async () => {
  const track = jest.fn();
  jest.spyOn(Analytics, 'track').mockImplementation(track);
  await renderInApp(row({ rowTypeData: { ...banner, rowType: RowTypes.INLINE } }));
  fireEvent.press(screen.getByRole('button', { name: 'Watch Now' }));
  expect(track).toHaveBeenCalledWith('carousel.cta.secondary', { bucketId: '7' });
});
