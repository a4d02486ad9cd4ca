/*
 * Works out how one top layer gives way to another and animates it on a DOM element.
 * `getTransition` finds by key whether the old top is gone and the new one is new, and names the
 * layer to move. `playTransition` animates that layer between its onscreen and offscreen
 * keyframes, unless a modal's configured transition supplies both ends.
 */
import type { Transition } from '../types';
import type { Layer } from './layer';

/** A layer that is entering or leaving. */
export interface LayerTransition {
  layer: Layer;
  type: 'in' | 'out' | 'replacing';
}

/** Returns the transition to another top layer. The first one appears at once. */
export function getTransition(
  before: readonly Layer[],
  after: readonly Layer[],
): LayerTransition | undefined {
  const previousTop = before.at(-1);
  const nextTop = after.at(-1);
  const has = (layers: readonly Layer[], layer: Layer) => layers.some(l => l.key === layer.key);
  if (!previousTop || !nextTop) return undefined;
  const isNew = !has(before, nextTop);
  const isGone = !has(after, previousTop);
  // From [a, b] to [a, c], screen c is replacing b. A root or modal that is swapped this way gets
  // no transition.
  if (isNew && isGone)
    return nextTop.kind === 'screen' ? { layer: nextTop, type: 'replacing' } : undefined;
  return isGone ? { layer: previousTop, type: 'out' } : { layer: nextTop, type: 'in' };
}

const EASING = 'cubic-bezier(0.2, 0, 0, 1)';

/** Runs the transition and calls `onEnd`. Returns a function that cancels it. */
export function playTransition(
  element: HTMLElement,
  { layer, type }: LayerTransition,
  onEnd: () => void,
) {
  const reduceMotion = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // Only a leaving layer reads `dismissModal`.
  const configured = layer.options.animations?.[type === 'out' ? 'dismissModal' : 'showModal'];
  const transition = layer.kind === 'modal' && !reduceMotion ? configured : undefined;
  const offscreen = reduceMotion
    ? { opacity: 0 }
    : getOffscreenKeyframe(layer, type, getComputedStyle(element).direction);
  const onscreen = { transform: 'none', opacity: 1 };
  const frames = transition
    ? asKeyframes(transition)
    : type === 'out'
      ? [onscreen, offscreen]
      : [offscreen, onscreen];
  // The duration is 0 in a hidden window, else the configured one, else 100 with reduced motion or
  // 280 without. The forwards fill holds the last frame, so a layer that has left doesn't jump
  // back before it is removed.
  const animation = element.animate(frames, {
    // Animations never finish in a hidden window.
    duration:
      document.visibilityState === 'hidden'
        ? 0
        : (transition?.duration ?? (reduceMotion ? 100 : 280)),
    easing: EASING,
    fill: 'forwards',
  });
  // A cancelled animation doesn't finish, so `onEnd` stays silent after a cancel.
  animation.onfinish = onEnd;
  return () => animation.cancel();
}

function getOffscreenKeyframe(
  { kind, options }: Layer,
  type: LayerTransition['type'],
  direction: string,
): Keyframe {
  // These cases fade in place and ignore the text direction.
  if (type === 'replacing' || options.modal?.transition === 'crossDissolve') return { opacity: 0 };
  if (kind === 'modal') return { transform: 'translateY(100%)' };
  return { transform: `translateX(${direction === 'rtl' ? '-100%' : '100%'})` };
}

/**
 * A property that the transition leaves out stays out of both keyframes, so the element keeps its
 * own value for it.
 */
const asKeyframes = ({ translationY, opacity }: Transition): Keyframe[] =>
  (['from', 'to'] as const).map(end => ({
    ...(translationY && { transform: `translateY(${translationY[end]}px)` }),
    ...(opacity && { opacity: opacity[end] }),
  }));
