/*
 * Tests the guide of a section page against a scripted navigation, the real store and a test
 * backend. Programme times are minutes relative to one `now`, so each title stands for a case:
 * recorded, past, on air, later or without a stream. `open` prepares the app, the realm settings
 * and the navigation root before it renders the guides, and the tests then press buttons and check
 * the store, the overlays, the requests or the realtime subscription.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Provider } from 'react-redux';
import type { ContentBucket, EPGChannelItem } from '@/api/contentModel';
import { SectionProvider, useSectionContext } from '@/components/contexts/SectionContext';
import { AppScreenState } from '@/config/screens';
import { TestIDs } from '@/config/testIDs';
import { buildRootLayout } from '@/navigation';
import { navigation } from '@/platform/navigation/index.scripted';
import { registerScreens } from '@/screens/registerScreens';
import { withProviders } from '@/screens/withProviders';
import { ONE_MINUTE } from '@/services/dates';
import { DeviceInfo } from '@/services/dependencyManager';
import { Subscriber, WebSocketManager } from '@/services/realtime';
import { getStore } from '@/store';
import { pubnubConfig } from '@/store/realtime';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { EPGPlayer } from './EPGPlayer';

registerScreens(Provider, getStore());

/**
 * Read once, so that the expected resumePosition equals the programme's startDate to the
 * millisecond.
 */
const now = Date.now();
/**
 * Start and end are offsets in minutes: -10 and 20 give a programme that began ten minutes ago and
 * has twenty left. The title doubles as the id, which the assertions on programmeId use.
 */
const programme = (episode: string, start: number, end: number, vodId?: number) => ({
  id: episode,
  episode,
  startDate: now + start * ONE_MINUTE,
  endDate: now + end * ONE_MINUTE,
  vodId,
});
/**
 * The defaults put a channel in category 3, and `fields` comes last so that it can override them.
 */
const channel = (channelId: number, fields: Partial<EPGChannelItem>): EPGChannelItem => ({
  id: `3.${channelId}`,
  type: 'EPG',
  categoryId: 3,
  channelId,
  name: `Channel ${channelId}`,
  accessLevel: 'GRANTED',
  programmes: [],
  ...fields,
});
/**
 * Channel 1 is a geoblocked favourite without an eventId, so it has nothing to play even though
 * its programme has a vodId. Channel 2 has stream 7 and one programme for each way a press can
 * end.
 */
const bucket: ContentBucket = {
  bucketId: 'guide',
  exid: 'guide',
  type: 'EPG',
  categories: [
    { categoryId: 0, title: null },
    { categoryId: 3, title: 'Sport' },
  ],
  contentList: [
    channel(1, {
      id: '0.1',
      categoryId: 0,
      favourite: true,
      accessLevel: 'GEOBLOCKED',
      programmes: [programme('No stream', -5, 20, 9)],
    }),
    channel(2, {
      eventId: 7,
      programmes: [
        programme('Recorded', -70, -50, 9),
        programme('Past', -50, -10),
        programme('On air', -10, 20),
        programme('Later', 20, 50),
      ],
    }),
  ],
};

const play = jest.fn();
/**
 * Stands in for the page's player by publishing `play` on the section's playerRef, without which a
 * press on a logo would do nothing.
 */
function InlinePlayer() {
  useImperativeHandle(useSectionContext().playerRef, () => ({ play }));
  return null;
}

const page = (...buckets: ContentBucket[]) => (
  <SectionProvider section="home" componentId="home">
    <InlinePlayer />
    {buckets.map(it => (
      <EPGPlayer key={it.bucketId} bucket={it} />
    ))}
  </SectionProvider>
);

/**
 * The contents are keyed by type and id, matching the videos the guide can open. One hour of
 * catch-up separates "Past", begun 50 minutes ago, from "Recorded", begun 70 minutes ago.
 */
async function open(...buckets: ContentBucket[]) {
  const contents = {
    'LIVE.7': { id: 7, type: 'LIVE', accessLevel: 'GRANTED' },
    'VOD.9': { id: 9, type: 'VOD', accessLevel: 'GRANTED' },
  } as const;
  const app = await setupApp({ content: { contents } });
  await overrideRealm({ epgPlaybackContentStatus: 'ENABLED', epgDvrHoursLive: 1 });
  navigation.reset();
  await navigation.setRoot(buildRootLayout(AppScreenState.APP));
  const wrapper = withProviders(({ children }) => children, Provider, getStore());
  render(page(...buckets), { wrapper });
  return app;
}

/**
 * Cells and logos are both found by their accessible name.
 */
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * The async act lets the promises started by the press settle before the test goes on.
 */
