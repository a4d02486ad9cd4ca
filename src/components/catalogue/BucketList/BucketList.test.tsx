import '@/testing/measuredLists';
import { act, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type { ContentBucket } from '@/api/contentModel';
import { renderInApp } from '@/testing/renderInApp';
import { waitForRequests } from '@/testing/requests';
import { BucketList } from '.';

const bucket = (differences: Partial<ContentBucket> = {}): ContentBucket => ({
  bucketId: 'row',
  exid: 'row',
  name: 'Finals',
  type: 'LIVE',
  contentList: [{ id: 1, type: 'LIVE', startDate: new Date(2030, 4, 6, 12).getTime() }],
  ...differences,
});

async function draw(props: Partial<ComponentProps<typeof BucketList>>) {
  await renderInApp(<BucketList componentId="home" buckets={[]} {...props} />);
  await act(waitForRequests);
}

test.each<[string, Partial<ContentBucket>, boolean]>([
  ['FINALS', {}, false],
  ['MONDAY MAY 6TH', {}, true],
  ['THE LAST DAY', { rowTypeData: { title: 'The last day' } }, true],
])('a row reads %s', async (title, differences, isSchedule) => {
  await draw({ buckets: [bucket(differences)], isSchedule });
  expect(screen.getByRole('header')).toHaveTextContent(title);
});

test.each([
  ['its next rows', false, undefined],
  ['the next channels of its only guide', true, 'guide'],
])('the end of a section asks for %s', async (_, isBucketListEPGOnly, bucketId) => {
  const fetchNext = jest.fn();
  await draw({
    buckets: [bucket({ bucketId: 'guide', type: 'EPG', contentList: [] })],
    canSectionFetchMore: !isBucketListEPGOnly,
    canBucketFetchMore: id => isBucketListEPGOnly && id === 'guide',
    isBucketListEPGOnly,
    fetchNext,
  });
  expect(fetchNext.mock.calls).toEqual([[{ bucketId }]]);
});
