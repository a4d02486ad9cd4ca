import type { ChromecastCastStates } from '@/store/chromecast/types';
import { initialState } from '@/store/slices';
import type { VideoSession } from '@/store/video/types';
import { getScreenState, type VideoScreenState } from './screenState';

interface Case extends Partial<VideoSession> {
  noSession?: true;
  isDownload?: true;
  isOffline?: true;
  network?: string;
  castState?: ChromecastCastStates;
}

const NOW = 1_800_000_000_000;
const event = { type: 'LIVE', live: false, accessLevel: 'GEOBLOCKED' } as const;

test.each<[VideoScreenState, Case]>([
  ['OFFLINE', { isOffline: true, isFetching: true }],
  ['OFFLINE_LOADING', { isOffline: true, isDownload: true, noSession: true }],
  ['ONLINE_LOADING', { noSession: true }],
  ['ONLINE_LOADING', { isFetching: true, network: 'cellular' }],
  ['LIVE_ENDED', { video: { ...event, startDate: NOW - 1 } }],
  ['LIVE_UPCOMING', { video: { ...event, startDate: NOW } }],
  ['NO_ACCESS', { video: { accessLevel: 'GEOBLOCKED' }, castState: 'CONNECTED' }],
  ['CHROMECASTING', { castState: 'CONNECTING', network: 'cellular' }],
  ['WIFI_PLAYBACK_ONLY', { network: 'cellular', error: 1 }],
  ['ERROR', { error: 0 }],
  ['PLAYER', { isOffline: true, isDownload: true, error: 1, video: {}, network: 'cellular' }],
  ['PLAYER', { video: { type: 'LIVE', live: true, accessLevel: 'GRANTED' } }],
])('%s for %j', (expected, { noSession, isDownload, isOffline, network, castState, ...fields }) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  const { data } = initialState;
  const state = {
    ...initialState,
    data: {
      ...data,
      connectionState: { isOffline: Boolean(isOffline), network: { type: network } },
      chromecast: { ...data.chromecast, ...(castState && { castState }) },
    },
  };
  const session: VideoSession = {
    identifier: { sessionId: '1', videoId: 1, videoType: 'VOD' },
    isFetching: false,
    video: { type: 'VOD', accessLevel: 'GRANTED' },
    ...fields,
  };
  expect(getScreenState(state, noSession ? undefined : session, isDownload)).toBe(expected);
});
