// The settings read the host when they load, so this runs before any module of the app.
const ports: number[] = JSON.parse(process.env.BACKEND_PORTS ?? '[]');
process.env.EXPO_PUBLIC_HOST = `localhost:${ports[Number(process.env.JEST_WORKER_ID) - 1]}`;

// What the app still waits for when its tests are over does not keep the worker.
const startTimer = globalThis.setTimeout;
const startLooseTimer = (...timer: Parameters<typeof startTimer>) => startTimer(...timer).unref();
globalThis.setTimeout = Object.assign(startLooseTimer, startTimer);
