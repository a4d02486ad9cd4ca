import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

type Refs = Record<'layer' | 'controls', RefObject<View | null>>;

const contains = (view: unknown, target: EventTarget | null) =>
  view instanceof Node && target instanceof Node && view.contains(target);

/** Calls `onMove` while a mouse moves over the layer. The result is true while it is on the controls. */
export function useMouse({ layer, controls }: Refs, onMove: () => void) {
  const isOnControls = useRef(false);

  useEffect(() => {
    const node: unknown = layer.current;
    if (!(node instanceof HTMLElement)) return;
    const listeners = new AbortController();
    // Not mouse events, because touches cause those too.
    function follow({ type, pointerType, target }: PointerEvent) {
      if (pointerType !== 'mouse') return;
      isOnControls.current = type !== 'pointerleave' && contains(controls.current, target);
      if (type !== 'pointerover') onMove();
    }
    // The layout can move a control away from a mouse that stands still.
    node.addEventListener('pointerover', follow, listeners);
    node.addEventListener('pointermove', follow, listeners);
    node.addEventListener('pointerleave', follow, listeners);
    return () => listeners.abort();
  }, [layer, controls, onMove]);

  return isOnControls;
}
