import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

type Refs = Record<'layer' | 'controls' | 'transport', RefObject<View | null>>;

const contains = (view: unknown, target: EventTarget | null) =>
  view instanceof Node && target instanceof Node && view.contains(target);

const getKeyboardFocus = () => document.querySelector(':focus-visible');

/**
 * Calls `show`, which returns whether the controls were visible, while a mouse moves over the layer
 * and for each key on a control. The result tells whether the mouse or the keyboard is on a control.
 */
export function usePointerAndKeys(refs: Refs, show: () => boolean) {
  const { layer, controls, transport } = refs;
  const isMouseOnControls = useRef(false);

  useEffect(() => {
    const node: unknown = layer.current;
    if (!(node instanceof HTMLElement)) return;
    const listeners = new AbortController();
    // Not mouse events, because touches cause those too.
    function follow({ type, pointerType, target }: PointerEvent) {
      if (pointerType !== 'mouse') return;
      isMouseOnControls.current = type !== 'pointerleave' && contains(controls.current, target);
      if (type !== 'pointerover') show();
    }
    function handleKey(event: KeyboardEvent) {
      if (!contains(controls.current, event.target)) return;
      const isPress = event.key === 'Enter' || event.key === ' ';
      // A control that was clicked keeps the focus when it fades. Pressing it unseen would surprise,
      // except in the middle: a user who has clicked "play" expects the space bar to pause.
      if (show() || !isPress || contains(transport.current, event.target)) return;
      event.preventDefault();
      event.stopPropagation();
    }
    // The layout can move a control away from a mouse that stands still.
    node.addEventListener('pointerover', follow, listeners);
    node.addEventListener('pointermove', follow, listeners);
    node.addEventListener('pointerleave', follow, listeners);
    node.addEventListener('keydown', handleKey, { capture: true, signal: listeners.signal });
    return () => listeners.abort();
  }, [layer, controls, transport, show]);

  return () => isMouseOnControls.current || contains(controls.current, getKeyboardFocus());
}
