import type { ContentItem } from '@/api/contentModel';
import { startWatchers } from '@/store';
import { AuthenticationActionTypes } from '@/store/authentication/actions';
import { ContentActions } from '@/store/content/actions';
import { pagingInitialState } from '@/store/paging';
import { upNextSagas } from '@/store/upNext/watchers';
import { setupApp } from '@/testing/setupApp';
import { setupSignedInApp } from '@/testing/setupSignedInApp';
import { VideoActions } from './actions';
import { VideoSelectors } from './selectors';
import { VideoError, type VideoSessionRequest } from './types';
import { videoSagas } from './watchers';

startWatchers(upNextSagas, videoSagas);

type App = Awaited<ReturnType<typeof setupApp>>;
const sessionId = 'tv';
const getSession = (app: App) => VideoSelectors.getVideoSession(app.state, sessionId);

async function open(app: App, request: Partial<VideoSessionRequest> = {}) {
  app.dispatch(
    VideoActions.createVideoSessionRequest({
      sessionId,
      videoId: 1001,
      videoType: 'VOD',
      ...request,
    }),
  );
  await app.waitForRequests();
  return getSession(app);
}

async function reload(app: App) {
  app.dispatch(VideoActions.reloadVideoSessionRequest({ sessionId }));
  expect(getSession(app)).not.toHaveProperty('error');
  await app.waitForRequests();
  return getSession(app);
}

test('a session gets its streams, chapters and up-next list, and follows its item', async () => {
  const app = await setupSignedInApp();
  const session = await open(app, { playlistId: 4001, shouldFetchUpNext: true, resumePosition: 0 });

  expect(await app.backend.requests()).toMatchObject([
    { path: '/vod/1001', query: { includePlaybackDetails: 'URL' } },
    { path: '/playlist/4001/adjacentTo/1001', query: { size: '5' } },
  ]);
  expect(session).toMatchObject({
    isFetching: false,
    resumePosition: 0,
    video: { title: 'The Long Light', hls: [{ url: expect.stringContaining('master.m3u8') }] },
  });
  expect(session?.annotations?.[1]).toEqual({
    position: 16,
    name: 'The ridge',
    thumbnail: expect.stringMatching(/^http.*preview-05\.jpg$/),
  });
  expect(session?.upNext?.slice(0, 2)).toMatchObject([{ id: 1001 }, { id: 1002 }]);

  app.dispatch(VideoActions.setAudioTrackLanguage({ audioTrackLanguage: 'es' }));
  expect(getSession(app)).toBe(session);
  app.dispatch(ContentActions.favouriteContentSuccess({ id: 1001, type: 'VOD', favourite: true }));
  expect(getSession(app)?.video).toMatchObject({ favourite: true, hls: session?.video.hls });

  app.dispatch(
    VideoActions.updateVideoSessionRequest({ sessionId, videoId: 1002, videoType: 'VOD_VIDEO' }),
  );
  await app.waitForRequests();
  expect(getSession(app)).toMatchObject({
    identifier: { videoId: 1002, videoType: 'VOD' },
    annotations: undefined,
    resumePosition: undefined,
    upNext: session?.upNext?.map(({ id }) => ({ id })),
  });

  app.dispatch(ContentActions.empty());
  expect(getSession(app)?.video).toMatchObject({ id: 1002, accessLevel: 'GRANTED' });
});

test.each([
  ['VOD_VIDEO', 1001, { path: '/stream/vod/1001', version: 'v3' }],
  ['LIVE_EVENT', 2001, { path: '/stream/event/2001', version: 'v2' }],
])(
  'a %s without a player URL gets it from the stream endpoint',
  async (videoType, videoId, sent) => {
    const app = await setupApp();
    const session = await open(app, { videoType, videoId, includePlaybackDetails: 'NONE' });
    expect((await app.backend.requests()).at(-1)).toMatchObject(sent);
    expect(session?.video.hls).toHaveLength(1);
  },
);

test('the player URL of a live item is requested with DVR and without the access token', async () => {
  const app = await setupSignedInApp();
  const fetch = jest.spyOn(globalThis, 'fetch');
  await open(app, { videoId: 2001, videoType: 'LIVE' });
  const [url, options] = fetch.mock.calls.at(-1) ?? [];
  fetch.mockRestore();
  expect(url).toMatch(/\/playback\/event\/2001\?dvr=true$/);
  expect(options?.headers).not.toHaveProperty('Authorization');
});

const PLAYER_URL = '/playback/vod/1001';
const { NO_ACCESS, NO_HLS_URL } = VideoError;

