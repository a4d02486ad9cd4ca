import { outliveFailures } from './outliveFailures';

/** A storage in memory that a test can fill, read and break. */
export function scriptedStorage() {
  const entries = new Map<string, string>();
  let broken = false;
  const reach = async <T>(answer: () => T) => {
    if (broken) throw new Error('The storage is broken');
    return answer();
  };

  return {
    ...outliveFailures({
      get: key => reach(() => entries.get(key) ?? null),
      set: (key, value) => reach(() => void entries.set(key, value)),
      remove: key => reach(() => void entries.delete(key)),
    }),
    /** What the device holds. */
    entries,
    break(now = true) {
      broken = now;
    },
  };
}
