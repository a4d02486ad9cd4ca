/*
 * Decides which layer moves when the top of a visual stack changes, and plays that move on a DOM
 * element with the Web Animations API. `motionFor` compares the stacks before and after by key.
 * `play` takes the resulting motion and builds its keyframes from the modal's own transition, or
 * else from `awayOf`.
 */
import type { Transition } from '../types';
import type { Layer } from './layer';

/** A layer on its way in or out. */
export interface Motion {
  layer: Layer;
  way: 'in' | 'out' | 'replacing';
}

export function motionFor(before: readonly Layer[], after: readonly Layer[]): Motion | undefined {
  const was = before.at(-1);
  const is = after.at(-1);
  const has = (layers: readonly Layer[], layer: Layer) => layers.some(l => l.key === layer.key);
  // Nothing moves without a top layer on both sides, so the first layer appears at once.
  if (!was || !is || is.key === was.key) return undefined;
  const isNew = !has(before, is);
  const isGone = !has(after, was);
  if (isNew && isGone) return is.kind === 'page' ? { layer: is, way: 'replacing' } : undefined;
  // From [a, b] to [a], b moves out; from [a] to [a, b], b moves in.
  return isGone ? { layer: was, way: 'out' } : { layer: is, way: 'in' };
}

const EASING = 'cubic-bezier(0.2, 0, 0, 1)';

/** Plays the motion and says when it is over. The answer breaks it off. */
export function play(element: HTMLElement, { layer, way }: Motion, onEnd: () => void) {
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const asked = layer.options.animations?.[way === 'out' ? 'dismissModal' : 'showModal'];
  const transition = layer.kind === 'modal' && !isCalm ? asked : undefined;
  // With reduced motion each slide becomes a short fade.
  const away = isCalm ? { opacity: 0 } : awayOf(layer, way, getComputedStyle(element).direction);
  const there = { transform: 'none', opacity: 1 };
  const frames = transition
    ? asKeyframes(transition)
    : way === 'out'
      ? [there, away]
      : [away, there];
  const animation = element.animate(frames, {
    // A hidden window plays nothing, and would never come to the end.
    duration:
      document.visibilityState === 'hidden' ? 0 : (transition?.duration ?? (isCalm ? 100 : 280)),
    easing: EASING,
    fill: 'forwards',
  });
  // Cancelling fires no finish event, so a motion that is broken off never calls `onEnd`. It also
  // drops the last frame that the forwards fill holds.
  animation.onfinish = onEnd;
  return () => animation.cancel();
}

function awayOf({ kind, options }: Layer, way: Motion['way'], direction: string): Keyframe {
  if (way === 'replacing' || options.modal?.transition === 'crossDissolve') return { opacity: 0 };
  if (kind === 'modal') return { transform: 'translateY(100%)' };
  // Right-to-left layouts mirror the slide, so a screen enters from the left.
  return { transform: `translateX(${direction === 'rtl' ? '-100%' : '100%'})` };
}

const asKeyframes = ({ translationY, opacity }: Transition): Keyframe[] =>
  (['from', 'to'] as const).map(end => ({
    ...(translationY && { transform: `translateY(${translationY[end]}px)` }),
    ...(opacity && { opacity: opacity[end] }),
  }));
