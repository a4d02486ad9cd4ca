/*
 * Exercises the whole player through its rendered controls, its callbacks and its ref, with a
 * scripted engine in place of real playback and a scripted backend behind the requests. Each test
 * calls show(), moves the engine with start, advance, setState or emit inside act, and then checks
 * the screen, the engine's commands or the callbacks. Timers are faked, so time passes only
 * through wait(), while settle() lets pending requests finish. The engine gives a video 600
 * seconds unless start() is told otherwise, and many expected positions follow from that.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, Profiler } from 'react';
import { Provider } from 'react-redux';
import type { ContentItem } from '@/api/contentModel';
import { settings } from '@/config/settings';
import { back } from '@/platform/back/index.scripted';
import { keepAwake } from '@/platform/keepAwake/index.scripted';
import { scriptedEngine } from '@/platform/videoEngine/index.scripted';
import { withProviders } from '@/screens/withProviders';
import { http } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import type { PlayerSource } from '@/services/player';
import { en_US } from '@/services/translations/en_US';
import { getStore } from '@/store';
import { LanguageActionTypes } from '@/store/language/actions';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import type { PlayerCommands } from '../PlayerView';
import type { VideoPlayerProps } from './types';
import { VideoPlayer } from './VideoPlayer';

/**
 * Requests to this URL are the ones that the overrides for POST /beacon/prod answer.
 */
const BEACON_URL = `${settings.playback.beaconUrl.production}/prod`;
/**
 * Months count from zero in Date.UTC, so this is 2030-01-01T12:00:00Z. The live test maps its
 * positions to this moment.
 */
const NOON = Date.UTC(2030, 0, 1, 12);

/**
 * The fields replace whole top-level values: a test that passes its own config must pass all of
 * it, because nothing is merged deeper.
 */
const createSource = (fields: Partial<PlayerSource> = {}): PlayerSource => ({
  id: '1001',
  uri: 'https://cdn.example/a.m3u8',
  type: 'VOD',
  title: 'THE RIDGE',
  titleInfo: { title: 'The Ridge', description: '', external: false },
  partialVideoInformation: { title: 'The Ridge' },
  subtitles: [],
  progressUpdateInterval: 6,
  config: {
    beacon: { url: BEACON_URL, authUrl: '' },
    muxData: {
      envKey: '',
      subPropertyId: '',
      playerName: '',
      videoId: '1001',
      videoStreamType: 'on-demand',
      videoIsLive: false,
      viewerUserId: '',
    },
  },
  ...fields,
});

let app: Awaited<ReturnType<typeof setupSignedInApp>>;

