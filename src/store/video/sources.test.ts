import { builtInRealmDocument, type RealmDocument } from '@/config/realm';
import { DeviceInfo } from '@/services/dependencyManager';
import type { DownloadItem } from '@/store/download/types';
import { envUpdate } from '@/store/environment/slice';
import { overrideRealm } from '@/testing/overrideRealm';
import { setupApp } from '@/testing/setupApp';
import { getBeaconEndpoint } from './beaconUrl';
import { type SourceOptions, transform } from './sources';
import { VideoTransformers } from './streams';
import type { Video } from './types';

const film: Video = {
  id: 7,
  type: 'VOD',
  title: 'Crème Brûlée',
  watchProgress: 120,
  hls: [{ url: 'a?v=1', subtitles: [{ lang: 'en', url: 'en.vtt', format: 'vtt' }] }, { url: 'b' }],
  dash: [{ url: 'dash' }],
  audioTracks: [{ name: 'en' }, { name: 'es', preselection: 'PRESELECTED' }],
  watermark: {
    imageUrl: 'own.png',
    position: 'TOP_RIGHT',
    display: { dimension: 'HEIGHT', percentage: 15 },
  },
};
const channel: Video = {
  ...film,
  type: 'LIVE',
  live: true,
  programmingInfo: {
    currentProgramme: {
      episode: 'Bulletin',
      startDate: new Date(60_000).toISOString(),
      endDate: new Date(120_000).toISOString(),
      daiKeyValues: { subscriber: ['x'], genre: ['Top News', 'Top News'] },
    },
  },
};

async function setupRealm({ settings, ...document }: Partial<RealmDocument> = {}) {
  await setupApp();
  await overrideRealm({
    hasDvr: true,
    domains: ['tv.example'],
    ...document,
    settings: {
      ...builtInRealmDocument.settings,
      CSAI_VOD_VAST_URL: 'vod/{streamType}/{videoId}',
      CSAI_LIVE_VAST_URL: 'live/{streamType}/{videoId}',
      WATERMARK_URL: 'realm.png',
      ...settings,
    },
  });
}

const getSources = (video: Video, options?: Partial<SourceOptions>) =>
  transform({ language: 'en_US', video, ...options });

test('each HLS stream of a video becomes a source', async () => {
  await setupRealm();
  expect(getSources(film)).toMatchObject([
    {
      uri: 'a?v=1',
      id: '7',
      title: 'CRÈME BRÛLÉE',
      live: false,
      delay: 3,
      resumePosition: 120,
      selectedAudioTrack: 'es',
      subtitles: [{ language: 'en', uri: 'en.vtt', format: 'vtt' }],
      adTagUrl: 'vod/vod/7',
      metadata: { logoUrl: 'own.png', logoStaticDimension: 'height', logoPlayerSizeRatio: 0.15 },
      config: { muxData: { videoStreamType: 'on-demand', viewerUserId: '' } },
    },
    { uri: 'b', subtitles: [] },
  ]);
  const chosen = { resumePosition: 0, selectedAudioTrack: 'en' };
  expect(getSources(film, chosen)?.[0]).toMatchObject(chosen);
  expect(getSources({ ...film, hls: undefined })).toEqual([]);
});

test.each([
  [
    {},
    {
      uri: 'a?v=1&dvr=true',
      live: true,
      delay: undefined,
      adTagUrl: 'live/live/7',
      titleInfo: { title: 'Bulletin', description: '' },
      metadata: { logoUrl: 'realm.png', logoPlayerSizeRatio: 0.1 },
    },
  ],
  [{ live: false }, { live: false, adTagUrl: 'live/vod/7', metadata: { logoUrl: 'own.png' } }],
  [{ audioOnly: true }, { isAudioOnly: true, adTagUrl: 'live/live/7' }],
])('the source of a live item with %j', async (changes, expected) => {
  await setupRealm();
  expect(getSources({ ...channel, ...changes })?.[0]).toMatchObject(expected);
});

const guide = { programmes: [{ id: 1, startDate: 1000, endDate: 2000 }] };

test.each([
  ['DISABLED', {}, undefined],
  ['RESTART', {}, { start: 60_000, end: 120_000, seekToStart: true }],
  [
    'SKIP_TO_LIVE',
    { channel: guide, programmeId: 1 },
    { start: 1000, end: 2000, seekToStart: false },
  ],
  ['RESTART', { programmeId: 1 }, undefined],
] as const)('the seekable range of a channel with %s and %j', async (status, options, range) => {
  await setupRealm({ currentProgramPlaybackStatus: status });
  expect(getSources(channel, options)?.[0]?.limitedSeekableRange).toEqual(range);
});

test('a stream with server-side ads gets its ids and sanitised targeting', async () => {
  await setupRealm({ settings: { GAM_NETWORK_ID: '42', GAM_PRODUCT_NAME: 'My TV' } });
  const hls = [{ url: 'https://dai.google.com/linear/hls/event/KEY/master.m3u8?v=1' }];
  const adConfig = { iuLevelFour: 'Home', row: 'On Now' };
  const url = 'https://tv.example/live/7/crme-brle';
  expect(getSources({ ...channel, hls }, { adConfig })?.[0]?.ima).toEqual({
    assetKey: 'KEY',
    language: 'en_US',
    startDate: 60,
    endDate: 120,
    adTagParameters: {
      an: 'mytv',
      cust_params: `subscriber=1&genre=topnews&appbundle=${DeviceInfo.bundleId}&deep_link=0&row=onnow`,
      description_url: url,
      iu: '/42/mytv/live/androidapp/home',
      output: 'xml_vast4',
      url,
      vpa: '2',
    },
  });
});

test('a download plays from where it was left, without ads', async () => {
  await setupRealm();
  const started = {
    id: '7',
    title: 'Film',
    description: '',
    duration: 9,
    thumbnailUrl: '',
    progress: 1,
    downloadState: 'DOWNLOADED',
  } as const;
  const download: DownloadItem = {
    ...started,
    type: 'VOD',
    url: 'file:///7',
    subtitles: [],
    extraData: {},
    favourite: false,
    isDownloadable: true,
    watchProgress: 5,
  };
  const offline = (downloadedContent?: SourceOptions['downloadedContent']) =>
    getSources(film, { shouldPlayOffline: true, downloadedContent });

  const [source] = offline(download) ?? [];
  expect(source).toMatchObject({ uri: 'file:///7', shouldPlayOffline: true });
  expect([source?.resumePosition, source?.adTagUrl]).toEqual([5, undefined]);
  expect([offline(started), offline()]).toEqual([[], undefined]);
});

test('a live response is normalised to the on-demand form', () => {
  const tracks = { chaptersUrl: 'chapters', thumbnailsUrl: 'thumbnails' };
  const response = { hls: { url: 'new' }, hlsUrl: 'old', dashUrl: 'dash', tracks, eventId: 4 };
  expect(VideoTransformers.normalizeStreamData(response)).toEqual({
    hls: [{ url: 'new' }],
    dash: [{ url: 'dash' }],
    annotations: { titles: 'chapters', thumbnails: 'thumbnails' },
    legacy: { eventId: 4 },
  });
});

test.each([
  ['staging', '/stag'],
  ['hackathon', '/prod'],
])('beacons of the %s environment go to %s', async (env, path) => {
  const app = await setupApp();
  app.dispatch(envUpdate(env));
  expect(getBeaconEndpoint()).toMatch(new RegExp(`/beacon${path}$`));
});
