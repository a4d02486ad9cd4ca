// The values that the app exchanges with the cast sender.
import { EContentType, isContentTypeLive, isContentTypeVod } from '@/api/contentModel';
import * as s from '@/utils/schema';
import type { ValueOf } from '@/utils/valueOf';

/**
 * The object and the type share a name, so one import serves as both value and type. Each key must
 * equal its value, because isCastState looks at the keys.
 */
export const DeviceCastState = {
  NO_DEVICES_AVAILABLE: 'NO_DEVICES_AVAILABLE',
  NOT_CONNECTED: 'NOT_CONNECTED',
  CONNECTED: 'CONNECTED',
  CONNECTING: 'CONNECTING',
} as const;
export type DeviceCastState = ValueOf<typeof DeviceCastState>;

/**
 * Keys and values must match here too, for isMediaState.
 */
export const DeviceMediaState = {
  VIDEO_STARTING: 'VIDEO_STARTING',
  VIDEO_STARTED: 'VIDEO_STARTED',
  VIDEO_ENDED: 'VIDEO_ENDED',
  VIDEO_FAILED: 'VIDEO_FAILED',
  VIDEO_PLAYING: 'VIDEO_PLAYING',
  VIDEO_PAUSED: 'VIDEO_PAUSED',
  VIDEO_IDLE: 'VIDEO_IDLE',
  VIDEO_BUFFERING: 'VIDEO_BUFFERING',
} as const;
export type DeviceMediaState = ValueOf<typeof DeviceMediaState>;

export const ListenerEventNames = {
  VLK_DEVICES_STATE: 'VLK_DEVICES_STATE',
  VLK_SESSION_MANAGER_ACTIVE_TRACKS: 'VLK_SESSION_MANAGER_ACTIVE_TRACKS',
  VLK_SESSION_MANAGER_QUEUED_ITEMS: 'VLK_SESSION_MANAGER_QUEUED_ITEMS',
  VLK_SESSION_MANAGER_UPDATED_TRACKS: 'VLK_SESSION_MANAGER_UPDATED_TRACKS',
} as const;

/**
 * The same string as VLK_DEVICES_STATE in ListenerEventNames, so both names stand for one event.
 */
export const DeviceScannerEvent = { DEVICE_SCANNER_STATE: 'VLK_DEVICES_STATE' } as const;
export const SessionManagerEvent = {
  SESSION_MANAGER_SEEK_STATE: 'SESSION_MANAGER_SEEK_STATE',
} as const;
export const SeekState = { seeking: 'SEEKING', completed: 'COMPLETED', failed: 'FAILED' } as const;

export const StreamType = { vod: 'VOD', live: 'LIVE' } as const;

/**
 * The MIME type of an HLS playlist, which serves for recorded and live streams alike.
 */
const HLS_MIME_TYPE = 'application/vnd.apple.mpegurl';
export const ContentType = { vod: HLS_MIME_TYPE, live: HLS_MIME_TYPE } as const;

export const TrackType = {
  AUDIO: 'AUDIO',
  VIDEO: 'VIDEO',
  SUBTITLES: 'SUBTITLES',
  UNKKNOWN: 'UNKNOWN',
} as const;

/**
 * Only own keys count, so an inherited name such as "toString" is rejected, which the in operator
 * would accept.
 */
export const isCastState = (value: string): value is DeviceCastState =>
  Object.hasOwn(DeviceCastState, value);
export const isMediaState = (value: string): value is DeviceMediaState =>
  Object.hasOwn(DeviceMediaState, value);

/**
 * The id may be a number or a string, so compare ids with their type in mind: 7 and "7" are not
 * strictly equal.
 */
const queuedItemSchema = s.object({
  id: s.either(s.number, s.string),
  type: s.oneOf(EContentType),
});
export const parseQueuedItem = (json?: string) => s.tryParseJson(queuedItemSchema, json);

/**
 * VOD is tested first and so wins if a type passes both tests. A type that passes neither gives
 * null, which the caller must handle.
 */
export function streamTypeFromString(type?: string) {
  if (isContentTypeVod(type)) return StreamType.vod;
  return isContentTypeLive(type) ? StreamType.live : null;
}

/**
 * VOD and live give the same string here, so the result cannot tell them apart. The tests still
 * matter, as another type gives null instead of a MIME type.
 */
export function contentTypeFromString(type?: string) {
  if (isContentTypeVod(type)) return ContentType.vod;
  return isContentTypeLive(type) ? ContentType.live : null;
}
