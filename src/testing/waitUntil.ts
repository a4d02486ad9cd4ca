/** Waits for what no request or answer announces. */
export async function waitUntil(condition: () => boolean) {
  while (!condition()) await new Promise(resolve => setTimeout(resolve, 5));
}
