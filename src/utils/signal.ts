/** One thing to listen to, such as the network's state, told to all who listen. */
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
