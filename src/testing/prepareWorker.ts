// The settings read the host when they load, so this runs before any module of the app.
const ports: number[] = JSON.parse(process.env.BACKEND_PORTS ?? '[]');
process.env.EXPO_PUBLIC_HOST = `localhost:${ports[Number(process.env.JEST_WORKER_ID) - 1]}`;

// Timers are unreferenced, so that those still pending after the tests do not keep the worker alive.
const nativeSetTimeout = globalThis.setTimeout;
const setUnrefTimeout = (...args: Parameters<typeof nativeSetTimeout>) =>
  nativeSetTimeout(...args).unref();
globalThis.setTimeout = Object.assign(setUnrefTimeout, nativeSetTimeout);
