import { withMemoryFallback } from './withMemoryFallback';

/** An in-memory storage that a test can fill, inspect and break. */
export function scriptedStorage() {
  const entries = new Map<string, string>();
  let broken = false;
  const run = async <T>(operation: () => T) => {
    if (broken) throw new Error('The storage is broken');
    return operation();
  };

  return {
    ...withMemoryFallback({
      get: key => run(() => entries.get(key) ?? null),
      set: (key, value) => run(() => void entries.set(key, value)),
      remove: key => run(() => void entries.delete(key)),
    }),
    /** The persisted values. */
    entries,
    break(isBroken = true) {
      broken = isBroken;
    },
  };
}
