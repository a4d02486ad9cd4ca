/** All callers share one attempt and its result. After a failure, the next call starts over. */
export function shareAttempt<T>(attempt: () => Promise<T>) {
  let shared: Promise<T> | undefined;
  return () => {
    shared ??= attempt().catch(error => {
      shared = undefined;
      throw error;
    });
    return shared;
  };
}