const press = (name: string | RegExp) => act(async () => fireEvent.press(button(name)));

/**
 * What an opened video carries besides its own fields; 3.2 is category 3, channel 2.
 */
const origin = {
  adConfig: { iuLevelFour: 'home' },
  relatedVideoPayload: { type: 'EPG', id: '3.2' },
};

// "Past" resumes the live stream at its start, while "Recorded" falls outside the hour and opens
// its VOD. "Later" has not begun and has no recording, and "No stream" is live on a channel
// without an eventId, so neither opens anything.
test.each([
  ['On air', { id: 7, type: 'LIVE', programmeId: 'On air', resumePosition: undefined }],
  ['Past', { id: 7, type: 'LIVE', programmeId: 'Past', resumePosition: now - 50 * ONE_MINUTE }],
  ['Recorded', { id: 9, type: 'VOD' }],
  ['Later', undefined],
  ['No stream', undefined],
])('a press on the programme "%s" opens %j', async (title, video) => {
  // The pattern ends in a comma because the cell's label continues with the channel name and the
  // times.
  const app = await open(bucket);
  await press(new RegExp(`^${title},`));
  expect(app.state.video.currentVideo).toEqual(
    video && expect.objectContaining({ ...video, ...origin }),
  );
  // Channel 1 is active at first, and only a live video moves the selection to channel 2.
  expect(button('Channel 2').props.accessibilityState.selected).toBe(video?.type === 'LIVE');
});

test('a logo plays its channel inline, and a long press toggles the favourite', async () => {
  const app = await open(bucket);
  expect(screen.getAllByTestId(TestIDs.EPG_CHANNEL_LOCK)).toHaveLength(1);
  expect(screen.getByRole('header', { name: 'Favorites' })).toBeOnTheScreen();
  await press('Channel 1');
  await press('Channel 2');
  // Two logos were pressed but one call is expected, since channel 1 has no stream.
  expect(play.mock.calls).toEqual([
    [{ id: 7, type: 'LIVE', adConfig: { neighbourhood: 'Sport' } }],
  ]);

  fireEvent(button('Channel 1'), 'longPress');
  await waitFor(() =>
    expect(navigation.tree().overlays).toMatchObject([
      { props: { message: 'Removed from Favorites' } },
    ]),
  );
  // The toast appears without waiting for the backend, so the request is awaited separately.
  await act(app.waitForRequests);
  expect(await app.backend.requests()).toContainEqual(
    expect.objectContaining({ path: '/epg/favourite/channel/remove', body: { channels: [1] } }),
  );
});

test('now and next shows the selected channel and opens its stream', async () => {
  const app = await open({ ...bucket, type: 'EPG_NOW_NEXT' });
  expect(screen.getByText('No stream')).toBeOnTheScreen();
  // Channel 1 has a single programme, so there is no next one to show.
  expect(screen.queryByText(/^Next/)).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Channel 2' }));
  expect(screen.getByText('Later')).toBeOnTheScreen();
  await press(/On air/);
  expect(app.state.video.currentVideo).toMatchObject({
    id: 7,
    relatedVideoPayload: origin.relatedVideoPayload,
  });

  // A new object for the same channel, as a refetch would deliver. The panel must show its
  // programme rather than the one in the object that was pressed.
  const refreshed = channel(2, { programmes: [programme('Breaking news', -1, 9)] });
  const contentList = [...bucket.contentList.slice(0, 1), refreshed];
  screen.rerender(page({ ...bucket, type: 'EPG_NOW_NEXT', contentList }));
  expect(screen.getByText('Breaking news')).toBeOnTheScreen();
});

test('a guide that unmounts leaves the other one subscribed', async () => {
  const addContext = jest.spyOn(WebSocketManager, 'addEventListener');
  const unsubscribe = jest.spyOn(Subscriber.prototype, 'unsubscribe');
  await DeviceInfo.init();
  WebSocketManager.setup({ pubnubConfig, dispatch: jest.fn() });
  // Without channel 1, this guide starts with channel 2 active, which tells the two contexts
  // apart.
  const other = { ...bucket, bucketId: 'other', contentList: bucket.contentList.slice(1) };
  await open(bucket, other);

  screen.rerender(page(bucket));
  // Once the other guide is gone, the context registered last must again be that of the first
  // guide, whose active channel is 1.
  expect(addContext.mock.lastCall?.[1]()).toEqual({ activeChannelId: 1, preferredLocale: 'en_US' });
  expect(unsubscribe).not.toHaveBeenCalled();
  screen.unmount();
  expect(unsubscribe).toHaveBeenCalledTimes(1);
});
