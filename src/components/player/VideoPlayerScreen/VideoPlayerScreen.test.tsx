import { act, fireEvent, screen } from '@testing-library/react-native';
import { PlaybackCases } from '@/../backend/catalogue/playbackCases';
import { getAnnotationSource } from '@/../backend/football/annotations';
import { AuthenticationManager } from '@/auth';
import { settings } from '@/config/settings';
import { NavigationState } from '@/navigation';
import { appState } from '@/platform/appState/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { orientation } from '@/platform/orientation/index.scripted';
import { scriptedEngine } from '@/platform/videoEngine/index.scripted';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { DeviceInfo } from '@/services/dependencyManager';
import { SupportedFeatures } from '@/services/features';
import { LoggerService } from '@/services/logger';
import { WebSocketManager } from '@/services/realtime';
import { ChromecastControllerActions, ChromecastListenerActions } from '@/store/chromecast/actions';
import { connectionType, update as setOffline } from '@/store/connectionState/slice';
import { ContentActions } from '@/store/content/actions';
import { DownloadActions } from '@/store/download/actions';
import { downloadManagerChunk } from '@/store/download/lazyManager';
import { readPositions } from '@/store/download/positions';
import type { DownloadItem } from '@/store/download/types';
import { LiveEventActions } from '@/store/liveEvent/actions';
import { WebSocketHandlers } from '@/store/realtime';
import { VideoActions } from '@/store/video/actions';
import {
  getPlayingIds,
  isPlayerShown,
  type PlaybackApp,
  setupPlayback,
} from '@/testing/setupPlayback';
import type { PlayerEventHandlers } from '../PlayerView';
import { VideoPlayerScreen } from '.';
import type { EventInfo } from './types';

let app: PlaybackApp;
beforeEach(async () => {
  app = await setupPlayback();
});

/** The list below the player has the live events. */
const ORIGIN = { type: 'OTHER', id: 1 } as const;

function render(id: number, type: string, fields?: Partial<EventInfo>) {
  const sessionId = NavigationState.generateSessionId();
  const video = { id, type, sessionId, time: Date.now(), ...fields };
  const shared = { componentId: 'home', relatedVideoPayload: ORIGIN };
  app.dispatch(VideoActions.setCurrentVideo(video));
  app.render(<VideoPlayerScreen {...shared} sessionId={sessionId} eventInfo={video} />);
  return sessionId;
}

async function open(id: number, type = 'VOD', fields?: Partial<EventInfo>) {
  const sessionId = render(id, type, fields);
  await app.run();
  return sessionId;
}

/** For events that the scripted engine cannot cause directly. */
const getPlayerProps = () => screen.UNSAFE_getByProps({ isPipEnabled: true }).props;
const getHandlers = (): PlayerEventHandlers => getPlayerProps();
const pressRetry = () =>
  app.run(() => fireEvent.press(screen.getByRole('button', { name: 'Tap to retry' })));
const playNext = (id: number) =>
  app.run(() =>
    getHandlers().onRequestPlayNextSource?.({ id, type: 'VOD', indexPosition: 'next' }),
  );
async function reconnect() {
  for (const isOffline of [true, false]) await app.run(() => app.dispatch(setOffline(isOffline)));
}
const countRequests = async (path: string) =>
  (await app.backend.requests()).filter(request => request.path === path).length;

test('playback is tracked, and leaving before the end stores the progress and releases everything', async () => {
  const sessionId = await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start({}, { duration: 64 }));
  await app.run(() => scriptedEngine.current.advance(18));
  expect(GoogleCastManager.vodWatchProgress).toBe(18);
  screen.unmount();

  expect(app.getEvents()).toEqual([
    'video.start',
    ...Array(3).fill('video.heartbeat'),
    'video.watchtime.15s',
    'video.25percent',
    'video.exit',
  ]);
  const title = 'Chapters and languages';
  expect(app.track).toHaveBeenLastCalledWith('video.exit', {
    id: PlaybackCases.EVERYTHING,
    type: 'VOD',
    title,
    videoTitle: title,
  });
  expect(NavigationState.currentVideoSessionId).not.toBe(sessionId);
  expect(GoogleCastManager.vodWatchProgress).toBeNull();
  const item = app.state.content.contents[`VOD.${PlaybackCases.EVERYTHING}`];
  expect(item?.watchProgress).toBe(18);
});

