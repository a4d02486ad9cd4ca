/*
 * Checks the channel names, the handlers for live events and the guide, and the route of a message
 * through the socket manager. The handler tests call a handler directly with a message, a dispatch
 * function and a getter for the context, while the last test publishes through the test backend.
 * The live event tests need fake timers, because a start waits ten seconds before it is
 * dispatched.
 */
import { DeviceInfo } from '@/services/dependencyManager';
import { WebSocketManager } from '@/services/realtime';
import { envUpdate } from '@/store/environment/slice';
import { LiveEventActionTypes } from '@/store/liveEvent/actions';
import { createTestStore } from '@/testing/createTestStore';
import { setupApp } from '@/testing/setupApp';
import { pubnubChannels, pubnubConfig, WebSocketHandlers } from '.';

test.each([
  ['production', 'vlk.sandbox_prod_epg_now_playing'],
  ['staging', 'vlk.sandbox_stag_epg_now_playing'],
  ['qa', 'vlk.sandbox_prod_epg_now_playing'],
])('in %s the guide channel is %s', async (environment, channel) => {
  const app = await setupApp();
  app.dispatch(envUpdate(environment));
  // The qa environment has no short name, so it falls back to the production channel.
  expect(pubnubChannels.epg()).toBe(channel);
});

test('a channel name ends with the id, if there is one', async () => {
  await setupApp();
  // The ids 0 and the empty string are falsy and add no suffix. The index that map also passes is
  // ignored, as the function takes one parameter.
  const names = [42, 0, ''].map(pubnubChannels.basketballMatchUp);
  const channel = 'vlk.sandbox_prod_basketball_live_stats';
  expect(names).toEqual([`${channel}_42`, channel, channel]);
});

const { onEPGMessageReceived, onLiveMessageReceived } = WebSocketHandlers;

describe('live event messages', () => {
  const dispatch = jest.fn();
  const getDispatched = () => dispatch.mock.calls.map(([{ type, payload }]) => [type, payload]);
  // The context compares with watched when it is called, so a test can change watched during the
  // delay and see the effect in shouldUpdateContent.
  const receive = (live: boolean) =>
    onLiveMessageReceived({ message: { id: 7, live } }, dispatch, () => id => id === watched);
  let watched = 0;

  // The handlers keep pending starts at module level and nothing here resets them. Each test has
  // to run its starts out, or a later end message for id 7 would dispatch the leftovers.
  beforeEach(() => {
    jest.useFakeTimers();
    dispatch.mockReset();
    watched = 0;
  });
  afterEach(() => jest.useRealTimers());

  test('a start is dispatched after ten seconds, with the context at that time', () => {
    receive(true);
    jest.advanceTimersByTime(9999);
    watched = 7;
    expect(getDispatched()).toEqual([]);
    jest.advanceTimersByTime(1);
    const update = { content: { id: 7, live: true }, shouldUpdateContent: true };
    expect(getDispatched()).toEqual([[LiveEventActionTypes.ADD_EVENT, update]]);
  });

  test('a repeated message does not restart the delay, and counts the event once', () => {
    const store = createTestStore();
    dispatch.mockImplementation(store.dispatch);
    receive(true);
    jest.advanceTimersByTime(6000);
    receive(true);
    // The messages came at 0 and 6000 ms, so their starts run at 10,000 and 16,000 ms. At this
    // point only the first has run; the second is dispatched too, and must update the event
    // without counting it again.
    jest.advanceTimersByTime(4000);
    expect(store.getState().liveEvent.totalResults).toBe(1);
    watched = 7;
    jest.advanceTimersByTime(6000);
    expect(store.getState().liveEvent).toMatchObject({ totalResults: 1, ids: ['LIVE.7'] });
  });

  test.each([null, 'text', { id: {}, live: true }, { id: 7, live: null }])(
    'the malformed message %j is ignored',
    message => {
      onLiveMessageReceived({ message }, dispatch, () => undefined);
      // Waiting out the full delay also catches a start that was wrongly queued.
      jest.advanceTimersByTime(10_000);
      expect(dispatch).not.toHaveBeenCalled();
    },
  );

  test('an event that ends during the delay does not reappear', () => {
    receive(true);
    jest.advanceTimersByTime(5000);
    receive(false);
    // The end message runs the pending start at once and then the removal. Moving past the
    // original ten seconds shows that the old timer does not add the event a second time.
    jest.advanceTimersByTime(20_000);
    expect(getDispatched().map(([type]) => type)).toEqual([
      LiveEventActionTypes.ADD_EVENT,
      LiveEventActionTypes.REMOVE_EVENT,
    ]);
  });
});

test.each([
  ['the channel on screen', '{"programmingInfo":[{"channelId":1},{"channelId":12}]}', 1],
  ['other channels', '{"programmingInfo":[{"channelId":1}]}', 0],
  ['nothing', '{}', 0],
  ['invalid JSON', '<html>', 0],
])('a guide message with %s is dispatched only if it is relevant', (_, message, count) => {
  const dispatch = jest.fn();
  const guide = () => ({ activeChannelId: 12, preferredLocale: 'es_ES' });
  onEPGMessageReceived({ message }, dispatch, () => guide);
  // Without a context the handler returns before it parses, so the expected count comes from the
  // first call alone.
  onEPGMessageReceived({ message }, dispatch, () => undefined);
  expect(dispatch).toHaveBeenCalledTimes(count);
});

test('malformed guide entries do not cost the rest of the message', async () => {
  const channel = (id: number) => ({
    id,
    type: 'LIVE' as const,
    programmingInfo: { channelId: id },
  });
  const app = await setupApp({
    content: { contents: { 'LIVE.1': channel(1), 'LIVE.2': channel(2) } },
  });
  const currentProgramme = { episode: { localisedValues: { en_US: 'News', es_ES: 'Noticias' } } };
  // The null entry and the numeric defaultLocale are the malformed parts.
  const programmingInfo = [
    null,
    { channelId: 1, liveEventId: 1, currentProgramme },
    { channelId: 2, liveEventId: 2, currentProgramme, defaultLocale: 7 },
  ];
  // Only channel 1 is active, but one match is enough for the whole guide to be dispatched, so
  // channel 2 is updated as well.
  const guide = () => ({ activeChannelId: 1, preferredLocale: 'es_ES' });
  onEPGMessageReceived({ message: JSON.stringify({ programmingInfo }) }, app.dispatch, () => guide);
  const updated = { programmingInfo: { currentProgramme: { episode: 'Noticias' } } };
  expect(app.state.content.contents).toMatchObject({ 'LIVE.1': updated, 'LIVE.2': updated });
});

test('a message reaches its handler with the store and the context of its channel', async () => {
  const app = await setupApp();
  await DeviceInfo.init();
  WebSocketManager.setup({ pubnubConfig, dispatch: app.dispatch });
  const received = new Promise(resolve =>
    WebSocketManager.subscribeToChannels({
      news: {
        handler: ({ message }, dispatch, getContext) =>
          resolve([message, dispatch === app.dispatch, getContext()?.(7)]),
      },
    }),
  );
  // This listener returns its argument, so getting 7 back proves that the handler received the
  // context of the news channel.
  WebSocketManager.addEventListener('news', id => id);
  // Repeating the message frees the test from knowing when the subscription becomes active; the
  // promise keeps the first result and ignores later ones.
  const publishing = setInterval(() => app.backend.publish('news', { id: 1 }), 50);
  expect(await received).toEqual([{ id: 1 }, true, 7]);
  clearInterval(publishing);
  WebSocketManager.disconnect();
});
