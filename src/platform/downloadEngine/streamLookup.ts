import { sendRequest } from '@/platform/http';
import * as s from '@/utils/schema';
import { createSignal } from '@/utils/signal';
import { PermanentError, UnreachableError } from './errors';
import type { DownloadEngineConfig } from './types';

const REQUEST_TIMEOUT = 20_000;
const TOKEN_TIMEOUT = 30_000;

const streamSchema = s.object({
  url: s.string,
  subtitles: s.withDefault(
    s.array(
      s.object({
        lang: s.optionalString,
        language: s.optionalString,
        url: s.string,
        format: s.optionalString,
      }),
    ),
    [],
  ),
});
export type Stream = s.Infer<typeof streamSchema>;

const get = (url: string, headers: Record<string, string> = {}) =>
  sendRequest(url, { method: 'GET', headers, timeout: REQUEST_TIMEOUT }).catch(() => {
    throw new UnreachableError('The backend is unreachable');
  });

async function read<T>(schema: s.Schema<T>, response: Awaited<ReturnType<typeof get>>) {
  const { ok, status } = response;
  if ([401, 403, 404].includes(status)) throw new PermanentError(`Refused with status ${status}`);
  if (!ok) throw new Error(`The stream request failed with status ${status}`);
  // A captive portal responds to every request with a web page.
  const body = await response.json().catch(() => {
    throw new UnreachableError('The response is not from the backend');
  });
  return s.parse(schema, body, 'stream');
}

/** Finds a video's streams. Their URLs are signed and expire, so each attempt looks them up. */
export function createStreamLookup(onTokenExpired: (token: string) => void) {
  const tokenChanged = createSignal<void>();
  let token = '';

  function renewToken(expired: string) {
    return new Promise<void>((resolve, reject) => {
      if (token !== expired) return resolve();
      const timer = setTimeout(() => {
        unsubscribe();
        reject(new UnreachableError('The token was not renewed'));
      }, TOKEN_TIMEOUT);
      const unsubscribe = tokenChanged.listen(() => {
        if (token === expired) return;
        clearTimeout(timer);
        unsubscribe();
        resolve();
      });
      onTokenExpired(expired);
    });
  }

  async function getStreams({ baseUrl, realmId, apiKey, app }: DownloadEngineConfig, id: string) {
    const request = () =>
      get(`${baseUrl}/stream/vod/${encodeURIComponent(id)}`, {
        Authorization: `Bearer ${token}`,
        Realm: realmId,
        'x-api-key': apiKey,
        app,
      });
    const sentToken = token;
    let response = await request();
    if (response.status === 401) {
      await renewToken(sentToken);
      response = await request();
    }
    const { playerUrlCallback } = await read(s.object({ playerUrlCallback: s.string }), response);
    const schema = s.object({ hls: s.arrayOrEmpty(streamSchema) });
    const { hls } = await read(schema, await get(playerUrlCallback));
    if (hls.length === 0) throw new PermanentError('The video has no HLS stream');
    return hls;
  }

  return {
    getStreams,
    hasToken: () => token !== '',
    setToken(next: string) {
      token = next;
      tokenChanged.send();
    },
  };
}
