/*
 * Runs the real engine component on top of a fake `react-native-video` player. A test sends player
 * events by calling the props that the engine passed to the fake, then checks the new props, the
 * calls on the player's handle and what the engine reports to its owner. The same tests run for
 * iOS and Android, and branch on `isIOS` where the two players differ. Time is faked from a fixed
 * date, except in the analytics test.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { settings } from '@/config/settings';
import { appState } from '@/platform/appState/index.scripted';
import type { EngineEvent, EngineSource, VideoEngineHandle } from './types';

const mockSeek = jest.fn();
const mockPause = jest.fn();
const mockResume = jest.fn();
// Jest hoists this call above the imports, and lets the factory use outer variables only if their
// names start with `mock`. React is therefore required inside it. The fake passes its props to a
// host element, where `getVideo` finds them.
jest.mock('react-native-video', () => {
  const { createElement, useImperativeHandle } = jest.requireActual('react');
  function Video({ ref, ...props }: { ref: unknown }) {
    useImperativeHandle(ref, () => ({ seek: mockSeek, pause: mockPause, resume: mockResume }));
    return createElement('Video', { ...props, testID: 'video' });
  }
  const SelectedTrackType = { DISABLED: 'disabled', INDEX: 'index', LANGUAGE: 'language' };
  return { __esModule: true, default: Video, SelectedTrackType };
});

const { VideoEngine } = jest.requireActual<typeof import('.')>('./index.tsx');

const isIOS = Platform.OS === 'ios';
const NOW = Date.UTC(2026, 0, 1);
/**
 * The two players report errors in different shapes: a numeric `code` on iOS, and a string
 * `errorCode` on Android.
 */
const offline = { error: isIOS ? { code: -1009 } : { errorCode: '22001' } };
const notFound = { error: isIOS ? { code: -1100 } : { errorCode: '22004' } };

/**
 * Read again for each use, because a render replaces the props and their callbacks.
 */
const getVideo = () => screen.getByTestId('video').props;
const send = (name: string, data?: object) => act(() => getVideo()[name](data));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function load(data: object = {}) {
  send('onLoad', { currentTime: 0, duration: 600, audioTracks: [], textTracks: [], ...data });
}

/**
 * Reports that playback runs before it reports the position, as most tests need both.
 */
function playAt(currentTime: number, data: object = {}) {
  send('onPlaybackStateChanged', { isPlaying: true });
  send('onProgress', { currentTime, playableDuration: 0, seekableDuration: 600, ...data });
}

/**
 * Collects what the engine reports. `getState` and `getProgress` read the last call, so they throw
 * if nothing has been reported yet.
 */
function mount(source: Partial<EngineSource> = {}) {
  const ref = createRef<VideoEngineHandle>();
  const events: EngineEvent[] = [];
  const [onStateChange, onProgress] = [jest.fn(), jest.fn()];
  render(
    <VideoEngine
      {...{ ref, onStateChange, onProgress }}
      source={{ id: '1', uri: 'https://cdn.test/a.m3u8', ...source }}
      onEvent={event => events.push(event)}
    />,
  );
  return {
    // `void` discards the command's result, which keeps `act` synchronous.
    run: (command: (handle: VideoEngineHandle) => void) =>
      act(() => void (ref.current && command(ref.current))),
    events,
    getEventTypes: () => events.map(({ type }) => type),
    getState: () => onStateChange.mock.lastCall[0],
    getProgress: () => onProgress.mock.lastCall[0],
  };
}

// The mocked player functions are shared by the whole file, so their calls are cleared before each
// test.
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('it starts at the position and on the audio language, and replays after the end', () => {
  const engine = mount({ startPosition: 12.5, audioLanguage: 'spa' });
  // The engine takes seconds and the player's source takes milliseconds: 12.5 becomes 12,500.
  expect(getVideo().source.startPosition).toBe(12_500);
  load({
    audioTracks: [
      { index: 0, language: 'en', selected: true },
      { index: 1, language: 'es' },
    ],
  });
  // The three-letter `spa` has to match the track marked `es`, although the stream selected the
  // English one.
  expect(getVideo().selectedAudioTrack).toEqual({ type: 'index', value: 1 });

  playAt(600);
  send('onEnd');
  engine.run(handle => handle.play());
  expect(mockSeek).toHaveBeenCalledWith(0);
  expect(getVideo().paused).toBe(false);
  expect(engine.getEventTypes()).toEqual(['loaded', 'started', 'ended']);
});

