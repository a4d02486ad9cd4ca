import type { OnVideoErrorData } from 'react-native-video';
import type { EngineError } from '../types';

/** Android's codes are ExoPlayer's with a "2" in front. */
export const BEHIND_LIVE_WINDOW = '21002';
const ANDROID_NETWORK_ERROR = /^2(1003|2000|2001|2002)$/;
const ANDROID_MEDIA_ERROR = /^2[456]\d{3}$/;
/** Timed out, host not found, cannot connect, connection lost, DNS failure, offline. */
const IOS_NETWORK_ERRORS = ['-1001', '-1003', '-1004', '-1005', '-1006', '-1009'];
/** Decoding failed, unknown format, unreadable file, no decoder. */
const IOS_MEDIA_ERRORS = ['-11821', '-11828', '-11829', '-11833'];

export function toEngineError({ error }: OnVideoErrorData): EngineError {
  const code = String(error.errorCode ?? error.code ?? 'unknown');
  const message = error.errorString ?? error.localizedDescription ?? error.error ?? '';
  const isNetworkError = ANDROID_NETWORK_ERROR.test(code) || IOS_NETWORK_ERRORS.includes(code);
  const isMediaError = ANDROID_MEDIA_ERROR.test(code) || IOS_MEDIA_ERRORS.includes(code);
  return { kind: isNetworkError ? 'network' : isMediaError ? 'media' : 'source', code, message };
}
