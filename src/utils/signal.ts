/** An emitter for a single event, such as a change of the network's state. */
export function createSignal<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    listen(listener: (value: T) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    send(value: T) {
      for (const listener of [...listeners]) listener(value);
    },
  };
}