beforeEach(async () => {
  app = await setupSignedInApp();
  app.dispatch({ type: LanguageActionTypes.BUILT_IN_LABELS_LOADED, labels: en_US });
  // Faked only after the setup, whose awaited work needs real timers. The three exceptions stay
  // real so that promises and requests can still complete while the clock stands still.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});

afterEach(async () => {
  // Unmounting comes first because leaving the player can send a request, such as the one that
  // saves the position. That request must end before the next test replaces app.
  cleanup();
  await app.waitForRequests();
  jest.useRealTimers();
});

async function show(props: Partial<VideoPlayerProps> = {}) {
  const ref = createRef<PlayerCommands>();
  const onCommit = jest.fn();
  // A change is laid over the props given to show(), not over earlier changes. After update({ a })
  // and update({ b }), only b is in force, so a test must repeat what it wants to keep. An
  // explicit undefined also wins over the defaults.
  const element = (change?: Partial<VideoPlayerProps>) => (
    <Profiler id="player" onRender={onCommit}>
      <VideoPlayer
        ref={ref}
        source={createSource()}
        partialVideoInformation={{ description: 'Eleven mornings.' }}
        width={400}
        height={225}
        selectedLanguage="en_US"
        translations={en_US}
        theme={{
          colors: { accentColor: '#FF0000' },
          fonts: { primaryFontName: 'A', secondaryFontName: 'B', tertiaryFontName: 'C' },
        }}
        {...props}
        {...change}
      />
    </Profiler>
  );
  render(element(), { wrapper: withProviders(({ children }) => children, Provider, getStore()) });
  await settle();
  const update = (change: Partial<VideoPlayerProps>) => screen.rerender(element(change));
  return { ref, update, onCommit };
}

/**
 * Reads app at the time of the call, since beforeEach assigns a new one for each test. Running
 * inside act applies the state updates that the responses cause.
 */
const settle = () => act(app.waitForRequests);
/**
 * A function and not a constant, because a new load can put another engine in place. A test that
 * compares engines has to store the first one.
 */
const engine = () => scriptedEngine.current;
const button = (name: string | RegExp) => screen.queryByRole('button', { name });
/**
 * Unlike button(), which gives null, this throws when nothing matches, so each press also proves
 * that the control is there. Case matters in a string name: 'LIVE' and 'Live' are different
 * badges.
 */
const press = (name: string | RegExp, role = 'button', nativeEvent = {}) =>
  fireEvent.press(screen.getByRole(role, { name }), { nativeEvent });

/** In steps, so that effects can set their next timers. */
async function wait(seconds: number) {
  // wait(10) makes 40 steps of 250 ms, with effects flushed after each one. A single jump of 10
  // seconds would miss timers that are set only in response to earlier ones.
  for (let step = 0; step < seconds * 4; step++)
    await act(async () => jest.advanceTimersByTime(250));
}

test('controls fade while playing and stay while paused; hidden, progress renders nothing', async () => {
  const onVideoPaused = jest.fn();
  const { onCommit } = await show({ onVideoPaused });
  expect(keepAwake.isHeld()).toBe(true);
  act(() => engine().start());
  press('Pause');
  // Twice as long as the 5 seconds that suffice to hide the controls further down. The press on
  // Play then fails if a paused player hides them.
  await wait(10);
  press('Play');
  expect(onVideoPaused.mock.calls).toEqual([[{ isPaused: true }], [{ isPaused: false }]]);

  // Buffering has to hold the controls up as pausing does. The same 5-second wait is made with and
  // without it, so the flag is the only difference.
  act(() => engine().setState({ isBuffering: true }));
  await wait(5);
  expect(button('Pause')).toBeTruthy();
  act(() => engine().setState({ isBuffering: false }));
  await wait(5);
  expect(button('Pause')).toBeNull();
  // Cleared once the controls are gone, so that only commits caused by the next five seconds of
  // playback would count.
  onCommit.mockClear();
  act(() => engine().advance(5));
  expect(onCommit).not.toHaveBeenCalled();

  press('Player controls');
  // The first press brings the controls up. The second, from a mouse, must not take them away
  // again, or the Forward button would not be found a second later.
  press('Player controls', 'button', { pointerType: 'mouse' });
  await wait(1);
  press('Forward 10 seconds');
  // Playback has advanced 5 seconds and the button adds 10, hence 0:15.
  expect(screen.getByText('0:15')).toBeTruthy();
  screen.unmount();
  expect(keepAwake.isHeld()).toBe(false);
});

test('reports progress for every six seconds played, and saves the position on leaving', async () => {
  const onVideoProgress = jest.fn();
  const { ref } = await show({ onVideoProgress });
  // After 13 seconds the position jumps to 30 and playback goes on to 32. The jump itself must not
  // count as time played.
  act(() => {
    engine().start({}, { duration: 64 });
    engine().advance(13);
    ref.current?.seekTo(30);
    engine().advance(2);
  });
  // With an interval of 6, the 13 seconds give reports at 6 and 12. One second is then left over,
  // and the 2 seconds after the seek do not complete another interval.
  expect(onVideoProgress.mock.calls.map(([{ currentTime }]) => currentTime)).toEqual([6, 12]);
  await settle();
  screen.unmount();
  // The unmount sends the position, and the read below must not overtake that request.
  await settle();
  const { parsedData: video } = await http().get<Required<ContentItem>>('/vod/1001');
  // Comparing shares of the duration keeps the check independent of the unit in which the backend
  // stores both values. Here it is 32 / 64 = 0.5.
  expect(video.watchProgress / video.duration).toBeCloseTo(32 / 64);
});

test('loads again only for another URI, and then continues at the same position', async () => {
  const [onVideoError, onRequestReload] = [jest.fn(), jest.fn()];
  const source = createSource({ adTagUrl: 'https://ads.example' });
  const { update } = await show({ source, onVideoError, onRequestReload });
  const first = engine();
  act(() => {
    first.start();
    first.advance(20);
  });
  // Same URI in a new source object with another resumePosition: the engine must be the very same
  // one, or playback would start over whenever the owner renders a fresh object.
  update({ source: { ...source, resumePosition: 3 } });
  expect(engine()).toBe(first);

  act(() => first.fail());
  expect(onVideoError.mock.calls[0][0].error.errorException).toBe(500);
  update({ source: { ...source, uri: 'https://other.example/a.m3u8' } });
  // The new load starts from the 20 seconds reached, not from a resumePosition, and drops the ad
  // tag so that the viewer does not get the opening ad again.
  expect(engine().source).toMatchObject({ startPosition: 20, adTagUrl: undefined });
  expect(button('Tap to retry')).toBeNull();

  act(() => engine().fail('network'));
  press('Tap to retry');
  // This retry stays within the engine, so the owner is not asked for anything.
  expect(engine().commands).toEqual([['retry']]);
  expect(onRequestReload).not.toHaveBeenCalled();

  const error = { kind: 'network', code: 'timeout', message: 'An expired live URL' } as const;
  // The state and the event are set separately here, which lets the test supply its own code and
  // message.
  act(() => {
    engine().setState({ status: 'failed' });
    engine().emit({ type: 'error', error });
  });
  press('Tap to retry');
  // This time the press goes to the owner, who can answer with another source.
  expect(onRequestReload).toHaveBeenCalledTimes(1);
});

test('a source without a URI shows a message and the way back', async () => {
  // The explicit undefined overrides the default source in show().
  await show({ source: undefined });
  expect(screen.getByText(en_US.errorLoadingVideo)).toBeTruthy();
  expect(button('Back')).toBeTruthy();
});

describe('beacons', () => {
  // The backend belongs to one test's app, so the count starts afresh each time. The rows that
  // expect 0 also show that signing in causes no refresh.
  const countRefreshes = async () =>
    (await app.backend.requests()).filter(({ path }) => path === '/token/refresh').length;

  // The last column is the number of token refreshes: 401 and 404 are tried again once with a new
  // token before playback stops, while 403 and 409 are final at once.
  test.each([
    [401, en_US.youreNotAllowedVideoForbidden, 1],
    [403, en_US.youreNotAllowedVideoForbidden, 0],
    [404, en_US.pleaseTryAgainVideoError, 1],
    [409, en_US.toWatchHereCloseOtherSessionsMobileVersion, 0],
  ])('a refusal with code %i stops playback', async (code, text, refreshes) => {
    const onVideoError = jest.fn();
    // No override is needed: the id, such as 9401, makes the backend refuse with that code. The
    // engine is never started, so the beacon sent with the load is enough to cause the error.
    await show({ source: createSource({ id: `9${code}` }), onVideoError });
    expect(onVideoError.mock.calls.map(([{ error }]) => error.errorException)).toEqual([code]);
    expect(screen.getByText(text)).toBeTruthy();
    // The engine's view has to be gone altogether, not just paused behind the message.
    expect(screen.queryByTestId('videoEngine')).toBeNull();
    expect(await countRefreshes()).toBe(refreshes);
  });

  test.each([401, 404, 500])('one response with status %i does not', async status => {
    // Set before show(), because the first beacon goes out with the load. With times: 1 only that
    // one fails, and the following request gets the usual answer.
    await app.backend.override('POST', '/beacon/prod', { status, times: 1 });
    const onVideoError = jest.fn();
    await show({ onVideoError });
    expect(onVideoError).not.toHaveBeenCalled();
  });

  test('after a conflict, retry continues at the same position', async () => {
    await show();
    // Set after show(), so that the load's own beacon passes and the conflict arises during
    // playback.
    await app.backend.override('POST', '/beacon/prod', { status: 409, times: 1 });
    act(() => {
      engine().start();
      engine().advance(7);
    });
    await settle();
    press('Tap to retry');
    // The 7 seconds played before the conflict carry over into the new load.
    expect(engine().source.startPosition).toBe(7);
  });
});

test('resumes with an offer to restart, but starts a finished video over', async () => {
  // The offer to restart depends on having resumed. Once it is used, position 0 leaves nothing to
  // restart and the button goes.
  const { update } = await show({ source: createSource({ resumePosition: 120 }) });
  act(() => engine().start());
  expect(engine().progress.position).toBe(120);
  press('Restart');
  expect(engine().progress.position).toBe(0);
  expect(button('Restart')).toBeNull();

  // 598 is only 2 seconds short of the 600-second end, so it counts as finished and playback
  // begins at 0.
  update({ source: createSource({ id: '9002', resumePosition: 598 }) });
  act(() => engine().start());
  expect(engine().progress.position).toBe(0);
  expect(button('Restart')).toBeNull();
});

test('the scrubber previews the chapter, seeks on release, and is adjustable', async () => {
  const annotations = [0, 300].map(position => ({
    position,
    name: `At ${position}`,
    thumbnail: null,
  }));
  await show({ annotations });
  act(() => engine().start());
  const slider = screen.getByRole('adjustable');
  // The slider's left edge lies at 50 on the page. With a width of 200, pageX 200 is 150 along the
  // track, which is 150 / 200 × 600 = 450 seconds.
  const touch = (pageX: number) => ({ nativeEvent: { pageX, locationX: pageX - 50 } });
  fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 200 } } });
  fireEvent(slider, 'responderGrant', touch(60));
  fireEvent(slider, 'responderMove', touch(200));
  // The finger is still down, so the preview must outlast the time after which idle controls fade.
  // At 450 seconds the chapter is the one that began at 300.
  await wait(10);
  expect(screen.getByText('At 300')).toBeTruthy();
  // Dragging only previews. A seek for each move would show up here as a command.
  expect(engine().commands).toEqual([]);

  fireEvent(slider, 'responderRelease', touch(200));
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  // The release seeks to 450 and the decrement takes off 10, which gives 440 seconds, or 7:20.
  expect(slider).toHaveAccessibilityValue({ now: 440, text: '7:20 / 10:00' });
});

