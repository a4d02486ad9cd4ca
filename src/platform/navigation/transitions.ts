import { createSignal } from '@/utils/signal';
import { getTree } from './store';
import { getActiveStack, getTopScreen } from './tree';

const changes = createSignal<void>();
const settledKeys = new Set<string>();
let rootViewCount = 0;

/** Marks a layer as on top and done with its transition. Returns a cleanup function. */
export function markSettled(key: string) {
  settledKeys.add(key);
  changes.send();
  return () => void settledKeys.delete(key);
}

export function registerRootView() {
  rootViewCount += 1;
  return () => {
    rootViewCount -= 1;
  };
}

function isSettled() {
  const tree = getTree();
  const stack = getActiveStack(tree);
  const visibleKeys = [
    tree.modals.at(-1)?.key ?? tree.root?.key,
    stack && getTopScreen(stack)?.key,
  ];
  return visibleKeys.every(key => key === undefined || settledKeys.has(key));
}

// Transitions may not finish in a background window, and commands must not wait for them.
const SETTLE_TIMEOUT_MS = 1000;

/** Resolves when the visible layers have finished their transitions. */
export async function waitUntilSettled() {
  await Promise.resolve();
  if (rootViewCount === 0 || isSettled()) return;
  await new Promise<void>(resolve => {
    const done = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(done, SETTLE_TIMEOUT_MS);
    const unsubscribe = changes.listen(() => {
      if (isSettled()) done();
    });
  });
}
