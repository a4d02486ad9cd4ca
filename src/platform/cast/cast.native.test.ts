// The device adapter over the real library, with only the library's native modules replaced.
import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { CastEvents, CastPort } from './types';

/**
 * `NativeEventEmitter` expects these two methods on a native module, so each fake gets them as
 * no-ops.
 */
const nativeModule = <Members extends object>(members: Members) => ({
  addListener() {},
  removeListeners() {},
  ...members,
});
/**
 * The constant is the name under which the library listens for the event. Native events arrive
 * through `DeviceEventEmitter`, so a test can send one by emitting `castState` there.
 */
const context = nativeModule({ CAST_STATE_CHANGED: 'castState', getCastState: jest.fn() });
const sessions = nativeModule({ endCurrentSession: jest.fn() });
const client = nativeModule({
  MEDIA_STATUS_UPDATED: 'status',
  getMediaStatus: jest.fn(),
  requestStatus: jest.fn(),
  getStreamPosition: jest.fn(),
  loadMedia: jest.fn(),
  setActiveTrackIds: jest.fn(),
  seek: jest.fn(),
});
// The fakes must be in place before the adapter loads the library, which looks up its native
// modules by these names.
Object.assign(NativeModules, {
  RNGCCastContext: context,
  RNGCSessionManager: sessions,
  RNGCRemoteMediaClient: client,
});

const { cast } = jest.requireActual<{ cast: CastPort }>('./index.tsx');

const HLS = 'application/vnd.apple.mpegurl';
const customData = { eventInfoSerialized: '{"id":7,"type":"VOD"}' };
const FILM = { customData, contentId: 7, title: 'Film', duration: 64, startPosition: 12.5 };

/**
 * Replaces the listeners of one event and returns an array that keeps growing as payloads arrive,
 * so a test can call this first and compare at the end.
 */
function record<Name extends keyof CastEvents>(name: Name) {
  const payloads: CastEvents[Name][] = [];
  cast.emitter.removeAllListeners(name);
  cast.emitter.addListener(name, payload => payloads.push(payload));
  return payloads;
}

// The port lives through all tests. Asking for the state makes sure that the SDK is loaded and its
// listeners are attached; the `notConnected` event then clears the payloads and the load that an
// earlier test left behind. Emitted before the await, the first event would find no listener.
beforeEach(async () => {
  jest.resetAllMocks();
  await cast.getCastState();
  DeviceEventEmitter.emit('castState', 'notConnected');
});

test('a device without Play services has no receivers, and later states arrive as events', async () => {
  context.getCastState.mockResolvedValue(null);
  expect(await cast.getCastState()).toBe('NO_DEVICES_AVAILABLE');
  const states = record('VLK_DEVICES_STATE');
  for (const state of ['connecting', 'connected']) DeviceEventEmitter.emit('castState', state);
  expect(states).toEqual(['CONNECTING', 'CONNECTED']);
});

test.each([
  ['VOD', { startTime: 12.5 }, { streamType: 'buffered', streamDuration: 64 }],
  ['LIVE', {}, { streamType: 'live' }],
] as const)(
  'a %s load has no undefined key, which Android would read',
  async (type, load, media) => {
    await cast.start('https://cdn/7.m3u8', type, HLS, FILM);
    // `toStrictEqual` tells a key set to undefined from a missing one, which `toEqual` would not.
    // `FILM` has a duration and a start position in both cases, so the live case also shows that
    // they are left out.
    expect(client.loadMedia.mock.lastCall[0]).toStrictEqual({
      ...load,
      autoplay: true,
      mediaInfo: {
        ...media,
        contentId: '7',
        contentUrl: 'https://cdn/7.m3u8',
        contentType: HLS,
        metadata: { type: 'generic', title: 'Film', images: [] },
        customData,
      },
    });
  },
);

test('a load reports its first frame and its end once each, and a refusal as a failure', async () => {
  const states = record('VLK_DEVICES_STATE');
  client.getMediaStatus.mockResolvedValue({ playerState: 'buffering' });
  await cast.start('https://cdn/7.m3u8', 'VOD', HLS, FILM);
  const finished = { playerState: 'idle', idleReason: 'finished' };
  // The first `playing` after a load gives both STARTED and PLAYING. The second `finished` gives
  // nothing, because a final state is only reported when it differs from the last one.
  for (const status of [{ playerState: 'playing' }, finished, finished]) {
    DeviceEventEmitter.emit('status', status);
  }
  client.loadMedia.mockRejectedValue(new Error('No session'));
  await cast.start('https://cdn/7.m3u8', 'VOD', HLS, FILM);
  expect(states.join(' ').replaceAll('VIDEO_', '')).toBe(
    'STARTING BUFFERING STARTED PLAYING ENDED STARTING FAILED',
  );
});

test('a resumed session reports its item, its tracks and its live window', async () => {
  const items = record('VLK_SESSION_MANAGER_QUEUED_ITEMS');
  const status = {
    playerState: 'paused',
    activeTrackIds: [2],
    liveSeekableRange: { startTime: 100, endTime: 400 },
    mediaInfo: {
      customData,
      mediaTracks: [
        { id: 1, type: 'audio', name: 'English', language: 'en' },
        { id: 2, type: 'text', name: null, language: null },
      ],
    },
  };
  // Until a status has been requested the client has none, as after a launch into a running
  // session.
  client.requestStatus.mockImplementation(async () =>
    client.getMediaStatus.mockResolvedValue(status),
  );
  expect(await cast.getQueuedItem()).toBe(customData.eventInfoSerialized);
  // A further request would now reject, so the next line passes only if the known status is used
  // without asking again.
  client.requestStatus.mockRejectedValue(new Error('REPLACED'));
  expect(await cast.getQueuedItem()).toBe(customData.eventInfoSerialized);
  client.getStreamPosition.mockResolvedValue(250);
  DeviceEventEmitter.emit('status', status);
  // Each payload is itself an array with one item, hence the double brackets. There is a single
  // payload because `getQueuedItem` returns its result without emitting.
  expect(items).toEqual([[customData.eventInfoSerialized]]);
  expect(await cast.getActiveTracks()).toEqual([{ id: 2, type: 'TEXT', name: '', language: '' }]);
  // The position of 250 lies inside the window from 100 to 400; a window without length would give
  // undefined.
  expect(await cast.getProgress()).toEqual({ position: 250, start: 100, end: 400 });
});

test('commands use seconds and numeric ids, and a disconnect stops the receiver', async () => {
  // The seek leaves out `relative`, which defaults to true, so -30,000 ms becomes a jump 30
  // seconds back.
  await cast.seek(-30_000);
  await cast.setActiveTracks(['1', 2]);
  await cast.disconnect();
  expect(client.seek).toHaveBeenCalledWith({ position: -30, relative: true });
  expect(client.setActiveTrackIds).toHaveBeenCalledWith([1, 2]);
  expect(sessions.endCurrentSession).toHaveBeenCalledWith(true);
});
