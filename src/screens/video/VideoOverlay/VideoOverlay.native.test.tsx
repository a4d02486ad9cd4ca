/*
 * Runs the video overlay in both of its forms, as a modal and as an overlay with the mini player,
 * against scripted navigation, orientation, back button and video engine. The helpers act on the
 * shared `app` and then wait a given time, so a test can look just before and just after a change.
 * Assertions read the engine, the store and the navigation tree as well as the rendered output.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { PlaybackCases } from '@/../backend/catalogue/playbackCases';
import { Screens } from '@/config/screens';
import { navigate, navigateToVideo, showVideoOverlay } from '@/navigation';
import { appState } from '@/platform/appState/index.scripted';
import { back } from '@/platform/back/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { orientation } from '@/platform/orientation/index.scripted';
import { scriptedEngine } from '@/platform/videoEngine/index.scripted';
import { areas } from '@/screens/areas';
import { VideoOverlayScreen } from '@/screens/VideoOverlayScreen';
import { LabActions } from '@/store/lab/slice';
import { VideoActions } from '@/store/video/actions';
import {
  getPlayingIds,
  isPlayerShown,
  type PlaybackApp,
  setupPlayback,
} from '@/testing/setupPlayback';

const {
  EVERYTHING: FIRST,
  WATERMARK: SECOND,
  NO_STREAM,
  LIVE_WITH_AD: CHANNEL,
  LINKED,
} = PlaybackCases;
/**
 * The length of the loading step in milliseconds: the player is still hidden at 249 and shown at
 * 250.
 */
const STEP = 250;
/** Longer than any animation. */
const SETTLE = 400;

/**
 * Replaced before each test, so the helpers below read it when they are called.
 */
let app: PlaybackApp;
beforeAll(() => areas.video.load());
beforeEach(async () => {
  app = await setupPlayback();
});

/**
 * Waits out the loading step by default. A wait of 0 leaves the test inside it.
 */
const request = (id: number, wait = STEP) =>
  app.run(() => navigateToVideo('home', { id, type: 'VOD' }), wait);
const press = (name: string, wait = 0) =>
  app.run(() => fireEvent.press(screen.getByRole('button', { name })), wait);
/**
 * The fixed id lets a test dismiss this modal while the player's own stays open.
 */
const cover = () => navigation.showModal({ component: { id: 'cover', name: 'profile' } });
/**
 * The mini player's touch layer carries this id and is rendered only while minimised.
 */
const isMinimised = () => screen.queryByTestId('MINI_PLAYER') !== null;

describe('as a modal', () => {
  beforeEach(async () => {
    // The request comes first, because it opens the modal whose id the rendered screen needs.
    await request(FIRST, 0);
    app.render(
      <VideoOverlayScreen componentId={navigation.top()?.id ?? ''} navigationType="modal" />,
    );
  });

  test('each video loads behind a loading step, which is shorter in full screen', async () => {
    await app.run(undefined, STEP - 1);
    expect([getPlayingIds(), isPlayerShown()]).toEqual([[FIRST], false]);
    await app.run(undefined, 1);
    expect(isPlayerShown()).toBe(true);

    await app.run(() => orientation.turn('LANDSCAPE-LEFT'));
    // In landscape 10 ms are enough, where portrait takes the whole step.
    await request(SECOND, 10);
    expect([getPlayingIds(), isPlayerShown()]).toEqual([[SECOND], true]);

    // Dismissing changes the scripted tree only, so the rendered screen is unmounted by hand.
    await app.run(() => navigation.dismissAllModals());
    screen.unmount();
    expect(app.state.video.currentVideo).toBeUndefined();
  });

  test('it pauses while a modal covers it, but not while it closes', async () => {
    // The player mounts below the modal.
    await app.run(cover, STEP);
    expect(scriptedEngine.current.state.isPaused).toBe(true);
    await app.run(() => navigation.dismissModal('cover'));
    expect(scriptedEngine.current.state.isPaused).toBe(false);

    // The same cover again, now over a playback that has started.
    await app.run(() => scriptedEngine.current.start());
    await app.run(cover);
    expect(scriptedEngine.current.state.isPaused).toBe(true);
    await app.run(() => navigation.dismissModal('cover'));
    expect(scriptedEngine.current.state.isPaused).toBe(false);

    // A finished video has to keep its `ended` status when the cover goes, and not start again.
    await app.run(() => scriptedEngine.current.end());
    await app.run(cover);
    await app.run(() => navigation.dismissModal('cover'));
    expect(scriptedEngine.current.state.status).toBe('ended');
    // With the cover gone, the top modal is the player's own. Its dismissal must not count as
    // being covered.
    await app.run(() => navigation.dismissModal(navigation.top()?.id ?? ''));
    expect(scriptedEngine.current.state.isPaused).toBe(false);
  });

  test('the next video waits while a modal covers the player', async () => {
    await app.run(undefined, STEP);
    await app.run(() => scriptedEngine.current.end());
    await app.run(cover);
    // The next video replaces the finished one within the same session, hence the session id from
    // the store.
    const { sessionId = '' } = app.state.video.currentVideo ?? {};
    const next = { sessionId, videoId: SECOND, videoType: 'VOD' };
    await app.run(() => app.dispatch(VideoActions.updateVideoSessionRequest(next)));
    // The next video is already loaded here, but it stays paused until the cover is gone.
    expect([getPlayingIds(), scriptedEngine.current.state.isPaused]).toEqual([[SECOND], true]);
    await app.run(() => navigation.dismissModal('cover'));
    expect(scriptedEngine.current.state.isPaused).toBe(false);
  });

  test('an event that is gone waits to open its replay until nothing covers it', async () => {
    // Both calls share one step, so the cover is in place before the replay can open. FIRST is the
    // replay of the LINKED event.
    await app.run(() => {
      navigateToVideo('home', { id: LINKED, type: 'LIVE' });
      cover();
    }, STEP);
    expect(navigation.top()?.id).toBe('cover');
    await app.run(() => navigation.dismissModal('cover'), STEP);
    expect(getPlayingIds()).toEqual([FIRST]);
  });

  test('back rotates to portrait before it dismisses the modal', async () => {
    await app.run(undefined, STEP);
    await app.run(() => orientation.turn('LANDSCAPE-LEFT'));
    // The portrait lock is applied before the modal goes. On iOS the modal is still there 399 ms
    // after the press and gone at 400, while on other platforms it is already gone at 399.
    await press('Back', 399);
    expect(orientation.getAppliedLock()).toBe('portrait');
    expect(navigation.tree().modals).toHaveLength(Platform.OS === 'ios' ? 1 : 0);
    await app.run(undefined, 1);
    expect(navigation.tree().modals).toEqual([]);
  });
});

