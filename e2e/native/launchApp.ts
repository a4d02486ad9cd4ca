import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { inspect } from 'node:util';
import { createContext, runInContext } from 'node:vm';
import { getBackendUrl } from '../support/backendUrl';
import { createClock } from './clock';
import { createNativeViews } from './nativeViews';
import type { Platform } from './project';

/** Where a bundle without EXPO_PUBLIC_HOST expects the local backend. */
const DEFAULT_BACKEND_URL = 'http://localhost:8080';
/** The realtime service holds these requests until it has a message. */
const LONG_POLL = /\/v2\/subscribe\//;
const REQUEST_TIMEOUT_MS = 60_000;
/** Longer than any animation after which the app goes on. */
const SETTLE_MS = 1000;

export type App = Awaited<ReturnType<typeof launchApp>>;

/** Launches an app from its exported bundle, with nativeSide.js in place of a device. */
export async function launchApp(os: Platform, bundle: string) {
  const backendUrl = await getBackendUrl();
  const errors = new Set<string>();
  const reportError = (error: unknown) =>
    void errors.add(typeof error === 'string' ? error : inspect(error));
  const clock = createClock(reportError);
  const views = createNativeViews(reportError);
  let pendingRequests = 0;

  const host = {
    ...clock,
    os,
    reportError,
    uiManager: views.uiManager,
    /** Passes strings only, because the objects of one context are not instances in another. */
    async fetch(url: string, method: string, headers: string, body?: string) {
      const isAwaited = !LONG_POLL.test(url);
      if (isAwaited) pendingRequests += 1;
      try {
        // The backend is the only host, so a request for any other fails.
        const target = url.replace(DEFAULT_BACKEND_URL, backendUrl);
        if (!target.startsWith(backendUrl)) throw new Error(`No host for ${url}`);
        const response = await fetch(target, {
          method,
          headers: JSON.parse(headers),
          body,
          signal: AbortSignal.timeout(REQUEST_TIMEOUT_MS),
        });
        const responseHeaders = Object.fromEntries(response.headers);
        const text = await response.text();
        return JSON.stringify({ status: response.status, responseHeaders, text });
      } catch {
        return JSON.stringify({ status: 0, responseHeaders: {}, text: '' });
      } finally {
        if (isAwaited) pendingRequests -= 1;
      }
    },
  };

  const device = createContext({ host, atob, btoa, TextEncoder });
  runInContext(await readFile(join(__dirname, 'nativeSide.js'), 'utf8'), device);
  runInContext(bundle, device);
  // A module that fails to load is reported here, and makes `start` fail with a vaguer message.
  if (errors.size === 0) device.start();

  return {
    os,
    getViews: views.getRoots,
    send: views.send,
    pressBack: () => device.emit('hardwareBackPress'),
    /** Waits until the app has responded, and throws what has gone wrong in it. */
    async settle() {
      await clock.advance(SETTLE_MS, () => pendingRequests > 0);
      if (errors.size > 0) throw new Error([...errors].join('\n'));
    },
  };
}
