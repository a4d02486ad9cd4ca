import { DeviceInfo } from '@/services/dependencyManager';
import { WebSocketManager } from '@/services/realtime';
import { envUpdate } from '@/store/environment/actions';
import { LiveEventActionTypes } from '@/store/liveEvent/actions';
import { setupApp } from '@/testing/setupApp';
import { pubnubChannels, pubnubConfig, WebSocketHandlers } from '.';

test.each([
  ['production', 'vlk.sandbox_prod_epg_now_playing'],
  ['staging', 'vlk.sandbox_stag_epg_now_playing'],
  ['qa', 'vlk.sandbox_prod_epg_now_playing'],
])('in %s the guide speaks on %s', async (environment, channel) => {
  const app = await setupApp();
  app.dispatch(envUpdate(environment));
  expect(pubnubChannels.epg()).toBe(channel);
});

test('a channel about one thing has its id', async () => {
  await setupApp();
  const names = [42, 0, ''].map(pubnubChannels.basketballMatchUp);
  const channel = 'vlk.sandbox_prod_basketball_live_stats';
  expect(names).toEqual([`${channel}_42`, channel, channel]);
});

const { onEPGMessageReceived, onLiveMessageReceived } = WebSocketHandlers;

describe('news of events', () => {
  const dispatch = jest.fn();
  const told = () => dispatch.mock.calls.map(([{ type, payload }]) => [type, payload]);
  const receive = (live: boolean) =>
    onLiveMessageReceived({ message: { id: 7, live } }, dispatch, () => id => id === watched);
  let watched = 0;

  beforeEach(() => {
    jest.useFakeTimers();
    dispatch.mockClear();
    watched = 0;
  });
  afterEach(() => jest.useRealTimers());

  test('a start is told after ten seconds, to whoever watches by then', () => {
    receive(true);
    jest.advanceTimersByTime(9999);
    watched = 7;
    expect(told()).toEqual([]);
    jest.advanceTimersByTime(1);
    const notice = { content: { id: 7, live: true }, shouldUpdateContent: true };
    expect(told()).toEqual([[LiveEventActionTypes.ADD_EVENT, notice]]);
  });

  test('an event that ends before that does not come up again', () => {
    receive(true);
    jest.advanceTimersByTime(5000);
    receive(false);
    jest.advanceTimersByTime(20_000);
    expect(told().map(([type]) => type)).toEqual([
      LiveEventActionTypes.ADD_EVENT,
      LiveEventActionTypes.REMOVE_EVENT,
    ]);
  });
});

test.each([
  ['the channel on screen', '{"programmingInfo":[{"channelId":1},{"channelId":12}]}', 1],
  ['other channels', '{"programmingInfo":[{"channelId":1}]}', 0],
  ['nothing', '{}', 0],
  ['what cannot be read', '<html>', 0],
])('the open guide hears of %s', (_, message, count) => {
  const dispatch = jest.fn();
  const guide = () => ({ activeChannelId: 12, preferredLocale: 'es_ES' });
  onEPGMessageReceived({ message }, dispatch, () => guide);
  onEPGMessageReceived({ message }, dispatch, () => undefined);
  expect(dispatch).toHaveBeenCalledTimes(count);
});

test('a message reaches its handler with the store and the context of its channel', async () => {
  const app = await setupApp();
  await DeviceInfo.init();
  WebSocketManager.setup({ pubnubConfig, dispatch: app.dispatch });
  const heard = new Promise(resolve =>
    WebSocketManager.subscribeToChannels({
      news: {
        handler: ({ message }, dispatch, getContext) =>
          resolve([message, dispatch === app.dispatch, getContext()?.(7)]),
      },
    }),
  );
  WebSocketManager.addEventListener('news', id => id);
  const publishing = setInterval(() => app.backend.publish('news', { id: 1 }), 50);
  expect(await heard).toEqual([{ id: 1 }, true, 7]);
  clearInterval(publishing);
  WebSocketManager.disconnect();
});