test('subtitles in the stream are named and selected by what each platform understands', () => {
  const engine = mount();
  // The expected state below has no title on either platform, so both an empty title and Android's
  // numbered one must be dropped.
  const titles = isIOS ? ['', ''] : ['Track 1', 'Track 2'];
  load({
    textTracks: ['en', 'es'].map((language, index) => ({ index, language, title: titles[index] })),
  });
  expect(engine.getState().textTracks[1]).toEqual({ id: '1', language: 'es' });
  engine.run(handle => handle.selectTextTrack('1'));
  expect(getVideo().selectedTextTrack).toEqual(
    isIOS ? { type: 'index', value: 1 } : { type: 'language', value: 'es' },
  );
});

test('a live stream has a steady timeline, seeks by date and returns from behind its window', () => {
  const engine = mount({ isLive: true });
  // The player gives the date of the current frame in seconds on iOS and in milliseconds on
  // Android.
  const at = (date: number) => ({
    seekableDuration: 300,
    currentPlaybackTime: isIOS ? date / 1000 : date,
  });
  load();
  playAt(290, at(NOW));
  wait(20_000);
  // Android's time is relative to the window, which has moved by 20 s.
  playAt(isIOS ? 310 : 290, at(NOW + 20_000));
  expect(engine.getProgress()).toMatchObject({ position: 310, date: NOW + 20_000 });

  // The target is 120 s before the last reported date, so its steady position is 310 - 120 = 190.
  // Android's window has moved by 20 s, which leaves 170 for its player.
  engine.run(handle => handle.seekToDate(NOW - 100_000));
  expect(mockSeek).toHaveBeenLastCalledWith(isIOS ? 190 : 170);

  // The picture stays at the same date while 400 s pass. iOS still reports 190, but on Android the
  // position falls from 170 to -230.
  wait(400_000);
  playAt(isIOS ? 190 : -230, at(NOW - 100_000));
  // Playback was at 290 at `NOW`, and 420 s have passed since, so the return goes to 710. Android
  // subtracts the 420 s that its window has moved, and gets 290 again.
  expect(mockSeek).toHaveBeenLastCalledWith(isIOS ? 710 : 290);
  expect(engine.getEventTypes()).toContain('behindLiveWindow');

  // Android keeps reporting while it is paused.
  if (!isIOS) return;
  send('onSeek');
  playAt(710, at(NOW + 420_000));
  engine.run(handle => handle.pause());
  // No player event arrives during this wait. The end of the seekable range must still grow with
  // the clock, from 710 to 740, while the position stays.
  wait(30_000);
  expect(engine.getProgress()).toMatchObject({ position: 710, seekable: { end: 740 } });
});

test('a short loss of network recovers at the same position, and a long one fails', () => {
  const engine = mount();
  load();
  playAt(42);
  send('onError', offline);
  expect(engine.getState()).toMatchObject({ status: 'ready', isBuffering: true });
  // After the wait, the source must carry the last position, 42 s, as its start in milliseconds.
  wait(2000);
  expect(getVideo().source.startPosition).toBe(42_000);
  load();
  expect(engine.getState().isBuffering).toBe(false);
  expect(engine.getEventTypes()).not.toContain('error');

  // Fifteen errors, two seconds apart, with no load between them add up to 30 s offline.
  for (let elapsed = 0; elapsed < 30_000; elapsed += 2000) {
    send('onError', offline);
    wait(2000);
  }
  expect(engine.events.at(-1)).toMatchObject({ type: 'error', error: { kind: 'network' } });
  // A timer left here would mean that the engine still tries to recover after it has reported the
  // failure.
  expect(jest.getTimerCount()).toBe(0);
});

test('a missing source fails at once', () => {
  const engine = mount();
  // No time passes before the check, and the array must match in length, so this error gets no
  // retry.
  send('onError', notFound);
  expect(engine.events).toMatchObject([{ type: 'error', error: { kind: 'source' } }]);
});

