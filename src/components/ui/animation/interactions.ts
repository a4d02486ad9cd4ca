const running = new Set<symbol>();
const waiting = new Set<() => void>();

function settle() {
  if (running.size > 0) return;
  for (const callback of [...waiting]) {
    waiting.delete(callback);
    callback();
  }
}

/** Says that something is on its way which others wait for, as a sheet that opens. Call the answer at its end. */
export function beginInteraction() {
  const interaction = Symbol('interaction');
  running.add(interaction);
  return () => {
    running.delete(interaction);
    settle();
  };
}

/** Calls back when all has come to rest, at the soonest in the next turn. The answer cancels that. */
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