test.each([
  ['copy', true],
  ['stream', false],
])('a download continues where its %s was left', async (_, shouldPlayOffline) => {
  await downloadManagerChunk.load();
  const id = PlaybackCases.EVERYTHING;
  const copy: DownloadItem = {
    id: String(id),
    type: 'VOD',
    title: 'Film',
    description: '',
    duration: 64,
    thumbnailUrl: '',
    downloadState: 'DOWNLOADED',
    progress: 1,
    url: 'file:///7',
    subtitles: [],
    extraData: {},
    favourite: false,
    isDownloadable: true,
  };
  app.dispatch(DownloadActions.addItem(copy));
  await open(id, 'VOD', { shouldPlayOffline });
  await app.run(() => scriptedEngine.current.start({}, { duration: 64 }));
  const look = { id: String(id), type: 'VOD', position: 3, duration: 64 };
  await app.run(() => getHandlers().onVideoWatched?.(look));
  expect(await readPositions()).toEqual(shouldPlayOffline ? { [id]: 3 } : {});
  await app.run(() => getHandlers().onVideoSeek?.());
  await app.run(() => getHandlers().onVideoWatched?.(look));
  expect(await readPositions()).toEqual({ [id]: 3 });
  await app.run(() => scriptedEngine.current.advance(12));
  const event = { id: String(id), type: 'LIVE', position: 30, duration: 64 };
  await app.run(() => getHandlers().onVideoWatched?.(event));
  expect(await readPositions()).toEqual({ [id]: 12 });
  await app.run(() => scriptedEngine.current.end());
  screen.unmount();
  await app.run();
  expect(await readPositions()).toEqual({ [id]: 0 });
});

test('a seek and the info button are tracked', async () => {
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start({}, { duration: 64 }));
  await app.run(() => fireEvent.press(screen.getByLabelText('Forward 10 seconds')));
  await app.run(() => getHandlers().onInfoButton?.());
  expect(app.getEvents().filter(name => name !== 'video.heartbeat')).toEqual([
    'video.start',
    'video.playback.seek',
    'video.sidebar.tab.info',
  ]);
});

test('a video that has ended is not tracked as exited', async () => {
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start());
  await app.run(() => scriptedEngine.current.end());
  screen.unmount();
  expect(app.getEvents().at(-1)).toBe('video.end');
});

test('failed sources are skipped, and the next video starts from its first source', async () => {
  await open(PlaybackCases.FIRST_SOURCES_FAIL);
  for (let failures = 0; failures < 3; failures++) {
    await app.run(() => scriptedEngine.current.fail());
  }
  expect(new Set(scriptedEngine.playbacks.map(({ source }) => source.uri)).size).toBe(3);
  expect(app.getEvents()).toEqual(['video.error']);

  const next = { id: PlaybackCases.WATERMARK, type: 'VOD', indexPosition: 'next' } as const;
  await app.run(() => getHandlers().onRequestPlayNextSource?.(next));
  expect(scriptedEngine.current.source.id).toBe(String(next.id));
  expect(app.getEvents().at(-1)).toBe('video.playlist.next');
});

test('retrying a refused URL requests a new one, and continues at the same position', async () => {
  await open(PlaybackCases.FIRST_SOURCES_FAIL);
  const { uri } = scriptedEngine.current.source;
  await app.run(() => scriptedEngine.current.start());
  await app.run(() => scriptedEngine.current.advance(12));
  for (let failures = 0; failures < 3; failures++) {
    await app.run(() => scriptedEngine.current.fail());
  }
  const path = `/playback/vod/${PlaybackCases.FIRST_SOURCES_FAIL}`;
  await app.backend.override('GET', path, { status: 500, times: 1 });
  await pressRetry();
  expect(screen.getByText('This content is not available')).toBeOnTheScreen();
  await pressRetry();
  expect(scriptedEngine.current.source).toMatchObject({ uri, startPosition: 12 });
});

test('when the next video fails to load, a retry requests that video', async () => {
  await open(PlaybackCases.EVERYTHING);
  const next = { id: PlaybackCases.WATERMARK, type: 'VOD', indexPosition: 'next' } as const;
  await app.backend.override('GET', `/playback/vod/${next.id}`, { status: 500, times: 2 });
  await app.run(() => getHandlers().onRequestPlayNextSource?.(next));
  await pressRetry();
  await pressRetry();
  expect(scriptedEngine.current.source.id).toBe(String(next.id));
});

