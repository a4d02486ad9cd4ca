import { setTimeout as sleep } from 'node:timers/promises';

/** Resolves when the address answers; gives up after half a minute. */
export async function waitUntilReady(url) {
  const end = Date.now() + 30_000;
  while (Date.now() < end) {
    if ((await fetch(url).catch(() => null))?.ok) return;
    await sleep(50);
  }
  throw new Error(`${url} does not answer.`);
}
