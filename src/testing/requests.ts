const send = globalThis.fetch;
const wait = globalThis.setTimeout;
const unanswered: string[] = [];
let underWay = 0;

globalThis.fetch = async (...request) => {
  underWay++;
  try {
    const response = await send(...request);
    const body = await response.clone().text();
    if (response.status === 404 && body.includes('ROUTE_NOT_FOUND')) unanswered.push(response.url);
    return response;
  } finally {
    underWay--;
  }
};

afterEach(() => expect(unanswered.splice(0)).toEqual([]));

/** Resolves when no request is under way and what the last one set off has not led to another. */
export async function waitForRequests() {
  for (let quietTurns = 0; quietTurns < 3; quietTurns++) {
    await new Promise(resolve => wait(resolve, 1));
    if (underWay > 0) quietTurns = 0;
  }
}
