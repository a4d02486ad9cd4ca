/*
 * Exercises the inline player of a section page against scripted navigation, orientation, back
 * button and video engine. Before each test the app is set up anew, the mini player is enabled and
 * a page is rendered with a live video already playing. The tests then act through the player's
 * ref or the platform scripts, and judge by the ids that are playing, the sessions in the store
 * and the options applied to the page.
 */
import { createRef } from 'react';
import { PlaybackCases } from '@/../backend/catalogue/playbackCases';
import { isRootKept } from '@/components/hooks/useKeepRoot';
import { NavigationState, navigateToVideo } from '@/navigation';
import { back } from '@/platform/back/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { orientation } from '@/platform/orientation/index.scripted';
import { scriptedEngine } from '@/platform/videoEngine/index.scripted';
import { LabActions } from '@/store/lab/slice';
import { getPlayingIds, type PlaybackApp, setupPlayback } from '@/testing/setupPlayback';
import { type EmbeddedPlayer, VideoEmbed } from '.';

const { LIVE_WITH_AD: FIRST, EVERYTHING: SECOND } = PlaybackCases;
/**
 * Equal to LOADING_DURATION in useEmbeddedVideo, the delay before a requested session starts.
 */
const STEP = 10;
const player = createRef<EmbeddedPlayer>();

let app: PlaybackApp;
beforeEach(async () => {
  app = await setupPlayback();
  app.dispatch(LabActions.update({ key: 'enableMiniPlayer', value: true }));
  app.render(<VideoEmbed ref={player} componentId="home" id={FIRST} type="LIVE" />);
  await app.run(undefined, STEP);
  // The screen's module loads only now.
  await app.run();
});

const getSessionIds = () => Object.keys(app.state.video.sessions);

test('only another complete video starts a new session', async () => {
  // None of these may start a session: the first repeats the current id, the second lacks a type
  // and the third lacks an id.
  for (const video of [{ id: FIRST, type: 'LIVE' }, { id: SECOND }, { type: 'VOD' }]) {
    await app.run(() => player.current?.play(video), STEP);
  }
  expect(scriptedEngine.playbacks).toHaveLength(1);
  await app.run(() => player.current?.play({ id: SECOND, type: 'VOD' }), STEP);
  expect(getPlayingIds()).toEqual([SECOND]);
  // The first session stays in the store beside the new one, so there are two although one video
  // plays.
  expect(getSessionIds()).toHaveLength(2);
});

// With a type but no id there is nothing to request, so the poster must show the notice in place
// of its loader.
test('a channel without a live event shows a notice and not an endless spinner', () => {
  const embed = app.render(<VideoEmbed componentId="home" type="LIVE" />);
  expect(embed.getByText('This content is not available')).toBeOnTheScreen();
});

test('it stops while its page is hidden, and restarts the same session once', async () => {
  expect(isRootKept()).toBe(true);
  await app.run(() => navigation.push('home', { component: { id: 'above', name: 'news' } }));
  // Hiding the page must give up everything at once: the playback, the hold on the root and the
  // registered session.
  expect([getPlayingIds(), isRootKept(), NavigationState.videoSessionIds]).toEqual([[], false, []]);
  // Cleared so that the list below holds only what the return to the page requests.
  await app.backend.clearRequests();
  await app.run(() => navigation.pop('above'));
  expect(getPlayingIds()).toEqual([FIRST]);
  // A single request shows that playback restarted once, and the session count that it reused the
  // old session.
  expect((await app.backend.requests()).map(({ path }) => path)).toEqual([`/event/${FIRST}`]);
  expect(getSessionIds()).toHaveLength(1);
});

test('it never plays at the same time as the mini player', async () => {
  await app.run(() => navigateToVideo('home', { id: SECOND, type: 'VOD' }));
  expect(getPlayingIds()).toEqual([]);
  // The page's own video is requested again, so its session is kept; closing the other video is
  // what lets it resume.
  await app.run(() => player.current?.play({ id: FIRST, type: 'LIVE' }));
  expect(app.state.video.currentVideo).toBeUndefined();
  expect(getPlayingIds()).toEqual([FIRST]);
});

test('rotation hides the bars of the page, and the back button restores them', async () => {
  // Inline, the player leaves the button unhandled, so that the page can act on it.
  expect(back.press()).toBe(false);
  await app.run(() => orientation.turn('LANDSCAPE-LEFT'));
  expect(navigation.top()?.options).toMatchObject({
    topBar: { visible: false },
    bottomTabs: { visible: false },
    sideMenu: { enabled: false },
  });
  await app.run(back.press);
  expect(orientation.getAppliedLock()).toBe('portrait');
  expect(navigation.top()?.options).toMatchObject({
    topBar: { visible: true },
    bottomTabs: { visible: true },
    sideMenu: { enabled: true },
  });
  // Still the playback from the setup: turning to full screen and back must not restart the video.
  expect(scriptedEngine.playbacks).toHaveLength(1);
});