test.each([
  ['404', ['video.error'], 1],
  ['401', [], 0],
])('error %s is logged without its URL query', async (errorException, events, signOuts) => {
  const log = jest.spyOn(LoggerService, 'logError').mockResolvedValue();
  const signOut = jest
    .spyOn(AuthenticationManager, 'handleExpiredRefreshToken')
    .mockResolvedValue();
  await open(PlaybackCases.EVERYTHING);
  const errorString = 'https://cdn.example/a.m3u8?sig=1 failed';
  await app.run(() => getHandlers().onVideoError?.({ error: { errorException, errorString } }));

  expect(log).toHaveBeenCalledWith({
    message: `VideoPlayerError: ${errorException} https://cdn.example/a.m3u8 failed`,
    stackTrace: JSON.stringify({
      errorException,
      errorString: 'https://cdn.example/a.m3u8 failed',
    }),
  });
  expect(app.getEvents()).toEqual(events);
  expect(signOut).toHaveBeenCalledTimes(signOuts);
});

test('the player renders again only for what it shows', async () => {
  const sessionId = await open(PlaybackCases.EVERYTHING);
  const getViewProps = () => screen.UNSAFE_getByProps({ canMinimise: false }).props;
  const [playerProps, viewProps] = [getPlayerProps(), getViewProps()];
  await app.run(() => app.dispatch(VideoActions.updateVideoSessionSuccess({ sessionId })));
  expect(getPlayerProps()).toBe(playerProps);
  await app.run(() => getHandlers().onStatsButton?.());
  expect(getPlayerProps()).not.toBe(playerProps);
  expect(getViewProps()).toBe(viewProps);
});

test('the favourite button toggles the video without reloading it', async () => {
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => getHandlers().onFavouriteButton?.());
  await app.run(() => fireEvent.press(screen.getByTestId('REMOVE_FROM_FAVOURITES_BUTTON')));

  expect(app.getEvents()).toEqual(['video.favorites.add', 'video.favorites.remove']);
  expect(navigation.tree().overlays.map(({ props }) => props.message)).toEqual([
    'Removed from Favorites',
  ]);
  expect(scriptedEngine.playbacks).toHaveLength(1);
});

test('the player gives way to messages about the connection, and then continues', async () => {
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start());
  await app.run(() => scriptedEngine.current.advance(12));
  await app.run(() => orientation.turn('LANDSCAPE-LEFT'));
  expect(orientation.getAppliedLock()).toBe('landscapeLeft');

  await app.run(() => app.dispatch(setOffline(true)));
  expect(screen.getByText('Offline')).toBeOnTheScreen();
  await app.run(() => orientation.turn('LANDSCAPE-RIGHT'));
  expect(orientation.getAppliedLock()).toBe('portrait');

  await app.run(() => app.dispatch(connectionType({ type: 'cellular' })));
  await app.run(() => app.dispatch(setOffline(false)));
  await app.run(() => fireEvent.press(screen.getByRole('button', { name: 'Go to Preferences' })));
  expect(navigation.top()?.name).toBe('preferences');
  await app.run(() => app.dispatch(connectionType({ type: 'wifi' })));
  expect(scriptedEngine.current.source.startPosition).toBe(12);
  expect(orientation.getAppliedLock()).toBe('landscapeRight');
});

test.each([
  ['fills', false, 'landscapeLeft'],
  ['does not fill, if it is inline,', true, 'portrait'],
])('the player %s a window that is held sideways', async (_, embed, lock) => {
  jest.spyOn(orientation, 'heldAs').mockReturnValue('LANDSCAPE-LEFT');
  const eventInfo = { id: PlaybackCases.EVERYTHING, type: 'VOD' };
  const screenProps = { componentId: 'home', sessionId: 'sideways', eventInfo, embed };
  app.render(<VideoPlayerScreen {...screenProps} withVideoDetails={false} />);
  await app.run();
  expect(orientation.getAppliedLock()).toBe(lock);
});

test('after a loss of network, a video stays paused and keeps its subtitles and speed', async () => {
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start({ textTracks: [{ id: '7', language: 'fr' }] }));
  await app.run(() => scriptedEngine.current.advance(12));
  await app.run(() => scriptedEngine.current.handle.selectTextTrack('7'));
  for (const name of ['Settings', /Playback Speed/]) {
    await app.run(() => fireEvent.press(screen.getByRole('button', { name })));
  }
  await app.run(() => fireEvent.press(screen.getByRole('radio', { name: /1\.5×/ })));
  await app.run(() => scriptedEngine.current.handle.pause());
  await reconnect();

  const { source, props } = scriptedEngine.current;
  expect(source).toMatchObject({ startPosition: 12, startsPaused: true, textLanguage: 'fr' });
  expect(props.rate).toBe(1.5);
});