test('the settings choose subtitles, audio, speed and chapter marks', async () => {
  const onAudioTrackChanged = jest.fn();
  await show({ onAudioTrackChanged, annotations: [{ position: 60, name: 'A', thumbnail: null }] });
  // The same two languages serve as audio and as text tracks, so the final check can tell whether
  // each choice reached its own setting.
  const tracks = ['en', 'es'].map(language => ({ id: language, language }));
  act(() => engine().start({ audioTracks: tracks, audioTrackId: 'en', textTracks: tracks }));
  // Goes in from the Settings button each time. The options are radios, which keeps them apart
  // from a page button whose name contains the same word.
  const choose = (page: RegExp, option: string | RegExp) => {
    press('Settings');
    press(page);
    press(option, 'radio');
  };

  choose(/Subtitles/, 'Español');
  act(() => engine().setState({ cueText: 'Hola' }));
  expect(screen.getByText('Hola')).toBeTruthy();
  choose(/Audio/, 'Español');
  expect(onAudioTrackChanged).toHaveBeenCalledWith({ language: 'es' });
  choose(/Playback Speed/, /1\.5×/);
  expect(engine().props.rate).toBe(1.5);
  expect(engine().state).toMatchObject({ audioTrackId: 'es', textTrackId: 'es' });

  // The marks are on before the switch is touched, so its press below turns them off.
  expect(screen.getByTestId('chapterMark')).toBeTruthy();
  press('Settings');
  await settle();
  // An open settings page must not fade away with the controls, even after 10 seconds.
  await wait(10);
  press('Annotations', 'switch');
  // back.press() returns a boolean, and void keeps act from receiving it.
  act(() => void back.press());
  expect(button('Pause')).toBeTruthy();
  expect(screen.queryByTestId('chapterMark')).toBeNull();
});