test('an ad blocks seeks and progress, and is dropped when it hangs', () => {
  const engine = mount({ adTagUrl: 'https://ads.test/vast' });
  expect(getVideo().source.ad).toEqual({ type: 'csai', adTagUrl: 'https://ads.test/vast' });
  load();
  send('onReceiveAdEvent', { event: 'STARTED' });
  // This progress belongs to the ad, so the content's position stays at 0 below.
  playAt(3);
  engine.run(handle => handle.seekTo(100));
  expect(mockSeek).not.toHaveBeenCalled();
  expect(engine.getProgress().position).toBe(0);

  send('onReceiveAdEvent', { event: 'AD_BUFFERING' });
  // The player sends no further ad event. The engine itself has to remove the ad from the source
  // and report `adEnded`.
  wait(8000);
  expect(getVideo().source.ad).toBeUndefined();
  expect(engine.getEventTypes()).toEqual(['loaded', 'adStarted', 'adEnded']);
});

test('a slow ad is not a pause, a paused one can resume, and the content follows it', () => {
  const engine = mount({ adTagUrl: 'https://ads.test/vast' });
  const sendAdEvent = (event: string) => send('onReceiveAdEvent', { event });
  load();
  playAt(0.1);
  sendAdEvent('LOADED');
  if (!isIOS) sendAdEvent('CONTENT_PAUSE_REQUESTED');
  // The content stops before the ad has started. Two seconds without playback must not turn into a
  // pause here.
  send('onPlaybackStateChanged', { isPlaying: false });
  wait(2000);
  expect(getVideo().paused).toBe(false);

  sendAdEvent('STARTED');
  // Unlike the stop above, an explicit `PAUSED` event does count, and `play` has to undo it.
  sendAdEvent('PAUSED');
  expect(getVideo().paused).toBe(true);
  engine.run(handle => handle.play());
  sendAdEvent('COMPLETED');
  if (!isIOS) sendAdEvent('CONTENT_RESUME_REQUESTED');
  playAt(5);
  expect(engine.getProgress().position).toBe(5);
});

test('a server-side stream requests new parameters after its programme and reloads with them', () => {
  // The programme ends at the current time, given in seconds, so the first playback already calls
  // for new parameters.
  const ima = { assetKey: 'key', adTagParameters: { iu: '/old' }, endDate: NOW / 1000 };
  const engine = mount({ isLive: true, ima });
  expect(getVideo().source.ad).toMatchObject({ type: 'ssai', streamType: 'live', assetKey: 'key' });
  load();
  playAt(10);
  expect(engine.getEventTypes()).toContain('adParametersRequired');
  engine.run(handle => handle.replaceAdTagParameters({ iu: '/new' }));
  engine.run(handle => handle.retry());
  // iOS takes the parameters as an object and Android as an encoded query string. The fallback URL
  // carries them on both.
  expect(getVideo().source.ad).toMatchObject({
    adTagParameters: isIOS ? { iu: '/new' } : { adTagParameters: '?iu=%2Fnew' },
    fallbackUri: 'https://cdn.test/a.m3u8?iu=%2Fnew',
  });
});

test('a server-side stream starts at the position, and plays from its own URL if it cannot open', () => {
  const ima = { contentSourceId: '1', videoId: '2' };
  const engine = mount({ ima, startPosition: 42 });
  load();
  // Here the start position is applied by a seek, in seconds, once the stream has loaded.
  expect(mockSeek).toHaveBeenCalledWith(42);

  engine.run(handle => handle.pause());
  // The stream has loaded, so 15 s without progress is only a pause and must not trigger the
  // fallback.
  wait(15_000);
  expect(getVideo().source.ad).toMatchObject({ type: 'ssai', streamType: 'vod' });

  engine.run(handle => handle.retry());
  // No load follows the retry, so the same 15 s now count as a failure to open.
  wait(15_000);
  expect(getVideo().source).toMatchObject({ uri: 'https://cdn.test/a.m3u8', ad: undefined });
});

