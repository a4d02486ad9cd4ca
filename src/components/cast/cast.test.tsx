import { fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { createRef } from 'react';
import { PlaybackCases } from '@/../backend/catalogue/playbackCases';
import { pauseCast, resumeCast } from '@/app/cast';
import { syncStoredTokens } from '@/auth';
import { type EmbeddedPlayer, VideoEmbed } from '@/components/player/VideoEmbed';
import { VideoPlayerScreen } from '@/components/player/VideoPlayerScreen';
import { Screens } from '@/config/screens';
import { NavigationState, OrientationManager } from '@/navigation';
import { alert } from '@/platform/alert/index.scripted';
import { receiver } from '@/platform/cast/index.scripted';
import { navigation } from '@/platform/navigation/index.scripted';
import { scriptedEngine } from '@/platform/videoEngine/index.scripted';
import { GoogleCastManager } from '@/services/cast/GoogleCastManager';
import { DependencyManager } from '@/services/dependencyManager';
import { LoggerService } from '@/services/logger';
import { ChromecastControllerActions as Controller } from '@/store/chromecast/actions';
import { LiveEventActions } from '@/store/liveEvent/actions';
import { LOG_OUT_TYPES } from '@/store/logOut';
import { VideoActions } from '@/store/video/actions';
import { type PlaybackApp, setupPlayback } from '@/testing/setupPlayback';
import {
  DeviceManagerController,
  initialiseDeviceManager,
  removeChromecastEventListeners,
  startChromeCast,
} from '.';
import { castChunk } from './chunk';
import { DeviceManagerExpandedControllerScreen } from './DeviceManager/DeviceManagerExpandedControllerScreen';
import { DeviceManagerMenu } from './menus/DeviceManagerMenu';

const { EVERYTHING, SPANISH_AUDIO, LIVE_WITH_AD, DASH_ONLY, UPCOMING } = PlaybackCases;
const CAST_ERROR = 'There was an error Chromecasting this video';

let app: PlaybackApp;
beforeEach(async () => {
  removeChromecastEventListeners();
  receiver.reset();
  alert.shown.length = 0;
  app = await setupPlayback();
  await app.run(syncStoredTokens);
  receiver.setCastState('notConnected');
  await app.run(initialiseDeviceManager);
});
afterEach(() => {
  while (NavigationState.currentVideoSessionId) {
    NavigationState.removeSessionId(NavigationState.currentVideoSessionId);
  }
});

const getCast = () => app.state.data.chromecast;
const getAlerts = () => alert.shown.map(({ title }) => title);
const press = (name: string, role: 'button' | 'radio' = 'button') =>
  app.run(() => fireEvent.press(screen.getByRole(role, { name })));

async function connect(outcome: 'connected' | 'notConnected' = 'connected') {
  await app.run(() => receiver.setCastState('connecting'));
  await app.run(() => receiver.setCastState(outcome));
}

interface Options {
  resumePosition?: number;
  shouldPlayOffline?: boolean;
}

async function open(id: number, type = 'VOD', options: Options = {}) {
  const sessionId = NavigationState.generateSessionId();
  const video = { id, type, sessionId, ...options, time: Date.now() };
  const adConfig = { iuLevelFour: 'home', neighbourhood: 'films' };
  app.dispatch(VideoActions.setCurrentVideo(video));
  app.render(
    <VideoPlayerScreen
      componentId="home"
      sessionId={sessionId}
      eventInfo={video}
      adConfig={adConfig}
      withVideoDetails={false}
    />,
  );
  await app.run();
}

async function cast(id: number = EVERYTHING, type?: string) {
  await open(id, type);
  await connect();
}

function getCustomData() {
  const customData = Object(receiver.loads.at(-1)?.mediaInfo.customData);
  return { customData, session: JSON.parse(customData.chromecastSessionSerialized) };
}

async function reportFromReceiver(progress: number) {
  const { session } = getCustomData();
  const { endpoint, ...beacon } = session.beacon;
  await fetch(endpoint, {
    method: 'POST',
    headers: {
      Authorization: `Bearer ${session.authorisationToken}`,
      Realm: session.realm,
      'Content-Type': 'application/json',
    },
    body: JSON.stringify({ ...beacon, progress }),
  });
}

test('the receiver continues from the last report, and the player from the backend', async () => {
  await open(EVERYTHING, 'VOD', { resumePosition: 5 });
  await app.run(() => scriptedEngine.current.start({}, { duration: 64 }));
  await app.run(() => scriptedEngine.current.advance(18));
  const reported = GoogleCastManager.vodWatchProgress;
  await app.run(() => {
    receiver.setCastState('connected');
    // As on a tablet, whose player closes when the receiver connects.
    GoogleCastManager.clearWatchProgress();
  });

  expect(reported).toBeGreaterThan(5);
  expect(receiver.loads).toMatchObject([
    {
      startTime: reported,
      mediaInfo: {
        contentId: String(EVERYTHING),
        contentType: 'application/vnd.apple.mpegurl',
        streamType: 'buffered',
        mediaTracks: ['en', 'es', 'ar'].map((language, id) => ({ id, language, type: 'text' })),
      },
    },
  ]);
  const { customData, session } = getCustomData();
  expect(Object.keys(customData)).toEqual([
    'chromecastSessionSerialized',
    'eventInfoSerialized',
    'imaAdMetadata',
    'resolutionCustomData',
    'resolutionType',
    'sourceType',
  ]);
  expect(customData.imaAdMetadata).toEqual({ adUnit: 'home', neighborhood: 'films' });
  expect(Object.keys(session).join()).toBe(
    'authorisationToken,baseUrl,refreshToken,realm,beacon,id,type',
  );
  expect(app.getEvents()).toContain('video.chromecast.start');
  screen.getByText('Connected to Chromecast');

  await reportFromReceiver(40);
  await app.run(() => app.dispatch(Controller.disconnect()));
  expect(scriptedEngine.current.source.startPosition).toBe(40);
});

test.each([50, 2])('a seek to %i s counts before the next progress report', async position => {
  await open(EVERYTHING);
  await app.run(() => scriptedEngine.current.start({}, { duration: 64 }));
  await app.run(() => scriptedEngine.current.advance(20));
  await app.run(() => scriptedEngine.current.setProgress({ position }));
  await connect();
  expect(receiver.loads[0]?.startTime).toBe(position);
});

test('a video that was watched to its end starts over', async () => {
  await cast();
  await reportFromReceiver(64);
  await app.run(() => app.dispatch(Controller.disconnect()));
  await connect();
  expect(receiver.loads[1]?.startTime).toBe(0);
});

test('a live stream starts at the date that the player had reached', async () => {
  await open(LIVE_WITH_AD, 'LIVE');
  await app.run(() => scriptedEngine.current.start({ isLive: true }, { date: 1_700_000_000_000 }));
  await app.run(() => scriptedEngine.current.advance(6));
  await connect();
  expect(receiver.loads[0]).not.toHaveProperty('startTime');
  expect(receiver.loads[0]?.customData).toEqual({ currentDate: 1_700_000_006 });
  expect(getCustomData().session).toMatchObject({ type: 'LIVE', beacon: { action: 3 } });
});

test('a past programme starts at its beginning on the receiver, and then on the player', async () => {
  const start = Date.now() - 3_600_000;
  await open(LIVE_WITH_AD, 'LIVE', { resumePosition: start });
  await connect();
  expect(receiver.loads[0]?.customData).toEqual({ currentDate: start / 1000 });
  await app.run(() => app.dispatch(Controller.disconnect()));
  expect(scriptedEngine.current.source.startDate).toBe(start);
});

test.each(['RESTART', 'SKIP_TO_LIVE'] as const)(
  'with %s, a channel starts on the receiver where the player would',
  async status => {
    const { settings } = DependencyManager.getRealmData() ?? {};
    jest.replaceProperty(Object(settings), 'currentProgramPlaybackStatus', status);
    const [startDate = '', endDate] = [-1, 1].map(hours =>
      new Date(Date.now() + hours * 3_600_000).toISOString(),
    );
    const body = {
      id: LIVE_WITH_AD,
      type: 'LIVE',
      live: true,
      accessLevel: 'GRANTED',
      programmingInfo: { channelId: 7, currentProgramme: { startDate, endDate } },
    };
    await app.backend.override('GET', `/event/${LIVE_WITH_AD}`, { body });
    await cast(LIVE_WITH_AD, 'LIVE');
    expect(receiver.loads[0]?.customData).toEqual(
      status === 'RESTART' ? { currentDate: Date.parse(startDate) / 1000 } : undefined,
    );
  },
);

test('a refused connection alerts, and the player goes on where it was', async () => {
  await open(EVERYTHING);
  await app.run(() => scriptedEngine.current.start({}, { duration: 64 }));
  await app.run(() => scriptedEngine.current.advance(20));
  await connect('notConnected');
  expect(getAlerts()).toEqual(['Connection error']);
  expect(scriptedEngine.current.source.startPosition).toBe(20);
});

test('a failed load alerts once, logs no token, and can be restarted', async () => {
  const logError = jest.spyOn(LoggerService, 'logError');
  receiver.failsToLoad = true;
  await cast();
  expect(getAlerts()).toEqual([CAST_ERROR]);
  expect(logError.mock.calls[0]?.[0].stackTrace).toMatch(/\.m3u8"/);
  expect(logError.mock.calls[0]?.[0].stackTrace).not.toMatch(/\.m3u8\?/);

  receiver.failsToLoad = false;
  await press('Restart');
  expect(receiver.loads[1]?.startTime).toBe(0);
  expect(getCast().mediaState).toBe('PLAYING');
});

test.each([
  ['a video without an HLS stream', DASH_ONLY, 'VOD', [CAST_ERROR]],
  ['an event that is not on air', UPCOMING, 'LIVE', []],
])('%s is not loaded', async (_, id, type, alerts) => {
  await cast(id, type);
  expect([receiver.loads, getAlerts()]).toEqual([[], alerts]);
});

test.each([
  ['closes the player', EVERYTHING, 'VOD', 'home'],
  ['leaves an event before its start open', UPCOMING, 'LIVE', 'player'],
])('in landscape, a connection %s', async (_, id, type, expected) => {
  jest.spyOn(OrientationManager, 'isLandscape').mockReturnValue(true);
  const name = Screens.VIDEO_OVERLAY;
  await navigation.showModal({ component: { id: 'player', name } });
  NavigationState.handleComponentDidAppear({ componentId: 'player', componentName: name }, 'APP');
  await open(id, type);
  await connect();
  expect(navigation.top()?.id).toBe(expected);
});

test('an event that was opened before its start moves to the receiver once it is on air', async () => {
  const event = { id: LIVE_WITH_AD, type: 'LIVE' } as const;
  const body = { ...event, live: false, startDate: Date.now() + 60_000, accessLevel: 'GRANTED' };
  await app.backend.override('GET', `/event/${event.id}`, { body, times: 1 });
  await cast(event.id, event.type);
  expect(receiver.loads).toEqual([]);
  const content = { ...event, live: true };
  await app.run(() =>
    app.dispatch(LiveEventActions.addEvent({ content, shouldUpdateContent: true })),
  );
  await app.run(undefined, 3000);
  expect(receiver.loads).toMatchObject([{ mediaInfo: { contentId: String(event.id) } }]);
});

test('a start waits 30 s for its session, unless the cast ends first', async () => {
  // A playlist page holds an id without a session.
  const sessionId = NavigationState.generateSessionId();
  await connect();
  expect(getCast().isWaitingForCast).toBe(false);

  await app.run(() => app.dispatch(Controller.start({ sessionId })), 29_999);
  expect(getAlerts()).toEqual([]);
  await app.run(undefined, 1);
  expect(getAlerts()).toEqual([CAST_ERROR]);

  await app.run(() => app.dispatch(Controller.start({ sessionId })));
  await app.run(() => receiver.setCastState('notConnected'), 3000);
  expect(getCast().isWaitingForCast).toBe(false);
});

test('a downloaded copy whose item does not load ends in an alert', async () => {
  await app.backend.override('GET', `/vod/${EVERYTHING}`, { status: 500 });
  await connect();
  await open(EVERYTHING, 'VOD', { shouldPlayOffline: true });
  await app.run(undefined, 30_000);
  expect(getAlerts()).toEqual([CAST_ERROR]);
});

test('reopening the video on the receiver loads nothing and keeps the remote working', async () => {
  await cast();
  screen.unmount();
  await open(EVERYTHING);
  await app.run(undefined, 3000);
  app.render(<DeviceManagerController />);
  await press('Pause');
  await press('Play');
  expect(receiver.loads).toHaveLength(1);
  expect(app.getEvents().slice(-2)).toEqual(['chromecast.mini.pause', 'chromecast.mini.play']);
});

test('a video that could not replace the one on the receiver can be opened again', async () => {
  await cast();
  const openNext = async () => {
    screen.unmount();
    await open(SPANISH_AUDIO);
    await app.run(undefined, 3000);
  };
  await app.backend.override('GET', `/stream/vod/${SPANISH_AUDIO}`, { status: 500, times: 1 });
  await openNext();
  expect([receiver.loads.length, getAlerts()]).toEqual([1, [CAST_ERROR]]);
  await openNext();
  expect(receiver.loads).toHaveLength(2);
});

test('a guide page whose player was hidden for a while can still be cast, but only once', async () => {
  app.render(<VideoEmbed componentId="home" id={LIVE_WITH_AD} type="LIVE" />);
  await app.run(undefined, 10);
  async function hide() {
    await app.run(() => navigation.push('home', { component: { id: 'above', name: 'news' } }));
    await app.run(() => navigation.pop('above'));
  }
  await hide();
  receiver.failsToLoad = true;
  await connect();
  await hide();
  await app.run(undefined, 3000);
  expect(receiver.loads).toHaveLength(1);
});

test.each([
  ['the return to its page', false],
  ['a restart of the app', true],
])(
  'after %s, an inline channel leaves the TV as it is until the user picks it',
  async (_, isNew) => {
    await cast();
    screen.unmount();
    if (isNew) {
      removeChromecastEventListeners();
      jest.useRealTimers();
      app = await setupPlayback();
    }
    app.dispatch(VideoActions.resetCurrentVideo());
    const player = createRef<EmbeddedPlayer>();
    const channel = { id: LIVE_WITH_AD, type: 'LIVE' };
    app.render(<VideoEmbed ref={player} componentId="home" {...channel} />);
    await app.run(undefined, 10);
    if (isNew) await app.run(initialiseDeviceManager);
    await app.run(undefined, 3000);
    expect(screen.getByText('Connected to Chromecast')).toBeOnTheScreen();
    expect(screen.queryByText(/live after an ad/i)).toBeNull();

    await app.run(() => player.current?.play(channel));
    await app.run(undefined, 3000);
    expect(receiver.loads.map(load => Number(load.mediaInfo.contentId))).toEqual([
      EVERYTHING,
      LIVE_WITH_AD,
    ]);
    expect(screen.getByText(/live after an ad/i)).toBeOnTheScreen();
  },
);

test('an inline channel does not overtake a video that is on its way to the TV', async () => {
  await connect();
  await open(EVERYTHING);
  screen.unmount();
  app.dispatch(VideoActions.resetCurrentVideo());
  app.render(<VideoEmbed componentId="home" id={LIVE_WITH_AD} type="LIVE" />);
  for (const milliseconds of [10, 3000, 3000]) await app.run(undefined, milliseconds);
  expect(receiver.loads).toMatchObject([{ mediaInfo: { contentId: String(EVERYTHING) } }]);
});

test('a playlist page above the mini player does not keep its video from the receiver', async () => {
  await open(EVERYTHING);
  NavigationState.generateSessionId();
  await connect();
  expect(receiver.loads).toHaveLength(1);
});

test('choosing the audio keeps the subtitles, unless they were switched off', async () => {
  await cast();
  const onPressClose = jest.fn();
  app.render(<DeviceManagerMenu onPressClose={onPressClose} />);
  async function choose(page: string, track: string) {
    await press(page);
    await press(track, 'radio');
    expect(screen.getByRole('radio', { name: track })).toBeChecked();
    await press(`Back, ${page}`);
  }
  await choose('Subtitles', 'En');
  await choose('Audio', 'Spanish');
  expect([receiver.activeTrackIds, app.state.video.audioTrackLanguage]).toEqual([[8, 0], 'es']);
  await choose('Subtitles', 'OFF');
  await choose('Audio', 'English');
  expect(receiver.activeTrackIds).toEqual([7]);

  expect(onPressClose).not.toHaveBeenCalled();
  await app.run(() => receiver.setCastState('noDevicesAvailable'));
  expect(onPressClose).toHaveBeenCalledTimes(1);
});

test('a running session is rejoined with its tracks, and not cast again later', async () => {
  await cast();
  screen.unmount();
  removeChromecastEventListeners();
  receiver.report({ playerState: 'paused', activeTrackIds: [8, 1] });
  jest.useRealTimers();
  app = await setupPlayback();
  await app.run(initialiseDeviceManager);
  expect(getCast()).toMatchObject({
    videoId: EVERYTHING,
    mediaState: 'PAUSED',
    trackMenuData: { textTrackDisabled: false, textTracks: { length: 3 } },
  });

  await app.run(() => app.dispatch(Controller.disconnect()));
  await connect();
  expect(receiver.loads).toHaveLength(1);
});

test('what happened in the background is read on return', async () => {
  await castChunk.load();
  await cast();
  const inBackground = async (change: () => void) => {
    await app.run(pauseCast);
    await app.run(change);
    await app.run(resumeCast);
  };
  await inBackground(() => receiver.report({ playerState: 'paused' }));
  expect([getCast().mediaState, receiver.loads.length]).toEqual(['PAUSED', 1]);
  await inBackground(() => receiver.setCastState('notConnected'));
  expect(getCast().castState).toBe('NOT_CONNECTED');
});

test('a pressed item replaces the video of a running cast', async () => {
  const item = { id: SPANISH_AUDIO, type: 'VOD' } as const;
  expect(startChromeCast(item)).toBe(false);
  await cast();
  screen.unmount();
  expect(startChromeCast({ id: UPCOMING, type: 'LIVE' })).toBe(false);
  const sheet = { componentId: 'sheet', width: 390, onPressClose: jest.fn() };
  app.render(<DeviceManagerExpandedControllerScreen {...sheet} />);
  await app.run();
  const [artwork] = screen.UNSAFE_getAllByType(Image);
  expect(artwork?.props.source.uri).toContain('/Chapters');
  await app.run(() => expect(startChromeCast(item)).toBe(true));
  await app.run(undefined, 3000);
  expect(artwork?.props.source.uri).toContain('/Starts%20in%20Spanish');
  expect(receiver.loads.map(load => Number(load.mediaInfo.contentId))).toEqual([
    EVERYTHING,
    SPANISH_AUDIO,
  ]);
});

test.each(LOG_OUT_TYPES)('%s ends the session', async type => {
  await connect();
  await app.run(() => app.dispatch({ type }));
  expect([await GoogleCastManager.getCastState(), getCast().castState]).toEqual([
    'NOT_CONNECTED',
    'NOT_CONNECTED',
  ]);
});
