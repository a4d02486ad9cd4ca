import '@/testing/measuredLists';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { ContentItem, EPGChannelItem } from '@/api/contentModel';
import { TestIDs } from '@/config/testIDs';
import { backend } from '@/testing/backend';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { SectionList, SectionListPure } from '.';

async function renderGrid(props: Partial<ComponentProps<typeof SectionListPure>>) {
  await renderInApp(<SectionListPure componentId="list" buckets={[]} {...props} />);
  await act(waitForRequests);
}

test('each item gets the card for its type, and channels get none', async () => {
  const channel: EPGChannelItem = {
    id: '1.2',
    type: 'EPG',
    title: 'Channel',
    name: 'Channel',
    categoryId: 1,
    channelId: 2,
    programmes: [],
  };
  const contentList: ContentItem[] = [
    { id: 1, type: 'VOD_VIDEO', title: 'Film', duration: 60 },
    channel,
    { id: 2, type: 'LIVE_EVENT', title: 'Match', live: true },
    { id: 3, type: 'PLAYLIST', title: 'Box set', vodCount: 2 },
    { id: 4, type: 'DATA_FEED', title: 'News', pubDate: '1970-01-01T12:00:00Z' },
    { id: 5, type: 'SECTION_LINK', title: 'Shelf', sectionName: 'shelf' },
  ];
  await renderGrid({ buckets: [{ contentList }] });
  const cards = screen.getAllByRole('button');
  expect(cards.map(({ props }) => [props.testID, props.accessibilityLabel])).toEqual([
    ['VOD_VIDEO-0', 'Film, 01m 00s'],
    ['LIVE_EVENT-2', 'Match, Live'],
    ['PLAYLIST-3', 'Box set, 2 videos'],
    ['DATA_FEED-4', 'News, 01/01/1970'],
    ['SECTION_LINK-5', 'Shelf'],
  ]);
});

test.each([
  ['with a next page requests it', { lastSeen: 'a', moreDataAvailable: true }, {}, 1],
  ['on its last page requests nothing', { lastSeen: 'a', moreDataAvailable: false }, {}, 0],
  [
    'with paging turned off requests nothing',
    { lastSeen: 'a', moreDataAvailable: true },
    { shouldFetchMore: false },
    0,
  ],
  ['without paging info requests nothing', undefined, {}, 0],
])('a list %s', async (_, paging, overrides, calls) => {
  const fetchNext = jest.fn();
  const contentList: ContentItem[] = [{ id: 1, type: 'VOD' }];
  const bucket = { bucketId: 'all', type: 'VOD', contentList, paging } as const;
  await renderGrid({ buckets: [paging ? bucket : { contentList }], fetchNext, ...overrides });
  expect(fetchNext.mock.calls).toEqual(Array(calls).fill(['all']));
});

test('a failed first page and a failed next page each offer a retry', async () => {
  const respond = (response: object) =>
    backend.override('GET', '/content/films', { ...response, times: 1 });
  const page = (id: number, moreDataAvailable: boolean) => {
    const contentList = [{ id, type: 'VOD', title: `Film ${id}` }];
    return {
      exid: 'all',
      type: 'VOD_VIDEO',
      contentList,
      paging: { lastSeen: id, moreDataAvailable },
    };
  };
  const retry = async () => {
    fireEvent.press(await screen.findByRole('button', { name: /retry/i }));
    await act(waitForRequests);
  };
  await respond({ status: 500 });
  await renderInApp(<SectionList componentId="list" section="films" />);
  await act(waitForRequests);

  await respond({ body: { buckets: [page(1, true)] } });
  await backend.override('GET', '/content/films/bucket/all', { status: 500, times: 1 });
  await retry();
  await screen.findByText('Sorry, something went wrong.');
  expect(screen.queryByTestId(TestIDs.LOADER)).toBeNull();

  // The same cursor again would otherwise be requested without end.
  await backend.override('GET', '/content/films/bucket/all', { body: page(1, true), times: 1 });
  await retry();
  expect(screen.getByText('Sorry, something went wrong.')).toBeOnTheScreen();

  await backend.override('GET', '/content/films/bucket/all', { body: page(2, false), times: 1 });
  await retry();
  expect(await screen.findByText('Film 2')).toBeOnTheScreen();
});
