import { type RefObject, useEffect } from 'react';
import type { ScrollView, View } from 'react-native';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { suppressNextClick } from '@/components/ui/scroll/suppressNextClick';
import { clamp } from '@/utils/clamp';

/** Movements shorter than this may still become a press. */
const DRAG_THRESHOLD = 6;
/** After release, the content glides as far as it would move in this time. */
const GLIDE_MS = 250;
/** A mouse that paused this long before release causes no glide. */
const PAUSE_MS = 60;

/** Adds horizontal scrolling by mouse drag, which browsers do not provide. */
export function useMouseDrag(scroller: RefObject<ScrollView | null>) {
  useEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    return node && onDragStart(node, press => trackDrag(node, press, X));
  }, [scroller]);
}

/** A vertical mouse drag that starts in the view moves the scroll view around it. */
export function useVerticalMouseDrag(view: RefObject<View | null>) {
  useEffect(() => {
    const node = view.current;
    if (!(node instanceof HTMLElement)) return;
    return onDragStart(node, press => {
      const scroller = findVerticalScroller(node);
      if (scroller) trackDrag(scroller, press, Y);
    });
  }, [view]);
}

function onDragStart(node: HTMLElement, listener: (press: MouseEvent) => void) {
  const listeners = new AbortController();
  const { signal } = listeners;
  node.addEventListener('mousedown', press => press.button === 0 && listener(press), { signal });
  // A drag must not select the text under it.
  node.addEventListener('selectstart', event => event.preventDefault(), { signal });
  return () => listeners.abort();
}

const X = { along: 'clientX', across: 'clientY', offset: 'scrollLeft', edge: 'left' } as const;
const Y = { along: 'clientY', across: 'clientX', offset: 'scrollTop', edge: 'top' } as const;

const findVerticalScroller = (node: HTMLElement | null): HTMLElement | null =>
  !node || /auto|scroll/.test(getComputedStyle(node).overflowY)
    ? node
    : findVerticalScroller(node.parentElement);

function trackDrag(scroller: HTMLElement, press: MouseEvent, axis: typeof X | typeof Y) {
  const { along, across, offset, edge } = axis;
  const origin = scroller[offset];
  const isPaged = getComputedStyle(scroller).scrollSnapType !== 'none';
  const listeners = new AbortController();
  const { signal } = listeners;
  let last = press;
  let speed = 0;

  function move(event: MouseEvent) {
    const moved = event[along] - press[along];
    if (last === press) {
      const sideways = event[across] - press[across];
      if (Math.max(Math.abs(moved), Math.abs(sideways)) < DRAG_THRESHOLD) return;
      if (Math.abs(sideways) > Math.abs(moved)) return listeners.abort();
      scroller.style.scrollSnapType = 'none';
    }
    speed = (last[along] - event[along]) / Math.max(1, event.timeStamp - last.timeStamp);
    last = event;
    scroller[offset] = origin - moved;
  }

  function release(event: MouseEvent) {
    listeners.abort();
    if (last === press) return;
    suppressNextClick();
    const distance = event.timeStamp - last.timeStamp < PAUSE_MS ? speed * GLIDE_MS : 0;
    const target = scroller[offset] + distance;
    if (isPaged) turnPage(scroller, origin, target);
    else glideTo(scroller, { [edge]: target });
  }

  window.addEventListener('mousemove', move, { signal });
  window.addEventListener('mouseup', release, { signal });
}

// React Native Web overrides `scrollTo` on this node, so `scroll` is used.
const glideTo = (scroller: HTMLElement, target: ScrollToOptions) =>
  scroller.scroll({ ...target, behavior: isMotionReduced() ? 'auto' : 'smooth' });

/** Moves one page forward or back when the target is far enough from the start of the drag. */
function turnPage(scroller: HTMLElement, origin: number, target: number) {
  const width = scroller.clientWidth;
  const last = Math.round(scroller.scrollWidth / width) - 1;
  const direction = getComputedStyle(scroller).direction === 'rtl' ? -1 : 1;
  const turn = Math.abs(target - origin) > width / 3 ? direction * Math.sign(target - origin) : 0;
  const page = Math.round(Math.abs(origin) / width) + turn;
  const left = direction * clamp(page, 0, last) * width;

  // Snapping is restored only at the end, because it would cut the animation short.
  const listeners = new AbortController();
  function restoreSnapping() {
    if (Math.abs(scroller.scrollLeft - left) > 1) return;
    listeners.abort();
    scroller.style.scrollSnapType = '';
  }
  scroller.addEventListener('scroll', restoreSnapping, { signal: listeners.signal });
  glideTo(scroller, { left });
  restoreSnapping();
}