test('after a loss of network, a video that had ended does not start over by itself', async () => {
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start());
  await app.run(() => scriptedEngine.current.end());
  await reconnect();
  expect(scriptedEngine.current.source).toMatchObject({ startsPaused: true });
  expect(scriptedEngine.current.source.startPosition).toBeUndefined();
});

test('a loss of network neither repeats an ad nor stops a playlist, which skips locked videos', async () => {
  const locked = { id: 1005, type: 'VOD', accessLevel: 'GRANTED_ON_SIGN_IN' };
  const next = { id: PlaybackCases.WATERMARK, type: 'VOD' };
  await app.backend.override('GET', `/playlist/7/adjacentTo/${PlaybackCases.AD}`, {
    body: { precedingVods: [], followingVods: [locked, next] },
  });
  await open(PlaybackCases.AD, 'VOD', { playlistId: 7, resumePosition: 20 });
  const ad = { id: 'a', duration: 6, position: 1, count: 1, hasOwnControls: false };
  await app.run(() => scriptedEngine.current.emit({ type: 'adStarted', ad }));
  await reconnect();
  const { source } = scriptedEngine.current;
  expect(source).toMatchObject({ startPosition: 20, adTagUrl: undefined });

  await app.run(() => scriptedEngine.current.start());
  await app.run(() => scriptedEngine.current.end());
  await reconnect();
  for (let seconds = 0; seconds < 12; seconds++) await app.run(undefined, 1000);
  expect(scriptedEngine.current.source.id).toBe(String(next.id));
});

test.each([
  ['its place', 60, Date.UTC(2030, 0, 1, 12, 0, 1)],
  ['the live edge', 1, undefined],
])('after a loss of network, a live stream goes on at %s', async (_, behind, startDate) => {
  await open(PlaybackCases.LIVE_WITH_AD, 'LIVE');
  const progress = { position: 600 - behind, date: Date.UTC(2030, 0, 1, 12) };
  await app.run(() => scriptedEngine.current.start({ isLive: true }, progress));
  await app.run(() => scriptedEngine.current.advance(1));
  await reconnect();
  expect(scriptedEngine.playbacks).toHaveLength(2);
  expect(scriptedEngine.current.source.startDate).toBe(startDate);
});

test('a session that failed while offline is requested again on reconnection', async () => {
  const id = PlaybackCases.EVERYTHING;
  await app.backend.override('GET', `/vod/${id}`, { status: 500, times: 1 });
  app.dispatch(setOffline(true));
  await open(id, 'VOD', { resumePosition: 20 });
  await app.run(() => app.dispatch(setOffline(false)));
  expect(scriptedEngine.current.source.startPosition).toBe(20);
});

test('an event that needs an account, opened by a link, offers the sign-in', async () => {
  const id = PlaybackCases.LIVE_WITH_AD;
  const body = { id, type: 'LIVE', live: true, accessLevel: 'GRANTED_ON_SIGN_IN' };
  await app.backend.override('GET', `/event/${id}`, { body });
  await open(id, 'LIVE');
  await app.run(() => fireEvent.press(screen.getByRole('button', { name: 'Sign In' })));
  expect(navigation.top()?.name).toBe('register');
});

test('an event that is gone opens its first linked video, once', async () => {
  const sessionId = await open(PlaybackCases.LINKED, 'LIVE');
  expect(app.state.video.currentVideo?.id).toBe(PlaybackCases.EVERYTHING);

  // This is also the current video when the linked one turns out to be geo-blocked.
  const event = { id: PlaybackCases.LINKED, type: 'LIVE', sessionId, time: 0 };
  await app.run(() => app.dispatch(VideoActions.setCurrentVideo(event)));
  expect(app.state.video.currentVideo).toEqual(event);
});

test('an event that a failing backend cannot deliver is neither gone nor refused', async () => {
  const id = PlaybackCases.LIVE_WITH_AD;
  const linked = { contentItems: [{ id: PlaybackCases.EVERYTHING, type: 'VOD' }], paging: {} };
  await app.backend.override('GET', `/event/${id}`, { status: 503, times: 1 });
  await app.backend.override('GET', `/vods/live/${id}`, { body: linked });
  await open(id, 'LIVE');
  await pressRetry();
  expect(getPlayingIds()).toEqual([id]);
});

