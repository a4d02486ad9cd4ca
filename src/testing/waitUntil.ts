import { sleep } from '@/utils/sleep';

/** Polls a condition, for changes that `waitForRequests` cannot see. */
export async function waitUntil(condition: () => boolean) {
  while (!condition()) await sleep(5);
}
