/*
 * Fits the Google Cast library to the `CastSdk` interface. Calls are forwarded to the cast
 * context, its session manager or the shared media client, and only a load needs its data
 * converted on the way.
 */
import { CastContext, MediaStreamType, RemoteMediaClient } from 'react-native-google-cast';
import type { CastSdk } from './sdk';

export { CastButton } from 'react-native-google-cast';

// A client has no state of its own: each call goes to the current session.
const client = new RemoteMediaClient();

/**
 * Callers name stream types with plain strings, so they need not import the library for its enum.
 */
const STREAM_TYPES = { buffered: MediaStreamType.BUFFERED, live: MediaStreamType.LIVE };

export const sdk: CastSdk = {
  getCastState: () => CastContext.getCastState(),
  onCastStateChanged: listener => CastContext.onCastStateChanged(listener),
  // `true` also stops the receiver's app, instead of only disconnecting this sender.
  endSession: () => CastContext.getSessionManager().endCurrentSession(true),
  getMediaStatus: () => client.getMediaStatus(),
  requestStatus: () => client.requestStatus(),
  onMediaStatusUpdated: listener => client.onMediaStatusUpdated(listener),
  getStreamPosition: () => client.getStreamPosition(),
  loadMedia: ({ mediaInfo, ...request }) =>
    client.loadMedia({
      ...request,
      mediaInfo: { ...mediaInfo, streamType: STREAM_TYPES[mediaInfo.streamType] },
    }),
  setActiveTrackIds: ids => client.setActiveTrackIds(ids),
  seek: options => client.seek(options),
  play: () => client.play(),
  pause: () => client.pause(),
  stop: () => client.stop(),
};
