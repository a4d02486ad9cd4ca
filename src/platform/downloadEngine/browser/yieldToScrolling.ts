import { sleep } from '@/utils/sleep';

/** A scroll has ended after this many milliseconds without an event. */
const SCROLL_END = 150;
/** The longest wait, so that endless scrolling only slows a download. */
const MAX_WAIT = 1000;

let scrolledAt = Number.NEGATIVE_INFINITY;

// Scroll events do not bubble, so the listener captures them.
document.addEventListener('scroll', () => (scrolledAt = performance.now()), { capture: true });

/**
 * Holds a request back while the user scrolls. A browser copies and stores each segment on the main
 * thread, which on a fast connection takes half of every frame.
 */
export async function yieldToScrolling() {
  const deadline = performance.now() + MAX_WAIT;
  while (performance.now() < Math.min(deadline, scrolledAt + SCROLL_END)) {
    await sleep(SCROLL_END);
  }
}