describe('an event', () => {
  const { UPCOMING, LIVE_WITH_AD } = PlaybackCases;
  const toUpdate = (id: number, live: boolean) => ({
    content: { id, type: 'LIVE', live } as const,
    shouldUpdateContent: true,
  });
  const startEvent = (id: number) => app.dispatch(LiveEventActions.addEvent(toUpdate(id, true)));

  test('is loaded again when it goes live', async () => {
    await open(UPCOMING, 'LIVE');
    expect(screen.getByTestId('EVENT_STARTS_IN_TEXT')).toBeOnTheScreen();
    await app.run(() => startEvent(UPCOMING));
    expect(await countRequests(`/event/${UPCOMING}`)).toBe(2);
  });

  test('is also loaded again if it goes live between its item and its streams', async () => {
    const noStreams = { body: {}, delayMs: 100, times: 1 };
    await app.backend.override('GET', `/playback/event/${UPCOMING}`, noStreams);
    render(UPCOMING, 'LIVE');
    await act(async () => {
      while (!app.state.content.contents[`LIVE.${UPCOMING}`]) await new Promise(setImmediate);
    });
    await app.run(() => startEvent(UPCOMING));
    expect(await countRequests(`/event/${UPCOMING}`)).toBe(2);
  });

  test('plays on by itself when its stream has stopped for a while', async () => {
    await open(LIVE_WITH_AD, 'LIVE');
    await app.run(() => scriptedEngine.current.start());
    await app.run(() => scriptedEngine.current.end());
    await app.run(() => app.dispatch(LiveEventActions.removeEvent(toUpdate(LIVE_WITH_AD, false))));
    expect(isPlayerShown()).toBe(false);
    await app.run(() => startEvent(LIVE_WITH_AD));
    expect(scriptedEngine.current.source.startsPaused).toBe(false);
  });

  test('is loaded once if only its card was out of date', async () => {
    const { content } = toUpdate(LIVE_WITH_AD, false);
    app.dispatch(ContentActions.fetchContentByIdSuccess(content));
    await open(LIVE_WITH_AD, 'LIVE');
    expect(isPlayerShown()).toBe(true);
    expect(await countRequests(`/event/${LIVE_WITH_AD}`)).toBe(1);
  });

  test.each([
    ['has not ended soon after its start', 10, 60, 'EVENT_STARTS_IN_TEXT', 1],
    ['has ended late in its time', 50, 60, 'This event has ended', 0],
    ['without an end date has ended', 1, 0, 'This event has ended', 0],
    ['without a start date is upcoming', 0, 0, 'Upcoming', 1],
  ])('that is off air %s', async (_, minutes, length, shown, upcomingLabels) => {
    const startDate = minutes ? Date.now() - minutes * 60_000 : undefined;
    const endDate = startDate && length ? startDate + length * 60_000 : undefined;
    const { content } = toUpdate(UPCOMING, false);
    const body = { ...content, startDate, endDate, accessLevel: 'GRANTED' };
    await app.backend.override('GET', `/event/${UPCOMING}`, { body });
    await open(UPCOMING, 'LIVE');
    expect(screen.queryByTestId(shown) ?? screen.queryByText(shown)).toBeOnTheScreen();
    expect(screen.queryAllByText('UPCOMING')).toHaveLength(upcomingLabels);
  });

  test('that starts late has not ended, and is loaded once more', async () => {
    const path = `/event/${LIVE_WITH_AD}`;
    const { content } = toUpdate(LIVE_WITH_AD, false);
    const body = { ...content, accessLevel: 'GRANTED', startDate: Date.now() + 3000 };
    await app.backend.override('GET', path, { body, times: 2 });
    await open(LIVE_WITH_AD, 'LIVE');
    for (let seconds = 0; seconds < 8; seconds++) await app.run(undefined, 1000);
    expect(screen.getByTestId('EVENT_STARTS_IN_TEXT')).toBeOnTheScreen();
    expect(await countRequests(path)).toBe(2);

    await app.run(() => startEvent(LIVE_WITH_AD));
    expect(isPlayerShown()).toBe(true);
    await app.run(() => app.dispatch(LiveEventActions.removeEvent(toUpdate(LIVE_WITH_AD, false))));
    expect(screen.getByText('This event has ended')).toBeOnTheScreen();
  });
});