test('up next counts down at the end, unless it is cancelled', async () => {
  const onRequestPlayNextSource = jest.fn();
  // headIndex 1 points at 1001, the video that is playing, so the next one is 3.
  const items = [1, 1001, 3].map(id => ({ id, type: 'VOD' as const, watchProgress: id }));
  await show({ upNext: { items, headIndex: 1 }, onRequestPlayNextSource });
  act(() => engine().start());
  act(() => engine().end());
  press('Cancel');
  // Longer than the 9 + 5 seconds within which the countdown below runs out, so a countdown that
  // survived Cancel would be noticed.
  await wait(15);
  press('Replay');
  act(() => engine().end());
  // Together with the next wait this places the end of the countdown between 9 and 14 seconds.
  // Replaying also has to make the countdown available again after the cancellation.
  await wait(9);
  expect(onRequestPlayNextSource).not.toHaveBeenCalled();
  await wait(5);
  expect(onRequestPlayNextSource.mock.calls).toEqual([
    [{ id: 3, type: 'VOD', indexPosition: 'next' }],
  ]);
});

test('the spinner of the load stays until the video plays', async () => {
  await show();
  // Ready is not yet playing: the spinner may go only after start().
  act(() => engine().setState({ status: 'ready', isBuffering: true }));
  expect(screen.getByTestId('LOADER')).toBeOnTheScreen();
  act(() => engine().start());
  expect(screen.queryByTestId('LOADER')).toBeNull();
});

