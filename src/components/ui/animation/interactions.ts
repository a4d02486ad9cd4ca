const running = new Set<symbol>();
const waiting = new Set<() => void>();

function settle() {
  if (running.size > 0) return;
  for (const callback of [...waiting]) {
    waiting.delete(callback);
    callback();
  }
}

/** Delays `afterInteractions` callbacks until the returned function is called. */
export function beginInteraction() {
  const interaction = Symbol('interaction');
  running.add(interaction);
  return () => {
    running.delete(interaction);
    settle();
  };
}

/** Calls back asynchronously once no interaction is running, and returns a cancel function. */
export function afterInteractions(callback: () => void) {
  const timer = setTimeout(() => {
    waiting.add(callback);
    settle();
  });
  return () => {
    clearTimeout(timer);
    waiting.delete(callback);
  };
}