test("a channel's programme follows the guide's messages, and needs no description", async () => {
  const listen = jest.spyOn(WebSocketManager, 'addEventListener');
  const [id, channelId] = [PlaybackCases.LIVE_WITH_AD, 12];
  const toInfo = (currentProgramme: object) => ({ channelId, currentProgramme });
  await app.backend.override('GET', `/event/${id}`, {
    body: {
      id,
      type: 'LIVE',
      live: true,
      accessLevel: 'GRANTED',
      description: 'All day',
      programmingInfo: toInfo({ programme: 'News' }),
    },
  });
  await open(id, 'LIVE');
  const getTexts = () => {
    const { source, partialVideoInformation } = getPlayerProps();
    return [source.titleInfo.title, partialVideoInformation.description];
  };
  expect(getTexts()).toEqual(['News', 'All day']);

  const toText = (text: string) => ({ localisedValues: { en_US: text } });
  const programme = { programme: toText('Weather'), description: toText('Sunny') };
  const update = { ...toInfo(programme), liveEventId: id };
  const message = JSON.stringify({ programmingInfo: [update] });
  const context = listen.mock.lastCall?.[1];
  await app.run(() =>
    WebSocketHandlers.onEPGMessageReceived({ message }, app.dispatch, () => context),
  );
  expect(getTexts()).toEqual(['Weather', 'Sunny']);
  expect(scriptedEngine.playbacks).toHaveLength(1);
});

test('a connected receiver takes the video, which is reloaded when the connection drops', async () => {
  app.dispatch(ChromecastListenerActions.updateDeviceCastState('CONNECTED'));
  await open(PlaybackCases.EVERYTHING);
  expect(isPlayerShown()).toBe(false);
  expect(app.state.data.chromecast.isWaitingForCast).toBe(true);

  await app.run(() =>
    app.dispatch(ChromecastListenerActions.updateDeviceCastState('NOT_CONNECTED')),
  );
  expect(await countRequests(`/vod/${PlaybackCases.EVERYTHING}`)).toBe(2);
  expect(isPlayerShown()).toBe(true);
});

test.each([
  ['a paused video plays on after a receiver has played it', ['VIDEO_STARTED'], false],
  ['a video that a receiver has ended stays paused', ['VIDEO_STARTED', 'VIDEO_ENDED'], true],
] as const)('%s, and keeps its subtitles', async (_, mediaStates, startsPaused) => {
  const sessionId = await open(PlaybackCases.EVERYTHING);
  await app.run(() => scriptedEngine.current.start({ textTracks: [{ id: '7', language: 'fr' }] }));
  await app.run(() => scriptedEngine.current.advance(1));
  await app.run(() => scriptedEngine.current.handle.selectTextTrack('7'));
  await app.run(() => scriptedEngine.current.handle.pause());
  await app.run(() => {
    const video = { id: PlaybackCases.EVERYTHING, type: 'VOD', sessionId } as const;
    app.dispatch(ChromecastListenerActions.updateDeviceCastState('CONNECTED'));
    app.dispatch(ChromecastControllerActions.setVideo(video));
  });
  for (const state of mediaStates) {
    await app.run(() => app.dispatch(ChromecastListenerActions.updateDeviceMediaState(state)));
  }
  expect(isPlayerShown()).toBe(false);
  await app.run(() =>
    app.dispatch(ChromecastListenerActions.updateDeviceCastState('NOT_CONNECTED')),
  );
  expect(scriptedEngine.current.source).toMatchObject({ startsPaused, textLanguage: 'fr' });
});

test('picture-in-picture ends on return, even if the player has gone meanwhile', async () => {
  jest.replaceProperty(DeviceInfo, 'isAndroidPipSupported', true);
  await open(PlaybackCases.EVERYTHING);
  await app.run(() => appState.change('background'));
  expect(app.state.misc.isAndroidPipActive).toBe(true);
  await app.run(() => app.dispatch(setOffline(true)));
  await app.run(() => appState.change('active'));
  expect(app.state.misc.isAndroidPipActive).toBe(false);
  // The page is below the status bar again, not behind it.
  expect(navigation.top()?.options.statusBar).toEqual({ visible: true });

  await app.run(() => app.dispatch(setOffline(false)));
  await app.run(() => orientation.turn('LANDSCAPE-LEFT'));
  for (const state of ['background', 'active'] as const)
    await app.run(() => appState.change(state));
  expect(navigation.top()?.options.statusBar).toEqual({ visible: false });
});