test('while the next video loads, a spinner shows and another press moves on', async () => {
  const onRequestPlayNextSource = jest.fn();
  const items = [1001, 3, 4].map(id => ({ id, type: 'VOD' as const }));
  await show({ upNext: { items, headIndex: 0 }, onRequestPlayNextSource });
  act(() => engine().start());
  expect(screen.queryByTestId('LOADER')).toBeNull();
  press('Next');
  expect(screen.getByTestId('LOADER')).toBeOnTheScreen();
  // The test never updates upNext or the source, so the player itself must remember that 3 was
  // requested and move on to 4. As 4 is the last item, Next is then disabled.
  press('Next');
  expect(onRequestPlayNextSource.mock.calls.map(([{ id }]) => id)).toEqual([3, 4]);
  expect(button('Next')).toBeDisabled();
});

test('live: seeks stay within the programme, and the badge leads back to the edge', async () => {
  // The engine's position 600 stands for NOON, so the programme starts 200 seconds earlier, at
  // position 400. Its end lies in the future, which leaves the live edge as the upper limit.
  const limitedSeekableRange = { start: NOON - 200_000, end: NOON + 900_000, seekToStart: true };
  const source = createSource({ live: true, limitedSeekableRange });
  const { ref, update } = await show({ source });
  expect(engine().source.startDate).toBe(limitedSeekableRange.start);
  act(() => engine().start({ isLive: true }, { date: NOON }));
  press('Go Live');
  expect(button('LIVE')).toBeTruthy();

  const positionAfter = (target?: string | number) => {
    act(() => ref.current?.seekTo(target));
    return engine().progress.position;
  };
  // One minute before NOON is 600 - 60 = 540, and two minutes before is 480, also without a T or a
  // zone. 'soon' cannot be read as a date and leaves the position at 480. 0 lies before the
  // programme and is raised to 400.
  expect(['2030-01-01T11:59:00Z', '2030-01-01 11:58:00', 'soon', 0].map(positionAfter)).toEqual([
    540, 480, 480, 400,
  ]);
  // The next programme begins, but the viewer is behind.
  update({
    source: { ...source, limitedSeekableRange: { ...limitedSeekableRange, start: NOON - 50_000 } },
  });
  press('Back 10 seconds');
  // The new programme starts at 550, but the viewer at 400 is not pulled forward: ten seconds back
  // gives 390.
  expect(engine().progress.position).toBe(390);
  press('Go Live');
  expect(engine().progress.position).toBe(600);
  // Having returned to the edge, the viewer is bound by the new programme, so 500 becomes 550.
  // Without a target, seekTo goes to the edge at 600.
  expect([500, undefined].map(positionAfter)).toEqual([550, 600]);
});

test.each([
  ['a video', false],
  ['an audio-only source', true],
])(
  'an ad before %s has a countdown and a skip button, and cannot be seeked',
  async (_, isAudioOnly) => {
    const onAdStarted = jest.fn();
    const source = createSource({ isAudioOnly, adTagUrl: 'https://ads.example' });
    const { ref } = await show({ source, onAdStarted });
    expect(engine().source.adTagUrl).toBe(source.adTagUrl);
    // hasOwnControls is for the player only and is left out of what onAdStarted receives.
    const ad = { id: 'a', duration: 6, position: 1, count: 2, hasOwnControls: false };
    act(() => {
      engine().setState({ ad });
      engine().emit({ type: 'adStarted', ad });
      engine().setAdProgress({ remaining: 3.2, skippableIn: 0 });
      // Must have no effect during an ad. The command list at the end holds skipAd alone.
      ref.current?.seekTo(50);
    });
    expect(onAdStarted).toHaveBeenCalledWith({ id: 'a', duration: 6, position: 1, count: 2 });
    // The remaining 3.2 seconds are rounded up, so the countdown shows 0:04.
    expect(screen.getByText('Ad 1 of 2 · 0:04')).toBeTruthy();
    expect(screen.queryByRole('adjustable')).toBeNull();
    expect(button('Close')).toBeNull();
    press('Skip ad');
    expect(engine().commands).toEqual([['skipAd']]);
  },
);

test('the load and stall events are not sent on Android', async () => {
  // onVideoStart is the counterpart that must arrive. It shows that the two zeros are not due to
  // an engine that never started.
  const [onVideoLoad, onVideoStalled, onVideoStart] = [jest.fn(), jest.fn(), jest.fn()];
  await show({ onVideoLoad, onVideoStalled, onVideoStart });
  act(() => {
    engine().start();
    engine().emit({ type: 'stalled' });
  });
  expect([onVideoLoad, onVideoStalled, onVideoStart].map(it => it.mock.calls.length)).toEqual([
    0, 0, 1,
  ]);
});

