/** Polls a condition, for changes that `waitForRequests` cannot see. */
export async function waitUntil(condition: () => boolean) {
  while (!condition()) await new Promise(resolve => setTimeout(resolve, 5));
}
