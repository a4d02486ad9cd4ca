/*
 * Converts between the SDK's data and the sender's, without keeping any state. Status snapshots
 * become the sender's states, tracks and item, and a sender's load becomes an SDK request. Missing
 * fields are settled here, so the port can pass on the results as they are.
 */
import * as s from '@/utils/schema';
import type { SdkCastState, SdkLoadRequest, SdkMediaStatus } from './sdk';
import type { CastMediaInfo, CastState, MediaState, ReceiverTrack } from './types';

type Status = SdkMediaStatus | null;

const CAST_STATES = {
  noDevicesAvailable: 'NO_DEVICES_AVAILABLE',
  notConnected: 'NOT_CONNECTED',
  connecting: 'CONNECTING',
  connected: 'CONNECTED',
} as const;

const MEDIA_STATES = {
  loading: 'VIDEO_STARTING',
  buffering: 'VIDEO_BUFFERING',
  playing: 'VIDEO_PLAYING',
  paused: 'VIDEO_PAUSED',
} as const;

/**
 * Undefined stands for a build without an SDK and null for an SDK that has no state; both count as
 * having no devices.
 */
export const toCastState = (state?: SdkCastState | null): CastState =>
  CAST_STATES[state ?? 'noDevicesAvailable'];

/**
 * The idle reason counts only once the player is idle or has no state, so a reason left over from
 * earlier media cannot end a playing one. Idle for another reason, such as `cancelled`, is neither
 * an end nor a failure.
 */
export function toMediaState(status: Status): MediaState {
  if (status?.playerState && status.playerState !== 'idle') return MEDIA_STATES[status.playerState];
  if (status?.idleReason === 'finished') return 'VIDEO_ENDED';
  return status?.idleReason === 'error' ? 'VIDEO_FAILED' : 'VIDEO_IDLE';
}

export const toTracks = (status: Status): ReceiverTrack[] =>
  (status?.mediaInfo?.mediaTracks ?? []).map(({ id, type, name, language }) => ({
    id,
    // The native side sends null for whatever the receiver left out.
    type: String(type).toUpperCase(),
    name: name ?? '',
    language: language ?? '',
  }));

const customDataSchema = s.object({ eventInfoSerialized: s.string });

/**
 * An idle receiver has no item, even if its status still describes the last media. The custom data
 * is typed only as an object, so it is parsed rather than assumed to hold the sender's field.
 */
export function toQueuedItem(status: Status) {
  if (!status?.playerState || status.playerState === 'idle') return undefined;
  return s.tryParse(customDataSchema, status.mediaInfo?.customData)?.eventInfoSerialized;
}

export function toLoadRequest(
  contentUrl: string,
  streamType: 'VOD' | 'LIVE',
  contentType: string,
  info: CastMediaInfo,
): SdkLoadRequest {
  const isLive = streamType === 'LIVE';
  // A film at 12.5 of 64 seconds gets `startTime` 12.5 and `streamDuration` 64, while a live
  // stream gets neither. Content ids are sent as strings, so 7 becomes `'7'`. Without an image the
  // list is empty, but without tracks the key disappears.
  const request: SdkLoadRequest = {
    autoplay: true,
    // Each player counts a live stream's seconds from its own origin, so only the date carries over.
    startTime: isLive ? undefined : info.startPosition,
    customData: info.loadOptionsCustomData,
    mediaInfo: {
      contentId: String(info.contentId),
      contentUrl,
      contentType,
      streamType: isLive ? 'live' : 'buffered',
      streamDuration: isLive ? undefined : info.duration,
      metadata: {
        type: 'generic',
        title: info.title,
        images: info.imageUrl ? [{ url: info.imageUrl }] : [],
      },
      mediaTracks: info.tracks?.map(({ id, language, name, url }) => ({
        id,
        type: 'text',
        subtype: 'subtitles',
        contentId: url,
        contentType: 'text/vtt',
        language,
        name,
      })),
      customData: info.customData,
    },
  };
  // The Android library reads every key that is present, so undefined ones are dropped.
  return JSON.parse(JSON.stringify(request));
}
