/*
 * Keeps the window's size in memory, for tests to change with `resize`.
 */
import { createSignal } from '@/utils/signal';
import type { WindowPort, WindowSize } from './types';

const changes = createSignal<WindowSize>();
let size: WindowSize = { width: 360, height: 640, scale: 2 };

export const appWindow = {
  size: () => size,
  screen: () => size,
  onChange: changes.listen,
  resize(next: Partial<WindowSize>) {
    // Stored before the signal, so a listener that calls `size` gets the new value.
    size = { ...size, ...next };
    changes.send(size);
  },
} satisfies WindowPort & Record<string, unknown>;
