import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { getBackendUrl } from '../support/backendUrl';
import type { Platform } from './project';

const TIMEOUT = 60_000;
/** Where a bundle without EXPO_PUBLIC_HOST expects the local backend. */
const DEFAULT_BACKEND_URL = 'http://localhost:8080';

/**
 * Launches an app from its exported bundle, with nativeSide.js in place of a device, until a screen
 * has the text. Returns the errors that the app has logged.
 */
export async function launchBundle(os: Platform, bundle: string, text: string) {
  const backendUrl = await getBackendUrl();
  const errors: string[] = [];
  let isRunning = true;
  const whileRunning = (task: () => void) => () => {
    if (isRunning) task();
  };

  const host = {
    os,
    // Unreferenced, so that the app does not keep the test's process alive.
    setTimeout: (task: () => void, ms: number) => setTimeout(whileRunning(task), ms).unref(),
    setInterval: (task: () => void, ms: number) => setInterval(whileRunning(task), ms).unref(),
    clearTimeout,
    clearInterval,
    reportError: (message: string) => errors.push(message),
    /** Passes strings only, because the objects of one context are not instances in another. */
    async fetch(url: string, method: string, headers: string) {
      try {
        // The backend is the only host, so a request for any other fails.
        if (!url.startsWith(DEFAULT_BACKEND_URL)) throw new Error(`No host for ${url}`);
        const response = await fetch(url.replace(DEFAULT_BACKEND_URL, backendUrl), {
          method,
          headers: JSON.parse(headers),
        });
        const responseHeaders = Object.fromEntries(response.headers);
        return JSON.stringify({
          status: response.status,
          responseHeaders,
          text: await response.text(),
        });
      } catch {
        return JSON.stringify({ status: 0, responseHeaders: {}, text: '' });
      }
    },
  };

  const device = createContext({ host, atob, btoa, TextEncoder });
  runInContext(await readFile(join(__dirname, 'nativeSide.js'), 'utf8'), device);
  runInContext(bundle, device);
  // A module that fails to load is reported here, and makes `start` fail with a vaguer message.
  if (errors.length > 0) return errors;
  runInContext('start()', device);

  const readScreen = (): string => runInContext('getTexts()', device);
  const deadline = Date.now() + TIMEOUT;
  while (!readScreen().includes(text)) {
    if (Date.now() > deadline)
      throw new Error([`No "${text}"`, readScreen(), ...errors].join('\n'));
    await sleep(100);
  }
  isRunning = false;
  return errors;
}
