/*
 * Provides a cast port whose SDK is a receiver held in memory. Commands change the shared `status`
 * or are recorded on `receiver`, and changes are sent through signals to the real port logic. A
 * script uses `receiver` to connect, to report playback and to inspect what was sent, and `reset`
 * returns it to the start.
 */
import { View } from 'react-native';
import { createSignal } from '@/utils/signal';
import { createCastPort } from './createCastPort';
import type { CastSdk, SdkCastState, SdkLoadRequest, SdkMediaStatus, SdkTrack } from './sdk';
import type { CastButtonProps } from './types';

const castStates = createSignal<SdkCastState>();
const statuses = createSignal<SdkMediaStatus | null>();
let castState: SdkCastState = 'noDevicesAvailable';
let status: SdkMediaStatus | null = null;

const AUDIO_TRACKS: SdkTrack[] = [
  { id: 7, type: 'audio', name: 'english', language: 'en' },
  { id: 8, type: 'audio', name: 'spanish', language: 'es' },
];

/** A receiver that obeys every command at once, and records it. */
export const receiver = {
  loads: [] as SdkLoadRequest[],
  seeks: [] as Parameters<CastSdk['seek']>[0][],
  failsToLoad: false,
  get activeTrackIds() {
    return status?.activeTrackIds;
  },
  // The status is dropped before the state is sent, so listeners that react to a disconnect find
  // no media.
  setCastState(state: SdkCastState) {
    castState = state;
    if (state !== 'connected') status = null;
    castStates.send(state);
  },
  // Later spreads win: the previous status overrides the idle default, and the changes override
  // both. Reporting `paused` thus keeps the media and its tracks.
  report(changes: Partial<SdkMediaStatus>) {
    status = { playerState: 'idle', ...status, ...changes };
    statuses.send(status);
  },
  // New arrays take the place of the old ones, so a reference to `loads` from before the reset no
  // longer grows.
  reset() {
    Object.assign(receiver, { loads: [], seeks: [], failsToLoad: false });
    receiver.setCastState('noDevicesAvailable');
  },
};

const sdk: CastSdk = {
  getCastState: async () => castState,
  onCastStateChanged: castStates.listen,
  endSession: async () => receiver.setCastState('notConnected'),
  getMediaStatus: async () => status,
  requestStatus: async () => {},
  onMediaStatusUpdated: statuses.listen,
  // Stays at the start time of the last load, as neither playing nor seeking moves it.
  getStreamPosition: async () => receiver.loads.at(-1)?.startTime ?? 0,
  // A load is recorded even if it is then refused. On success the port is still waiting and
  // ignores the report sent here; it reads the same status itself once this resolves.
  async loadMedia(request) {
    receiver.loads.push(request);
    if (receiver.failsToLoad) throw new Error('LOAD_FAILED');
    const mediaTracks = [...AUDIO_TRACKS, ...(request.mediaInfo.mediaTracks ?? [])];
    const mediaInfo = { ...request.mediaInfo, mediaTracks };
    // The English audio track starts active, and null clears the idle reason of an earlier stop.
    receiver.report({ playerState: 'playing', idleReason: null, activeTrackIds: [7], mediaInfo });
  },
  setActiveTrackIds: async activeTrackIds => receiver.report({ activeTrackIds }),
  seek: async options => void receiver.seeks.push(options),
  play: async () => receiver.report({ playerState: 'playing' }),
  pause: async () => receiver.report({ playerState: 'paused' }),
  stop: async () => receiver.report({ playerState: 'idle', idleReason: 'cancelled' }),
};

export const cast = createCastPort(async () => sdk);

export const CastButton = ({ accessibilityLabel }: CastButtonProps) => (
  <View accessibilityLabel={accessibilityLabel} />
);