test.each([
  ['is requested again a while after a failure', {}, true],
  ['is not requested again without its teams', { metadata: undefined }, false],
])("a live match's timeline %s", async (_, missing, isRepeated) => {
  await DeviceInfo.init();
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  jest.replaceProperty(SupportedFeatures.config, 'enableVideoStatsView', true);
  const id = PlaybackCases.LIVE_WITH_AD;
  const { origin } = new URL(settings.api.url.production);
  const annotations = { ...getAnnotationSource(origin, 1801), ...missing };
  const body = { eventId: id, hlsUrl: 'https://cdn.example/a.m3u8', annotations };
  await app.backend.override('GET', `/playback/event/${id}`, { body });
  await app.backend.override('GET', '/football/annotations/1801', { status: 500, times: 1 });

  await open(id, 'LIVE', { stats: { id: 1801 } });
  const { requests } = app.state.liveAnnotation;
  await app.run(undefined, 9000);
  expect(app.state.liveAnnotation.requests).toBe(requests);
  await app.run(undefined, 1000);
  expect(app.state.liveAnnotation.requests !== requests).toBe(isRepeated);
  expect(Object.keys(app.state.liveAnnotation.sessions)).toHaveLength(isRepeated ? 1 : 0);
});

test('each video of a playlist shows its own match, or none', async () => {
  const matchIds = [];
  for (const [id, stats] of [
    [PlaybackCases.EVERYTHING, { id: 1801 }],
    [PlaybackCases.WATERMARK, { id: 1802 }],
    [PlaybackCases.AD, undefined],
  ] as const) {
    const body = { id, type: 'VOD', accessLevel: 'GRANTED', stats };
    await app.backend.override('GET', `/vod/${id}`, { body });
    // Without the item's card, as a link does.
    if (id === PlaybackCases.EVERYTHING) await open(id);
    else await playNext(id);
    matchIds.push(getPlayerProps().matchId);
  }
  expect(matchIds).toEqual([1801, 1802, undefined]);
  expect(await countRequests('/external-table/football/stats/1802')).toBe(1);
});

test('the list below the player leaves out the playing video, and stays in its watchlist', async () => {
  const [first, second] = [PlaybackCases.EVERYTHING, PlaybackCases.WATERMARK];
  const events = [first, second].map(id => ({ id, type: 'VOD', accessLevel: 'GRANTED' }) as const);
  app.dispatch(LiveEventActions.fetchSuccess({ events, totalResults: 2 }));
  const watchlist = { watchlistId: 1, watchlistOwnerId: 2 };
  await open(first, 'VOD', watchlist);
  await playNext(second);
  await app.run(() => fireEvent.press(screen.getByTestId('VOD-0')));
  expect(app.state.video.currentVideo).toMatchObject({ id: first, ...watchlist });
});

test('a match that failed to load is requested again while it is in view', async () => {
  await DeviceInfo.init();
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const path = '/external-table/football/stats/1801';
  await app.backend.override('GET', path, { status: 500, times: 1 });
  await open(PlaybackCases.EVERYTHING, 'VOD', { stats: { id: 1801 } });
  expect(app.state.footballLiveStat.data).toEqual({});
  // The match centre first has to load.
  for (let attempt = 0; attempt < 4; attempt++) await app.run(undefined, 10_000);
  expect(app.state.footballLiveStat.data).toHaveProperty('1801');
});

test('a match that failed to load is requested again when the network returns', async () => {
  const path = '/external-table/football/stats/1801';
  await app.backend.override('GET', path, { status: 500, times: 1 });
  const video = { id: PlaybackCases.EVERYTHING, type: 'VOD', stats: { id: 1801 } };
  app.render(
    <VideoPlayerScreen
      componentId="home"
      sessionId="match"
      eventInfo={video}
      withVideoDetails={false}
    />,
  );
  await app.run();
  expect(app.state.footballLiveStat.error).toBe(true);

  await app.backend.override('GET', path, {
    body: { matchId: 1801, externalSources: [{ id: 'g1' }], homeTeam: {}, awayTeam: {} },
  });
  await reconnect();
  expect(app.state.footballLiveStat.data).toHaveProperty('1801');
  await reconnect();
  expect(await countRequests(path)).toBe(2);
});
