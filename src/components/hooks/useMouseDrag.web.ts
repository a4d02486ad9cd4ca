import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';
import { isMotionReduced } from '@/components/ui/animation/reducedMotion';
import { suppressNextClick } from '@/components/ui/scroll/suppressNextClick';

/** Movements shorter than this may still become a press. */
const SLOP = 6;
/** For so many milliseconds the content goes on at the speed that it was let go with. */
const GLIDE = 250;
/** A mouse that has rested for so long before it lets go throws nothing. */
const REST = 60;

/** Browsers scroll by touch, wheel and keyboard: this adds the mouse that drags the content sideways. */
export function useMouseDrag(scroller: RefObject<ScrollView | null>) {
  useEffect(() => {
    const node: HTMLElement | undefined = scroller.current?.getScrollableNode();
    if (!node) return;
    const listeners = new AbortController();
    const { signal } = listeners;
    node.addEventListener('mousedown', press => press.button === 0 && follow(node, press), {
      signal,
    });
    // A drag over texts is not meant to select them.
    node.addEventListener('selectstart', event => event.preventDefault(), { signal });
    return () => listeners.abort();
  }, [scroller]);
}

function follow(scroller: HTMLElement, press: MouseEvent) {
  const origin = scroller.scrollLeft;
  const isPaged = getComputedStyle(scroller).scrollSnapType !== 'none';
  const listeners = new AbortController();
  const { signal } = listeners;
  let last = press;
  let speed = 0;

  function move(event: MouseEvent) {
    const x = event.clientX - press.clientX;
    if (last === press) {
      const y = event.clientY - press.clientY;
      if (Math.max(Math.abs(x), Math.abs(y)) < SLOP) return;
      if (Math.abs(y) > Math.abs(x)) return listeners.abort();
      scroller.style.scrollSnapType = 'none';
    }
    speed = (last.clientX - event.clientX) / Math.max(1, event.timeStamp - last.timeStamp);
    last = event;
    scroller.scrollLeft = origin - x;
  }

  function release(event: MouseEvent) {
    listeners.abort();
    if (last === press) return;
    suppressNextClick();
    const distance = event.timeStamp - last.timeStamp < REST ? speed * GLIDE : 0;
    const aim = scroller.scrollLeft + distance;
    if (isPaged) turnPage(scroller, origin, aim);
    else glideTo(scroller, aim);
  }

  window.addEventListener('mousemove', move, { signal });
  window.addEventListener('mouseup', release, { signal });
}

// Not by `scrollTo`, which is the component's own on this node.
const glideTo = (scroller: HTMLElement, left: number) =>
  scroller.scroll({ left, behavior: isMotionReduced() ? 'auto' : 'smooth' });

/** One page on or back, when the aim is far enough from where the drag began. */
function turnPage(scroller: HTMLElement, origin: number, aim: number) {
  const width = scroller.clientWidth;
  const last = Math.round(scroller.scrollWidth / width) - 1;
  const onwards = getComputedStyle(scroller).direction === 'rtl' ? -1 : 1;
  const turn = Math.abs(aim - origin) > width / 3 ? onwards * Math.sign(aim - origin) : 0;
  const page = Math.round(Math.abs(origin) / width) + turn;
  const left = onwards * Math.min(last, Math.max(0, page)) * width;

  // Given back on the way, the snapping would jump to the end of it.
  const listeners = new AbortController();
  function settle() {
    if (Math.abs(scroller.scrollLeft - left) > 1) return;
    listeners.abort();
    scroller.style.scrollSnapType = '';
  }
  scroller.addEventListener('scroll', settle, { signal: listeners.signal });
  glideTo(scroller, left);
  settle();
}