test.each([
  ['a missing item', '/vod/1001', { status: 404 }, NO_ACCESS],
  [
    'a geo-blocked item',
    '/vod/1001',
    { body: { id: 1001, type: 'VOD', accessLevel: 'GEOBLOCKED' } },
    NO_ACCESS,
  ],
  ['a failing player URL', PLAYER_URL, { status: 500 }, NO_HLS_URL],
  ['a response that is no object', PLAYER_URL, { body: 'busy' }, NO_HLS_URL],
  ['streams without a URL', PLAYER_URL, { body: { hls: [null, { url: 7 }] } }, NO_HLS_URL],
  ['a DRM stream alone', PLAYER_URL, { body: { hlsWidevine: { url: 'drm' } } }, NO_HLS_URL],
  ['a DASH stream alone', PLAYER_URL, { body: { dashUrl: 'dash' } }, undefined],
  ['missing chapters', '/media/films/long-light/chapters.vtt', { status: 404 }, undefined],
  ['a failing up-next list', '/vod/1001/adjacent', { status: 500 }, undefined],
])('the error of a session with %s', async (_, path, response, error) => {
  const app = await setupApp();
  await app.backend.override('GET', path, response);
  const session = await open(app, { shouldFetchUpNext: true });
  expect([session?.isFetching, session?.error]).toEqual([false, error]);
  expect((await reload(app))?.error).toBe(error);
});

test.each([200, 500])('the next video is not replaced by a late reload (%i)', async status => {
  const app = await setupApp();
  await open(app);
  await app.backend.override('GET', PLAYER_URL, { status, delayMs: 100 });
  app.dispatch(
    VideoActions.updateVideoSessionRequest({ sessionId, videoId: 1002, videoType: 'VOD' }),
  );
  const session = await reload(app);
  expect(session).toMatchObject({ identifier: { videoId: 1002 }, isFetching: false });
  expect(session).not.toHaveProperty('error');
  expect(session?.streamInfo?.hls?.[0]?.url).toContain('signal-fires');
});

test('an upcoming event opens without streams, and gets them from a reload once it is live', async () => {
  const app = await setupApp();
  const event = { id: 2001, type: 'LIVE', accessLevel: 'GRANTED', startDate: Date.now() + 60_000 };
  await app.backend.override('GET', '/event/2001', { body: { ...event, live: false }, times: 2 });
  await app.backend.override('GET', '/playback/event/2001', { body: {}, times: 2 });

  const upcoming = await open(app, { videoId: 2001, videoType: 'LIVE' });
  expect([upcoming?.error, upcoming?.video.hls]).toEqual([undefined, undefined]);
  expect((await reload(app))?.error).toBe(NO_HLS_URL);

  await app.backend.clearRequests();
  const live = await reload(app);
  expect(live).not.toHaveProperty('error');
  expect(live?.video).toMatchObject({ live: true, hls: [{ url: expect.any(String) }] });
  expect((await app.backend.requests())[0]?.query).toEqual({});
});

test('a log-out discards the session that is loading', async () => {
  const app = await setupApp();
  await app.backend.override('GET', '/vod/1001', { delayMs: 20 });
  const opened = open(app);
  app.dispatch({ type: AuthenticationActionTypes.LOGOUT_STARTED });
  await opened;
  expect(app.state.video.sessions).toEqual({});
  expect(app.state.content.contents).not.toHaveProperty(['VOD.1001']);
});

test('a failure alone does not make a session', async () => {
  const app = await setupApp();
  app.dispatch(VideoActions.createVideoSessionFailure({ sessionId, error: NO_ACCESS }));
  expect(getSession(app)).toBeUndefined();
});

const vod = (id: number): ContentItem => ({ id, type: 'VOD' });

test.each([
  [undefined, undefined, []],
  ['BUCKET', 'row', [2]],
  ['BUCKET', 'unknown', [9]],
  ['PLAYLIST', 7, [3]],
  ['EPG', '1.101', [4]],
  ['ATHLETE', 'any', [6]],
  ['SEASON', 5, [9]],
  ['OTHER', 1, [9]],
])('the related videos of %s %s are %j', async (type, id, expected) => {
  const bucket = (bucketId: string, contentList: string[]) =>
    ({ bucketId, exid: null, type: 'VOD', contentList }) as const;
  const programmes = [1, 4].map(vodId => ({ id: vodId, vodId, startDate: 0, endDate: 1 }));
  const channel = { id: '1.101', type: 'EPG', programmes } as const;
  const app = await setupApp({
    athlete: {
      selectedAthlete: { videos: { contentItems: [vod(1), vod(6)], paging: pagingInitialState } },
    },
    liveEvent: { ids: ['LIVE.9'] },
    content: {
      contents: {
        'VOD.1': vod(1),
        'VOD.2': vod(2),
        'VOD.3': vod(3),
        'LIVE.9': { id: 9, type: 'LIVE' },
        'EPG.1.101': channel,
      },
      buckets: {
        row: bucket('row', ['VOD.1', 'VOD.2']),
        'PLAYLIST.7': bucket('PLAYLIST.7', ['VOD.3', 'VOD.1']),
      },
    },
  });
  const related = VideoSelectors.getRelatedVideos(app.state, type, id, '1');
  expect(related.map(item => item.id)).toEqual(expected);
  app.dispatch(VideoActions.resetCurrentVideo());
  expect(VideoSelectors.getRelatedVideos(app.state, type, id, '1')).toBe(related);
});