test('the system can pause and play, but a stall or a slow seek is not a pause', () => {
  const engine = mount();
  load();
  playAt(1);
  send('onPlaybackStateChanged', { isPlaying: false });
  send('onBuffer', { isBuffering: true });
  wait(1000);
  expect(engine.getState().isPaused).toBe(false);

  send('onBuffer', { isBuffering: false });
  playAt(2);
  engine.run(handle => handle.seekTo(100));
  // The seek to 100 is still open, as `onSeek` has not arrived, so this stop is part of it.
  send('onPlaybackStateChanged', { isPlaying: false });
  wait(1000);
  expect(engine.getState().isPaused).toBe(false);

  send('onSeek');
  playAt(100);
  // With no stall and no open seek, the same event now means that the system paused the video.
  send('onPlaybackStateChanged', { isPlaying: false });
  wait(1000);
  // A report of playback at the unchanged position does not lift the pause. It ends once time has
  // passed and the position reaches 101.
  playAt(100);
  expect(engine.getState().isPaused).toBe(true);
  wait(1000);
  send('onProgress', { currentTime: 101, playableDuration: 0, seekableDuration: 600 });
  expect(engine.getState().isPaused).toBe(false);
});

test('in the background only a video that plays there can be paused by the system', () => {
  const engine = mount();
  const stopIn = (state: 'active' | 'background') => {
    act(() => appState.change(state));
    send('onPlaybackStateChanged', { isPlaying: false });
    wait(1000);
    return engine.getState().isPaused;
  };
  load();
  playAt(1);
  expect(stopIn('background')).toBe(false);
  send('onPictureInPictureStatusChanged', { isActive: true });
  expect(stopIn('background')).toBe(true);
  // The app state is shared by the tests in this file, so it is put back.
  act(() => appState.change('active'));
});

if (!isIOS) {
  test('Android reports the content after an ad', () => {
    mount({ adTagUrl: 'https://ads.test/vast' });
    send('onReceiveAdEvent', { event: 'CONTENT_PAUSE_REQUESTED' });
    send('onReceiveAdEvent', { event: 'CONTENT_RESUME_REQUESTED' });
    playAt(0);
    expect([mockPause, mockResume].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  });

  test('Android pauses for a phone call, and cannot play during one', () => {
    const engine = mount();
    const isPausedAfter = (hasAudioFocus: boolean) => {
      send('onAudioFocusChanged', { hasAudioFocus });
      send('onPlaybackStateChanged', { isPlaying: hasAudioFocus });
      return engine.getState().isPaused;
    };
    load();
    playAt(1);
    // The calls run in order on one engine: focus is lost, regained and lost again. The two losses
    // account for the two pauses below.
    expect([false, true, false].map(isPausedAfter)).toEqual([true, false, true]);
    expect(mockPause).toHaveBeenCalledTimes(2);

    // Focus is still missing after the last call above, so this command must not leave the video
    // playing.
    engine.run(handle => handle.play());
    wait(1000);
    expect(engine.getState().isPaused).toBe(true);
  });

  test('Android stays paused on return if another app took the audio in the background', () => {
    mount();
    load();
    playAt(1);
    act(() => appState.change('background'));
    send('onAudioFocusChanged', { hasAudioFocus: false });
    expect(mockPause).toHaveBeenCalledTimes(1);
    // The regained focus arrives while the app is still in the background, and must not resume the
    // player.
    send('onAudioFocusChanged', { hasAudioFocus: true });
    expect(mockResume).not.toHaveBeenCalled();
    act(() => appState.change('active'));
  });
}

test('a view reaches the quality analytics collector', async () => {
  // The request to the collector is real, and would not get its timeouts and polling from a
  // stopped clock.
  jest.useRealTimers();
  // The title names the platform, so that the run for one platform does not match the views of the
  // other.
  mount({ muxData: { envKey: 'key', videoTitle: `On ${Platform.OS}` } });
  load();
  playAt(1);
  // Unmounting ends the view, which the collector must receive as `viewend`.
  screen.unmount();

  const [host] = settings.videoAnalyticsHost.split('/');
  await waitFor(async () => {
    const batches = await (await fetch(`http://${host}/__dev/video-analytics`)).text();
    // `.` does not match a line break, so the title and both events must be on one line, in this
    // order.
    expect(batches).toMatch(new RegExp(`On ${Platform.OS}.*"playing".*"viewend"`));
  });
});