describe('layout', () => {
  test.each([false, true])(
    'AirPlay and the full-screen button, with a downloaded copy: %p',
    async shouldPlayOffline => {
      await show({ shouldPlayOffline });
      const isThere = !shouldPlayOffline;
      expect(engine().props.allowsAirPlay).toBe(isThere);
      expect(screen.queryByTestId('airPlayButton') !== null).toBe(isThere);
      expect(button('Enter full screen') !== null).toBe(isThere);
    },
  );

  test('an audio-only source is covered, without picture-in-picture', async () => {
    const onBackButton = jest.fn();
    const source = createSource({ isAudioOnly: true });
    // Picture-in-picture is requested on purpose: the audio-only source has to override it.
    const { update } = await show({ source, isPipEnabled: true, onBackButton });
    expect(engine().props).toMatchObject({ allowsAirPlay: true, allowsPictureInPicture: false });
    press('Pause');
    press('Play');
    press('Close');
    // The last pause comes from Close, which silences the player before it reports the back
    // button.
    expect(engine().commands).toEqual([['pause'], ['play'], ['pause']]);
    expect(onBackButton).toHaveBeenCalled();
    expect(screen.queryByText('LIVE NOW')).toBeNull();
    update({ source: { ...source, live: true } });
    expect(screen.getByText('LIVE NOW')).toBeTruthy();
  });

  test('inline, the info button is reported too, but leaves the side panel closed', async () => {
    const onInfoButton = jest.fn();
    const { update } = await show({ onInfoButton });
    press('Information');
    expect(onInfoButton).toHaveBeenCalledTimes(1);
    expect(screen.getByText('Eleven mornings.')).toBeTruthy();
    update({ isFullScreen: true });
    // In full screen the panel is mounted even while closed, hidden by its display style. Queries
    // pass over hidden elements, so null means closed, and the earlier inline press has not been
    // remembered.
    expect(screen.queryByTestId('videoSidebar')).toBeNull();
  });

  test("the statistics view's badge follows the player, and a back press leaves it", async () => {
    jest.replaceProperty(SupportedFeatures, 'config', {
      ...SupportedFeatures.config,
      enableVideoStatsView: true,
    });
    const onStatsButton = jest.fn();
    const match = { isFullScreen: true, isLive: true, matchId: 1, onStatsButton };
    const { update } = await show({ ...match, source: createSource({ live: true }) });
    act(() => engine().start({ isLive: true }));
    // With the statistics closed the player does not handle the back press and leaves it to
    // others.
    expect(back.press()).toBe(false);
    update({ isStatsOpen: true });
    await settle();
    await wait(1);
    expect(button('Live')).toBeTruthy();
    // Playback stalls, while the live edge moves on.
    act(() => engine().setProgress({ seekable: { start: 0, end: 620 } }));
    // The edge has moved from 600 to 620 while the position stood still, so the badge has changed
    // to 'Go Live'.
    press('Go Live');
    expect(button('Live')).toBeTruthy();

    expect(back.press()).toBe(true);
    expect(onStatsButton).toHaveBeenCalledTimes(1);
    // The next video of a playlist may show no match.
    update({ isStatsOpen: true, matchId: undefined });
    // isStatsOpen is still true, but without a match there is no split view, so nothing here may
    // swallow the back press.
    expect(back.press()).toBe(false);
  });

  test('the side panel replaces the controls, and survives leaving full screen', async () => {
    const { update } = await show({ isFullScreen: true });
    press('Information');
    expect(button('Settings')).toBeNull();
    update({ isFullScreen: false });
    expect(button('Settings')).toBeTruthy();
    update({ isFullScreen: true });
    expect(screen.getByText('Eleven mornings.')).toBeTruthy();
    press('Close');
    // The slide out takes 300 ms and the content stays until it ends. The wait of one second
    // covers it.
    expect(screen.getByText('Eleven mornings.')).toBeTruthy();
    await wait(1);
    expect(screen.queryByText('Eleven mornings.')).toBeNull();

    press('Information');
    press('Close');
    // Full screen ends before the 300 ms have passed, which unmounts the panel in mid-slide. The
    // closing must still count, or the panel would be back in place of the Settings button.
    update({ isFullScreen: false });
    update({ isFullScreen: true });
    expect(button('Settings')).toBeTruthy();
  });
});
