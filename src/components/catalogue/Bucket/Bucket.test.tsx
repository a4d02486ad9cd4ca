import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import {
  AccessTypes,
  type ContentItem,
  CtaLinkTypes,
  EContentType,
  RowTypes,
} from '@/api/contentModel';
import { TestIDs } from '@/config/testIDs';
import { Analytics } from '@/services/analytics';
import { renderInApp } from '@/testing/renderInApp';
import { Bucket } from '.';

type Props = ComponentProps<typeof Bucket>;

const vods = (count: number) =>
  Array.from(
    { length: count },
    (_, at): ContentItem => ({
      id: at,
      type: EContentType.VOD,
      title: `${at}`,
      accessLevel: AccessTypes.GRANTED,
    }),
  );
const row = (props: Partial<Props> = {}) => (
  <Bucket
    bucketId="7"
    componentId="home"
    type="VOD"
    banner={{ title: 'Stories' }}
    contentList={vods(30)}
    canFetchMore={false}
    fetchNext={() => {}}
    {...props}
  />
);
/** Without the durations on the cards. */
const texts = () => screen.queryAllByText(/^[^:]+$/).map(text => text.children.join(''));
const cards = () => screen.getAllByRole('button').map(card => card.props.accessibilityLabel);
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: {
      contentOffset: { x },
      contentSize: { width: 9500 },
      layoutMeasurement: { width: 360 },
    },
  });

test('the same few cards go on to the items that come into sight', async () => {
  await renderInApp(row());
  const count = cards().length;
  expect(cards()[0]).toBe('0');
  scrollTo(20 * 316);
  expect(cards()).toHaveLength(count);
  expect(cards()).toContain('20');
  scrollTo(30 * 316);
  expect(cards().at(-1)).toBe('29');
});

test('a row stays what it was created as', async () => {
  const { rerender } = await renderInApp(row({ contentList: vods(2) }));
  rerender(row({ isPoster: true, type: 'SECTION_LINK', contentList: vods(3) }));
  expect(texts()).toEqual(['STORIES', '0', '1', '2']);
});

test('the next page is asked for once at the end, as long as there is one', async () => {
  const fetchNext = jest.fn();
  const { rerender } = await renderInApp(row({ canFetchMore: true, fetchNext }));
  expect(screen.getByTestId(TestIDs.LOADER)).toBeOnTheScreen();
  scrollTo(100);
  expect(fetchNext).not.toHaveBeenCalled();
  scrollTo(9000);
  scrollTo(9100);
  expect(fetchNext).toHaveBeenCalledTimes(1);

  rerender(row({ contentList: vods(40), fetchNext }));
  expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();
  scrollTo(12_000);
  expect(fetchNext).toHaveBeenCalledTimes(1);
});

const cta = { link: { type: CtaLinkTypes.SECTION, name: 'series' } };
const banner = { title: 'Start', description: 'With these', secondaryCta: cta };

test.each<[string, Partial<Props>, string[]]>([
  ['has a title', { banner }, ['START', '0']],
  ['may have none', { banner: { title: '' } }, ['0']],
  [
    'opens with a banner',
    { banner, rowType: RowTypes.FEATURED },
    ['START', 'With these', 'WATCH NOW', '0'],
  ],
  ['shows nothing without items', { banner, contentList: [] }, []],
])('a row %s', async (_, props, shown) => {
  await renderInApp(row({ contentList: vods(1), ...props }));
  expect(texts()).toEqual(shown);
});

test('a banner says which row it was pressed in', async () => {
  const sent = jest.fn();
  jest.spyOn(Analytics, 'track').mockImplementation(sent);
  await renderInApp(row({ banner, rowType: RowTypes.INLINE }));
  fireEvent.press(screen.getByRole('button', { name: 'Watch Now' }));
  expect(sent).toHaveBeenCalledWith('carousel.cta.secondary', { bucketId: '7' });
});
