import type { WindowPort, WindowSize } from './types';

let size: WindowSize = { width: 360, height: 640, scale: 2, fontScale: 1 };
const listeners = new Set<(size: WindowSize) => void>();

export const appWindow = {
  size: () => size,
  screen: () => size,
  onChange(listener: (size: WindowSize) => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  resize(next: Partial<WindowSize>) {
    size = { ...size, ...next };
    for (const listener of listeners) listener(size);
  },
} satisfies WindowPort & Record<string, unknown>;
