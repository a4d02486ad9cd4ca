import shaka from 'shaka-player/dist/shaka-player.compiled-es2021';
import type { EngineError } from '../types';

const { Category, Code } = shaka.util.Error;

/** No response arrived, as opposed to a response with an error status. */
export const isConnectionError = ({ code }: shaka.util.Error) =>
  code === Code.HTTP_ERROR || code === Code.TIMEOUT;

/** The error's data is left out, because it holds URLs with tokens. */
export function toEngineError(error: unknown): EngineError {
  if (!(error instanceof shaka.util.Error)) {
    return { kind: 'media', code: 'unknown', message: String(error) };
  }
  const name = Object.entries(Code).find(([, code]) => code === error.code)?.[0] ?? 'UNKNOWN';
  const message = error.code === Code.BAD_HTTP_STATUS ? `${name} ${error.data[1]}` : name;
  const isMediaError = error.category === Category.MEDIA || error.category === Category.DRM;
  const kind = isConnectionError(error) ? 'network' : isMediaError ? 'media' : 'source';
  return { kind, code: String(error.code), message };
}
