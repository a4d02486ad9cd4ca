/*
 * Follows one pointer from press to release and reports how far it has pulled down. A gesture
 * counts only if it starts with the scroller at its top, and its first clear movement decides
 * whether it is a pull. The returned function removes all the listeners.
 */
import { suppressNextClick } from '../scroll/suppressNextClick';

interface Pull {
  /** Receives the distance from the start of the gesture. */
  onMove: (distance: number) => void;
  /**
   * Not called for a tap or an abandoned gesture, but a cancelled touch does count as a release.
   */
  onRelease: (distance: number) => void;
}

interface Point {
  clientX: number;
  clientY: number;
}

/** Movements shorter than this may still become a tap. */
const SLOP = 6;

/** Tracks a touch or mouse drag that pulls a scroll view down from its top. */
export function trackPullGesture(scroller: Element, { onMove, onRelease }: Pull) {
  let start: Point | undefined;
  let distance = 0;

  const begin = (point?: Point) => {
    start = scroller.scrollTop <= 0 ? point : undefined;
    distance = 0;
  };

  function move(event: Event, point?: Point) {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    const aside = Math.abs(point.clientX - start.clientX);
    // Zero means that the direction is still undecided.
    if (distance === 0) {
      if (Math.max(Math.abs(down), aside) < SLOP) return;
      // Sideways or upward movement, such as 4 down and 9 aside, drops the gesture until the next
      // press.
      if (down < aside) {
        start = undefined;
        return;
      }
    }
    if (event.cancelable) event.preventDefault();
    // Stays at least 1, so dragging back above the start neither reopens the decision nor loses
    // the release.
    distance = Math.max(1, down);
    onMove(distance);
  }

  function end() {
    if (start && distance > 0) onRelease(distance);
    start = undefined;
  }

  const listeners = new AbortController();
  const { signal } = listeners;
  const touch = (event: TouchEvent) => (event.touches.length === 1 ? event.touches[0] : undefined);
  // The shared signal lets one abort remove every listener, and `passive: false` allows `move` to
  // prevent scrolling.
  const on = <Name extends keyof HTMLElementEventMap>(
    target: EventTarget,
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => target.addEventListener(name, listener as EventListener, { signal, passive: false });

  on(scroller, 'touchstart', event => begin(touch(event)));
  on(scroller, 'touchmove', event => move(event, touch(event)));
  on(scroller, 'touchend', end);
  on(scroller, 'touchcancel', end);
  on(scroller, 'mousedown', event => begin(event));
  // Listening on the window keeps a mouse drag going outside the scroller.
  on(window, 'mousemove', event => move(event, event));
  on(window, 'mouseup', () => {
    // Must come before `end`, which clears `start`.
    if (start && distance > 0) suppressNextClick();
    end();
  });
  return () => listeners.abort();
}
