import { call, delay } from 'typed-redux-saga';

const isRejectedResponse = (result: unknown) => {
  const { status }: { status?: unknown } = Object(result);
  return status === 401 || status === 404;
};

/**
 * Repeats an operation until it returns a result, with a delay after every failure, the last included.
 * With 0 attempts there is no limit.
 */
export function* callWithRetry<Result>(
  operation: () => Promise<Result>,
  retryDelay = 3000,
  attempts = 0,
  withResultTest = true,
) {
  for (let attempt = 1; ; attempt++) {
    try {
      const result = yield* call(operation);
      if (result != null && !(withResultTest && isRejectedResponse(result))) return result;
    } catch {
      // The next attempt may succeed.
    }
    yield* delay(retryDelay);
    if (attempt === attempts) throw new Error(`Retry failed after ${attempts} attempts`);
  }
}
