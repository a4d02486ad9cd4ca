import { call, delay } from 'typed-redux-saga';

const isRefused = (result: unknown) => {
  const { status }: { status?: unknown } = Object(result);
  return status === 401 || status === 404;
};

/**
 * Repeats an operation until it gives a result, with a wait after every failure, the last included.
 * 0 attempts stand for no limit.
 */
export function* callWithRetry<Result>(
  operation: () => Promise<Result>,
  wait = 3000,
  attempts = 0,
  withResultTest = true,
) {
  for (let attempt = 1; ; attempt++) {
    try {
      const result = yield* call(operation);
      if (result != null && !(withResultTest && isRefused(result))) return result;
    } catch {
      // The next attempt may succeed.
    }
    yield* delay(wait);
    if (attempt === attempts) throw new Error(`Retry failed after ${attempts} attempts`);
  }
}