describe('with the mini player', () => {
  beforeEach(async () => {
    app.dispatch(LabActions.update({ key: 'enableMiniPlayer', value: true }));
    app.render(<VideoOverlayScreen componentId="VIDEO_OVERLAY" navigationType="overlay" />);
    // Each test below starts minimised: the request plays FIRST, and the back press shrinks it.
    await request(FIRST);
    await app.run(back.press, SETTLE);
  });
  // The scripted app state outlives a test, so one that goes to the background must not leave it
  // there.
  afterEach(() => app.run(() => appState.change('active')));

  test('the video keeps playing while minimised, and the same video restores it', async () => {
    expect(isMinimised()).toBe(true);
    // Turning the device must not free the orientation while the video is small.
    await app.run(() => orientation.turn('LANDSCAPE-LEFT'));
    expect(orientation.getAppliedLock()).toBe('portrait');
    await request(FIRST, 0);
    expect(isMinimised()).toBe(false);
    // A single playback shows that the player was restored and not loaded anew.
    expect(scriptedEngine.playbacks).toHaveLength(1);

    // Opening another screen minimises the video too, so that it does not cover that screen.
    await app.run(() => navigate({ componentId: 'home', screen: Screens.PREFERENCES }), SETTLE);
    expect(isMinimised()).toBe(true);
    await press('Close', SETTLE);
    // Without a current video the host renders nothing.
    expect(screen.toJSON()).toBeNull();
  });

  test('it pauses while a modal covers it', async () => {
    await app.run(showVideoOverlay);
    await app.run(cover);
    expect(scriptedEngine.current.state.isPaused).toBe(true);
    await app.run(() => navigation.dismissModal('cover'));
    expect(scriptedEngine.current.state.isPaused).toBe(false);
  });

  test("a link that returns to a tab's root is not covered by the player", async () => {
    // The player has to be back at full size first, or the last check would hold even without
    // `popToRoot`.
    await request(FIRST, SETTLE);
    expect(isMinimised()).toBe(false);
    await app.run(() => navigation.popToRoot('home'), SETTLE);
    expect(isMinimised()).toBe(true);
  });

  test('after play-next, the first video can be opened again', async () => {
    // The session began with FIRST but then plays SECOND, so a request for FIRST has to load it
    // and not just restore the player.
    const sessionId = app.state.video.currentVideo?.sessionId ?? '';
    const next = { sessionId, videoId: SECOND, videoType: 'VOD' };
    await app.run(() => app.dispatch(VideoActions.updateVideoSessionRequest(next)));
    await request(FIRST);
    expect(getPlayingIds()).toEqual([FIRST]);
  });

  test("another programme of the playing channel starts at that programme's start", async () => {
    const watch = (programmeId: number, resumePosition?: number) =>
      app.run(
        () => navigateToVideo('home', { id: CHANNEL, type: 'LIVE', programmeId, resumePosition }),
        SETTLE,
      );
    await watch(2);
    // One hour ago. Both requests name the same channel and differ in the programme, so the second
    // must not pass as a plain restore.
    const startDate = Date.now() - 3_600_000;
    await watch(1, startDate);
    expect(scriptedEngine.current.source.startDate).toBe(startDate);
  });

  test('a request cancels a pending close', async () => {
    // There is no wait after this press, so the close is still pending when the request arrives.
    // The longer wait that follows would reveal a close that went through late.
    await press('Close');
    await request(SECOND, SETTLE);
    expect(getPlayingIds()).toEqual([SECOND]);
  });

  test('back closes a video that cannot play', async () => {
    // Back minimises a video that plays, as in `beforeEach`. Without a stream it has to clear the
    // current video instead.
    await request(NO_STREAM);
    expect(screen.getByText('This content is not available')).toBeOnTheScreen();
    await app.run(back.press, SETTLE);
    expect(app.state.video.currentVideo).toBeUndefined();
  });

  test('only Android restores it for picture-in-picture', async () => {
    await app.run(() => appState.change('background'));
    expect(isMinimised()).toBe(Platform.OS === 'ios');
  });
});
