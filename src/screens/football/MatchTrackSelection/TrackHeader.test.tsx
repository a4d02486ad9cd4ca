/*
 * Checks the choice of tracks as plain data, then renders the header once without a match id,
 * where it must show its notice and not a loader.
 */
import { screen } from '@testing-library/react-native';
import type { ContentItem } from '@/api/contentModel';
import { renderInApp } from '@/testing/renderInApp';
import { getTracks, TrackHeader } from './TrackHeader';

const streams: ContentItem[] = [{ id: 1, type: 'LIVE' }];
const videos: ContentItem[] = [{ id: 2, type: 'VOD' }];

test.each([
  ['LIVE', streams, streams],
  ['PRE_MATCH', streams, streams],
  ['LIVE', [], videos],
  ['FULL_TIME', streams, videos],
] as const)('the tracks of a %s match with the streams %j', (matchStatus, items, tracks) => {
  // `as const` makes the empty list a readonly tuple, and the spread copies it into a mutable
  // array.
  expect(
    getTracks({ matchStatus, events: { items: [...items] }, vods: { items: videos } }),
  ).toEqual(tracks);
});

test('a header without a match does not wait for one', async () => {
  await renderInApp(<TrackHeader componentId="host" />);
  expect(screen.getByText('No highlights available')).toBeVisible();
});
