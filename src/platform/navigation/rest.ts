import { createSignal } from '@/utils/signal';
import { getTree } from './store';
import { frontStack, topOf } from './tree';

const changes = createSignal<void>();
const resting = new Set<string>();
let views = 0;

/** Views say which layer lies at rest on top of its siblings; the answer is for when it does no more. */
export function lieAtRest(key: string) {
  resting.add(key);
  changes.send();
  return () => void resting.delete(key);
}

export function countView() {
  views += 1;
  return () => {
    views -= 1;
  };
}

function isAtRest() {
  const tree = getTree();
  const stack = frontStack(tree);
  const front = [tree.modals.at(-1)?.key ?? tree.root?.key, stack && topOf(stack)?.key];
  return front.every(key => key === undefined || resting.has(key));
}

// A window in the background may draw nothing for long: commands are not held back for it.
const PATIENCE = 1000;

/** Done when what the user sees has stopped moving. */
export async function untilRest() {
  await Promise.resolve();
  if (views === 0 || isAtRest()) return;
  await new Promise<void>(resolve => {
    const done = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const timer = setTimeout(done, PATIENCE);
    const stop = changes.listen(() => {
      if (isAtRest()) done();
    });
  });
}
