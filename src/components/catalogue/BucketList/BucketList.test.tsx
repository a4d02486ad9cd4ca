/*
 * Tests the list of buckets in a section: how its rows are titled and when it asks for more data.
 * Each test mounts the list with a partial section and a mock fetchNext, lets pending requests
 * settle, and then looks at the calls. Guides, the buckets of type EPG, page through their own
 * channels, which is why many cases turn on whose next page is requested.
 */
import '@/testing/measuredLists';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ContentBucket } from '@/api/contentModel';
import { SectionProvider } from '@/components/contexts/SectionContext';
import type { SectionData } from '@/components/hooks/useSection';
import { TestIDs } from '@/config/testIDs';
import * as tasks from '@/platform/tasks/index.scripted';
import type { Task } from '@/platform/tasks/types';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { BucketList } from '.';

/**
 * Months count from 0, so this is noon on 6 May 2030, a Monday, in local time. The schedule test
 * depends on that day.
 */
const bucket = (overrides: Partial<ContentBucket> = {}): ContentBucket => ({
  bucketId: 'row',
  exid: 'row',
  name: 'Finals',
  type: 'LIVE',
  contentList: [{ id: 1, type: 'LIVE', startDate: new Date(2030, 4, 6, 12).getTime() }],
  ...overrides,
});

const list = (data: Partial<SectionData>, isSchedule = false) => (
  <SectionProvider section="home" componentId="home" isSchedule={isSchedule}>
    <BucketList data={{ buckets: [], fetch() {}, fetchNext() {}, ...data }} />
  </SectionProvider>
);

/**
 * Settling the requests inside act applies their state updates before a test makes its assertions.
 */
async function renderList(data: Partial<SectionData>, isSchedule = false) {
  const view = await renderInApp(list(data, isSchedule));
  await act(waitForRequests);
  return view;
}

// The same bucket takes its name as title in a normal section and its first item's date in a
// schedule; a title in rowTypeData beats the date.
test.each<[string, Partial<ContentBucket>, boolean]>([
  ['FINALS', {}, false],
  ['MONDAY MAY 6TH', {}, true],
  ['THE LAST DAY', { rowTypeData: { title: 'The last day' } }, true],
])('a row is titled %s', async (title, overrides, isSchedule) => {
  await renderList({ buckets: [bucket(overrides)] }, isSchedule);
  expect(screen.getByRole('header')).toHaveTextContent(title);
});

test.each([
  ['its next rows', false, undefined],
  ['the next channels of its only guide', true, 'guide'],
])('the end of a section requests %s', async (_, isOnlyGuide, bucketId) => {
  const fetchNext = jest.fn();
  // Only one source has more data in each case: the guide if it is alone, otherwise the section.
  const paging = { lastSeen: 'a', moreDataAvailable: isOnlyGuide };
  // A guide's error can also be that of its programmes.
  const failed = { error: true };
  const guide = bucket({ bucketId: 'guide', type: 'EPG', contentList: [], paging, ...failed });
  await renderList({
    buckets: isOnlyGuide ? [guide] : [guide, bucket()],
    canSectionFetchMore: !isOnlyGuide,
    fetchNext,
  });
  // toEqual ignores undefined properties, so the first case expects a call that names no bucket.
  expect(fetchNext.mock.calls).toEqual([[{ bucketId }]]);
});

test('a failed page of channels is retried by a drag, not automatically', async () => {
  const fetchNext = jest.fn();
  const paging = { lastSeen: 'a', moreDataAvailable: true };
  // The added hasNextPageFailed is what stops the automatic request; the error flag alone does
  // not, as the test above shows.
  const failed = { error: true, hasNextPageFailed: true };
  const guide = bucket({ bucketId: 'guide', type: 'EPG', contentList: [], paging, ...failed });
  await renderList({ buckets: [guide], fetchNext });
  expect(fetchNext).not.toHaveBeenCalled();
  fireEvent(screen.getByTestId(TestIDs.SCROLLABLE_LIST), 'scrollBeginDrag', { nativeEvent: {} });
  expect(fetchNext.mock.calls).toEqual([[{ bucketId: 'guide' }]]);
});

test('a queued request is dropped if the next page has been requested meanwhile', async () => {
  const queued: Task[] = [];
  // Tasks are held back instead of run, and the returned cancel function does nothing. A task
  // therefore survives the next render and has to notice by itself that it is outdated.
  const queueTask = jest.spyOn(tasks, 'queueTask').mockImplementation(task => {
    queued.push(task);
    return () => {};
  });
  const data = { buckets: [bucket()], canSectionFetchMore: true, fetchNext: jest.fn() };
  const { rerender } = await renderList(data);
  // Without a queued task, the final assertion would pass without testing anything.
  expect(queued).not.toHaveLength(0);

  // The next page is now being fetched, so the tasks queued before this render must not request it
  // again.
  rerender(list({ ...data, isFetchingNext: true }));
  queueTask.mockRestore();
  for (const task of queued) act(task);
  expect(data.fetchNext).not.toHaveBeenCalled();
});
