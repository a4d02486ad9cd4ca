import { shareAttempt } from './shareAttempt';
import { sleep } from './sleep';

/** The delays before the second and the third attempt of `load`, in milliseconds. */
const RETRY_DELAYS = [500, 1500];
const BACKGROUND_RETRY_DELAY = 10_000;

/** In a browser, the request for a chunk can overtake the images (see scripts/chunks/asyncRequire.js). */
type ImportedModule<Module> = Promise<Module> & { prioritise?: () => void };

export interface LazyModule<Module> {
  /** The module once it has loaded, so that a render need not wait for a promise. */
  readonly current: Module | undefined;
  /** Resolves when any attempt has succeeded. It starts no attempt itself. */
  readonly loaded: Promise<Module>;
  /** For a user who waits. Retries with backoff and then rejects; a later call starts over. */
  load(): Promise<Module>;
  /** Never rejects: after `load` has failed, it keeps retrying slowly. */
  loadInBackground(): Promise<Module>;
  /** Ignores a failure, because the module is requested again when it is needed. */
  prefetch(): void;
  prefetchWhenIdle(): void;
}

export function whenIdle(run: () => void) {
  // Safari has no idle callback.
  if (typeof requestIdleCallback === 'function') requestIdleCallback(run);
  else setTimeout(run, 1000);
}

/**
 * Wraps every `import()` of the app, because in a browser it is a request that can fail. Call it at
 * module level: all callers of one instance share their attempts, which bounds the request rate.
 */
export function lazyModule<Module>(importModule: () => ImportedModule<Module>): LazyModule<Module> {
  let current: Module | undefined;
  let request: ImportedModule<Module> | undefined;
  let loadingInBackground: Promise<Module> | undefined;
  let onLoaded: (module: Module) => void;
  const loaded = new Promise<Module>(resolve => {
    onLoaded = resolve;
  });

  async function attempt() {
    if (!current) {
      request = importModule();
      current = await request;
    }
    onLoaded(current);
    return current;
  }

  async function retry(getDelay: (failures: number) => number | undefined) {
    for (let failures = 0; ; failures++) {
      try {
        return await attempt();
      } catch (error) {
        const ms = getDelay(failures);
        if (ms === undefined) throw error;
        await Promise.race([sleep(ms), loaded]);
      }
    }
  }

  const share = shareAttempt(() => retry(failures => RETRY_DELAYS[failures]));

  function load() {
    const module = share();
    request?.prioritise?.();
    return module;
  }

  function loadInBackground() {
    loadingInBackground ??= share().catch(async () => {
      await Promise.race([sleep(BACKGROUND_RETRY_DELAY), loaded]);
      return retry(() => BACKGROUND_RETRY_DELAY);
    });
    return loadingInBackground;
  }

  const prefetch = () => void share().catch(() => {});

  return {
    get current() {
      return current;
    },
    loaded,
    load,
    loadInBackground,
    prefetch,
    prefetchWhenIdle: () => whenIdle(prefetch),
  };
}
