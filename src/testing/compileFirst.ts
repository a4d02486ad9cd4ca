const COMPILE_TIMEOUT = 300_000;

/**
 * Compiles the modules that `load` imports before the tests start. With an empty Jest cache that can
 * take longer than a test may, and a test that has timed out runs on and disturbs the next one.
 */
export const compileFirst = (load: () => Promise<unknown>) =>
  beforeAll(() => jest.isolateModulesAsync(async () => void (await load())), COMPILE_TIMEOUT);
