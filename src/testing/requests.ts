const nativeFetch = globalThis.fetch;
const nativeSetTimeout = globalThis.setTimeout;
const unknownRoutes: string[] = [];
let inFlightCount = 0;

globalThis.fetch = async (...request) => {
  inFlightCount++;
  try {
    const response = await nativeFetch(...request);
    const body = await response.clone().text();
    if (response.status === 404 && body.includes('ROUTE_NOT_FOUND'))
      unknownRoutes.push(response.url);
    return response;
  } finally {
    inFlightCount--;
  }
};

// A request to a route that the local backend lacks fails the test.
afterEach(() => expect(unknownRoutes.splice(0)).toEqual([]));

/** Resolves when no request is in flight and the last response has triggered no further one. */
export async function waitForRequests() {
  for (let idleTicks = 0; idleTicks < 3; idleTicks++) {
    await new Promise(resolve => nativeSetTimeout(resolve, 1));
    if (inFlightCount > 0) idleTicks = 0;
  }
}
